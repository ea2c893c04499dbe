namespace Vardeen.Tabs.Settings;

/// <summary>Words to the whole world: typed, then sent once the player has agreed to the price.</summary>
public static class WorldCall
{
    public static void begin()
    {
        var dialog = new InputDialog();
        dialog.setinfo(T.nhapnoidung, new iCommand(T.chat, () => ask(dialog.tfInput.text.Trim())), false, T.textkenhthegioi);
        GoodsQuestions.show(dialog);
    }

    private static void ask(string text)
    {
        if (text == "")
        {
            return;
        }

        var question = T.ask(T.kenhthegioi, "(", T.phi, $"{TabShopNew.PriceChatWorld}", T.gem, ")", T.noidungnhusau);
        GameCanvas.start_Left_Dialog($"{question}\n{text}", new iCommand(T.chat, () =>
        {
            GlobalService.gI().Chat_World(text);
            GameCanvas.end_Dialog();
        }));
    }
}

namespace Vardeen.Ui;

/// <summary>Asks the player for a text, or for a form that the server describes.</summary>
public sealed partial class InputDialog : MainDialog
{
    public TField tfInput = new();
    public iCommand? cmdClose;

    public void setinfo(string[] info, iCommand cmd, short type, short idNPC, string name, string[] texmacdinh, sbyte typepaint)
    {
    }

    public void setinfo(string[] info, iCommand cmd, short type, short idNPC, string name)
    {
    }

    public void setinfo(string info, iCommand cmd, bool isNum, string nameInput)
    {
    }

    public void setinfoSmallNew(string info, iCommand cmd, bool isNum, int defValue, long price, string xuluong)
    {
    }

    public void setinfoSmallNew(string info, iCommand cmd, bool isNum, int defValue, long price, string name, string xuluong)
    {
    }

    public string[] getarrayText() => [];
}

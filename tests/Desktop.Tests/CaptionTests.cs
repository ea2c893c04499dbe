using System.Collections;
using System.Reflection;
using Vardeen.Support;
using Xunit;

namespace Vardeen.Desktop.Tests;

/// <summary>Whether the texts of every language fit what they stand on, with the letters that players see.</summary>
public sealed class CaptionTests : PracticeTests
{
    /// <summary>A button's frame, left and right; the usual picture of a button, which two widths have, leaves less between its studs.</summary>
    private const int Edges = 4, BetweenStuds = 64;

    private readonly Queue<(iCommand command, MainScreen? screen)> untried = [];
    private readonly HashSet<string> tried = [];
    private readonly HashSet<Type> built = [];
    private readonly HashSet<GoodsCommand> goods = [];
    private readonly SortedSet<string> tooWide = [];

    /// <summary>
    /// Builds every screen, window and tab, and presses whatever can be pressed there, to find the menus and questions behind
    /// it. A caption on several buttons is pressed once.
    /// </summary>
    [Theory]
    [InlineData("vi")]
    [InlineData("en")]
    [InlineData("es")]
    [InlineData("id")]
    public void EveryCaptionFitsItsButton(string language)
    {
        enter(language);
        foreach (var value in StaticFields.all())
        {
            look(value);
        }

        foreach (var view in concrete(typeof(AvMain)).Where(type => !type.IsAssignableTo(typeof(MainObject)) && !built.Contains(type)))
        {
            look(make(view));
        }

        foreach (var mode in concrete(typeof(ForgeMode)))
        {
            look(new TabRebuildItem("", (ForgeMode)make(mode)));
        }

        foreach (var command in goods)
        {
            lookAtGoods(command);
        }

        lookAtTabs();
        lookAtAnswers();
        while (untried.TryDequeue(out var next))
        {
            GameCanvas.currentDialog = GameCanvas.subDialog = null;
            GameCanvas.menu2.isShowMenu = false;
            GameCanvas.currentScreen = next.screen;
            next.command.perform();
            AppCanvas.gamecanvas.update();
            foreach (var view in (AvMain?[])[next.command.Pointer, GameCanvas.currentScreen, GameCanvas.currentDialog, GameCanvas.subDialog, GameCanvas.menu2])
            {
                look(view);
            }
        }

        Assert.Empty(tooWide);
        Assert.True(tried.Count > 200, $"only {tried.Count} captions were found");
    }

    /// <summary>Invitations are painted whole, down to the last letter.</summary>
    [Theory]
    [InlineData("vi")]
    [InlineData("en")]
    [InlineData("es")]
    [InlineData("id")]
    public void EveryInvitationFitsItsBanner(string language)
    {
        enter(language);
        var invitations = new[] { T.loimoikb, T.moivaoParty, T.loimoigiaodich, T.loimoithachdau, T.loimoivaoclan };
        for (var kind = MainEvent.KET_BAN; kind <= MainEvent.MOI_VAO_CLAN; kind++)
        {
            var queue = new mVector<MainEvent>();
            queue.addElement(new MainEvent(kind, "Công Chúa Ngủ Trong Rừng", invitations[kind - 1]));
            var banner = new InvitationBanner();
            for (var i = 0; i < 5; i++)
            {
                banner.update(queue);
            }

            var letters = lettersOf(g =>
            {
                mFont.tahoma_7b_white.drawString(g, queue.elementAt(0)!.nameEvent, 50, 50, mFont.LEFT, false);
                mFont.tahoma_7_white.drawString(g, queue.elementAt(0)!.contentEvent, 50, 70, mFont.LEFT, false);
            });
            var painted = lettersOf(banner.paint);
            Assert.All(letters, letter => Assert.True(painted.Remove(letter), $"{invitations[kind - 1]} is cut"));
        }
    }

    /// <summary>The parts of the pages of letters that are painted, cut where the letters are.</summary>
    private List<(int page, float left, float right)> lettersOf(Action<mGraphics> paint)
    {
        var g = new mGraphics();
        g.reset();
        machine.screen.quads.Clear();
        paint(g);
        g.reset();
        return [.. machine.screen.quads.Select(static quad => (quad.page, quad.a.u, quad.c.u))];
    }

    private void enter(string language)
    {
        _ = language switch
        {
            "en" => new TE(),
            "es" => new TSpain(),
            "id" => new TIndo(),
            _ => new T(),
        };
        Machine.faces = new DesktopFaces();
        enterWorld("bahiepsi");
        SentRequests.watch();
    }

    /// <summary>Searches a view, and all that it holds, for buttons. The connection has none, and threads of its own.</summary>
    private void look(object? view)
    {
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var open = new Queue<object?>([view]);
        while (open.TryDequeue(out var next))
        {
            if (next is null or string or Delegate or MainObject or ISession || next.GetType().IsPrimitive || !seen.Add(next))
            {
                continue;
            }

            built.Add(next.GetType());
            if (next is iCommand command)
            {
                note(command);
            }
            else if (next is GoodsCommand offer)
            {
                goods.Add(offer);
            }

            foreach (var value in insideOf(next))
            {
                open.Enqueue(value);
            }
        }
    }

    private static IEnumerable insideOf(object value) => value switch
    {
        IDictionary table => table.Values,
        IEnumerable list => list,
        _ when StaticFields.isOfGame(value.GetType()) => StaticFields.fieldsOf(value).Select(field => field.GetValue(value)),
        _ => Array.Empty<object>(),
    };

    private void note(iCommand command)
    {
        // A sheet of buttons wraps what is too long; the login and its list of servers change the language.
        var room = command.wimgCmd is 70 or iCommand.wButtonCmd ? BetweenStuds : command.wimgCmd - Edges;
        if (command.Pointer is not ButtonSheet && command.isPosCmd() && mFont.tahoma_7b_white.getWidth(command.caption) > room)
        {
            tooWide.Add($"{command.caption}: {mFont.tahoma_7b_white.getWidth(command.caption)} on {room}");
        }

        if (command.Pointer is not (LoginScreen or List_Ip_Server_Screen) && tried.Add($"{command.caption} {command.indexMenu} {command.Pointer?.GetType().Name}"))
        {
            untried.Enqueue((command, GameCanvas.currentScreen));
        }
    }

    /// <summary>What can be done with things stands on buttons beside them, once one is selected.</summary>
    private void lookAtGoods(GoodsCommand command)
    {
        var bag = (TabShopNew)GameCanvas.AllInfo.VecTabScreen.elementAt(0)!;
        foreach (var item in bag.items)
        {
            var buttons = new mVector<iCommand>();
            buttons.addElement(new iCommand(command.caption(bag), () => command.perform(bag, item)));
            bag.setPosCmd(buttons);
            look(buttons);
        }
    }

    /// <summary>Other tabs have buttons for what is selected in them, too.</summary>
    private void lookAtTabs()
    {
        GameCanvas.AllInfo.Show(GameScreen.gI());
        for (var tab = 0; tab < GameCanvas.AllInfo.VecTabScreen.size(); tab++)
        {
            GameCanvas.AllInfo.turnTo(tab);
            press(Key.Down);
            for (var i = 0; i < 20; i++)
            {
                AppCanvas.gamecanvas.update();
            }

            look(GameCanvas.AllInfo);
        }

        GameScreen.gI().Show();
    }

    /// <summary>What only others or the player's fate bring about.</summary>
    private void lookAtAnswers()
    {
        look(GameScreen.player.cmdRevice);
        look(GameScreen.player.cmdVeLang);
        Player.party = new MainParty("Tấm", 1, 0, 0);
        foreach (var open in (Action[])
        [
            GameCanvas.start_Party_Dialog,
            static () => GameCanvas.start_Quest_Dialog("", "", 0, 1, 0),
            static () =>
            {
                var quest = (MainQuest)make(typeof(MainQuest));
                MainQuest.vecQuestDoing_Sub.addElement(quest);
                GameCanvas.start_Quest_DialogRead(quest);
            },
            static () => MsgDialog.askToLoginAgain("", isPlaying: true),
        ])
        {
            open();
            AppCanvas.gamecanvas.update();
            look(GameCanvas.currentDialog);
            look(GameCanvas.subDialog);
        }
    }

    private static IEnumerable<Type> concrete(Type kind) => kind.Assembly.GetTypes().Where(type => type.IsAssignableTo(kind) && !type.IsAbstract);

    /// <summary>Something of a type, made of the least that its constructor takes; lists have one element.</summary>
    private static object make(Type type)
    {
        if (type == typeof(string))
        {
            return "";
        }

        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, 1);
            array.SetValue(make(type.GetElementType()!), 0);
            return array;
        }

        if (type.IsValueType && type.IsPrimitive)
        {
            return Activator.CreateInstance(type)!;
        }

        var constructor = (type.IsAbstract ? concrete(type).First() : type)
            .GetConstructors(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .MinBy(constructor => constructor.GetParameters().Length)!;
        return constructor.Invoke([.. constructor.GetParameters().Select(parameter => make(parameter.ParameterType))]);
    }
}

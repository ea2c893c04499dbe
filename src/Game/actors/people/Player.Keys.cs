/*
 * Turns keys, quick slots and dialog answers into what the player does, and sets the speed of each
 * step. Held keys and the target point both end in walk, which sets direction, action and speed
 * but leaves the position alone. Steering by hand takes precedence: it drops a waiting skill and
 * the road, and moves or clears the anchor of auto-fight. A player who is selling isn't moved by
 * either way and is asked about closing the stall.
 */
namespace Vardeen.Actors.People;

// Keys, and the steps that they and the roads give.
public partial class Player
{
    private const int KeyChat = 37, KeyS = 38, KeyA = 39, KeyD = 40, KeyW = 30;
    private const int TalkSteps = 100, Letters = 5;

    /// <summary>The pressed slot that uses each quick slot.</summary>
    private static readonly int[] quickKeys = [1, 2, 3, 4, 5, 6, 27, 28, 29, 0];

    /// <summary>The keys have given this step. Views over the world take them away, and then the player stands.</summary>
    private bool isSteered;

    public void updateKey()
    {
        // isLockKey is set while the player walks to where the server placed him, so keys can't
        // pull him off that road.
        if (!Canmove() || LoadMap.isShowEffAuto == LoadMap.EFF_PHOBANG_END || isLockKey)
        {
            return;
        }

        // A talk under way takes up the whole step: no walking and no slots until currentQuest is
        // null again.
        if (currentQuest != null)
        {
            waitForTalk();
            return;
        }

        if (Action != AC_DIE && !statuses.isTanHinh)
        {
            if (!statuses.isBinded && !isMoveOut && Action is not (AC_FIRE or AC_HIT))
            {
                walkByKeys();
            }

            useShortcuts();
        }

        // Reached by a dead player too; setActionHotKey and what it calls check for death
        // themselves.
        useQuickSlots();
    }

    /// <summary>Drops a skill that waits for the player to come into reach.</summary>
    public void resetMove()
    {
        // Without a waiting skill the road stays, which is why walkByKeys also calls leaveRoad.
        if (!casting.isWaiting())
        {
            return;
        }

        casting.KillFire = -1;
        leaveRoad();
        (toX, toY) = (x, y);
    }

    public void leaveRoad()
    {
        posTransRoad = null;
        // The stop point must go with the road, since a later road would otherwise end there: 1 or
        // more in both counts as set, 0 as none.
        countAutoMove = xStopMove = yStopMove = 0;
    }

    public override void move_to_XY()
    {
        if (isSelling())
        {
            (toX, toY) = (x, y);
            posTransRoad = null;
            askToCloseStall();
            return;
        }

        if (!Canmove() || statuses.isBinded)
        {
            (toX, toY) = (x, y);
        }
        else if (isMoveOut)
        {
            return;
        }
        else if (x != toX)
        {
            // x is settled before y, so the way bends once: from (100, 100) to (112, 106) with
            // steps of 5 it takes 5, 5, 2 across, then 5, 1 down.
            walk(toX > x ? DIR_RIGHT : DIR_LEFT, Math.Abs(x - toX));
        }
        else if (y != toY)
        {
            walk(toY > y ? DIR_DOWN : DIR_UP, Math.Abs(y - toY));
        }
        else
        {
            vx = vy = 0;
            Action = AC_STAND;
        }
    }

    /// <summary>
    /// Answers the commands created with this player as their receiver, such as the two from
    /// askToCloseStall; AskToReturn only opens the question whose button leads to Return.
    /// </summary>
    public override void commandPointer(int index, int subIndex)
    {
        switch (index)
        {
            case NextTarget:
                nextFocus();
                break;
            case Revive:
                GlobalService.gI().gohome(1);
                GameCanvas.start_Ok_Dialog(T.pleaseWait);
                break;
            case AskToReturn:
                GameCanvas.start_Left_Dialog(T.muonvelang, new iCommand(T.velang, Return, this));
                break;
            case Return:
                GlobalService.gI().gohome(0);
                GameCanvas.end_Dialog();
                break;
            case CloseStall:
                GlobalService.gI().do_Buy_Sell_Item(4, null, "", 0, 0, 0);
                GameCanvas.end_Dialog();
                break;
            case KeepStall:
                GameCanvas.end_Dialog();
                break;
        }
    }

    /// <summary>A talk whose menu doesn't come is given up.</summary>
    private void waitForTalk()
    {
        // An open menu restarts the count, so only 101 steps in a row without one end the talk.
        timeQuest = GameCanvas.menu2.isShowMenu ? 0 : timeQuest + 1;
        if (timeQuest > TalkSteps)
        {
            timeQuest = 0;
            currentQuest = null;
            GameScreen.gI().center = null;
            GameCanvas.clearKeyHold();
            GameCanvas.isPointerSelect = false;
        }
    }

    private void walkByKeys()
    {
        var direction = heldDirection();
        // Cleared before the test, so that letting go of the keys stops the player.
        vx = vy = 0;
        if (direction != -1)
        {
            if (isSelling())
            {
                askToCloseStall();
            }
            else
            {
                walk(direction, int.MaxValue);
                resetMove();
                leaveRoad();
                isSteered = true;
                setValueAuto(0);
            }
        }
    }

    /// <summary>
    /// Gives one direction at a time, or -1 for none, so there are no diagonals: left and up held
    /// together go left.
    /// </summary>
    internal static int heldDirection()
    {
        if (isHeld(GameCanvas.KEY_LEFT, KeyA))
        {
            return DIR_LEFT;
        }

        if (isHeld(GameCanvas.KEY_RIGHT, KeyD))
        {
            return DIR_RIGHT;
        }

        if (isHeld(GameCanvas.KEY_UP, KeyW))
        {
            return DIR_UP;
        }

        return isHeld(GameCanvas.KEY_DOWN, KeyS) ? DIR_DOWN : -1;
    }

    private static bool isHeld(int arrow, int letter) => GameCanvas.keyMove(arrow) || GameCanvas.keyMove(letter);

    /// <summary>Takes a step along one axis, or what is left of the way if that is less.</summary>
    private void walk(int direction, int rest)
    {
        // Capping the step lands exactly on the target. With a step of 6 and 4 left it goes 4; a
        // full step would overshoot, and the player would swing to and fro.
        var step = Math.Min(vMax + getVmount(), rest);
        PrevDir = Direction;
        Direction = direction;
        Action = AC_MOVE;
        (vx, vy) = direction switch
        {
            DIR_LEFT => (-step, 0),
            DIR_RIGHT => (step, 0),
            DIR_UP => (0, -step),
            _ => (0, step),
        };
    }

    private void useShortcuts()
    {
        if (GameCanvas.keyMyHold[GameCanvas.KEY_RIGHT_SOFT])
        {
            // Clearing the key makes one press choose one target, not another in each step while
            // it is held.
            GameCanvas.clearKeyHold(GameCanvas.KEY_RIGHT_SOFT);
            nextFocus();
        }

        if (GameCanvas.keyMyHold[KeyChat])
        {
            GameCanvas.clearKeyHold(KeyChat);
            ChatTextField.gI().setChat();
        }
    }

    private void useQuickSlots()
    {
        var isChallenged = isCapCha();
        for (var i = 0; i < quickKeys.Length; i++)
        {
            // The fire key stands for the attack slot only while no challenge is chosen; during
            // one, the first five slots listen to the answer keys as well.
            var isOtherKey = isChallenged
                ? i < Letters && GameCanvas.isKeyPressed(GameCanvas.FirstAnswer + i)
                : i == AttackSlot && GameCanvas.keyMyHold[GameCanvas.KEY_FIRE];
            if (isOtherKey || GameCanvas.isKeyPressed(quickKeys[i]))
            {
                setActionHotKey(i, true);
                // One slot a step: if several keys are down, the lowest slot wins.
                return;
            }
        }
    }

    private void askToCloseStall()
    {
        var answers = new mVector<iCommand>("Player stall");
        answers.addElement(new iCommand(T.yes, CloseStall, this));
        answers.addElement(new iCommand(T.cancel, KeepStall, this));
        GameCanvas.start_Select_Dialog(T.can_not_move, answers);
    }
}

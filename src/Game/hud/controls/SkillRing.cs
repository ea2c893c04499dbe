namespace Vardeen.Hud.Controls;

/// <summary>In place of the row of quick slots: a pad to walk with, and an attack button with nine skill buttons on two arcs around it.</summary>
internal sealed class SkillRing
{
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;
    private const int AttackSlot = 2, AttackCode = 5, AttackReach = 25, SkillReach = 16, Face = 50;
    private const int Arrow = 30, PadReach = 60;
    private const int InnerSkills = 4, InnerRadius = 50, OuterRadius = 90;

    /// <summary>Keys of the pad's arrows, and how the picture of a pressed one is turned: left, right, up, down.</summary>
    private static readonly int[] mKeyMove = [4, 6, 2, 8], mRotateMove = [2, 0, 7, 5];
    private static readonly int[] heldKeys = [GameCanvas.KEY_LEFT, GameCanvas.KEY_RIGHT, GameCanvas.KEY_UP, GameCanvas.KEY_DOWN];
    private static readonly (int dx, int dy)[] arrows = [(-Arrow, 0), (Arrow, 0), (0, -Arrow), (0, Arrow)];

    private readonly SlotPainter content = new();

    private static (int x, int y) attack => (GameCanvas.w - 35, GameCanvas.h - 45);

    private static (int x, int y) pad => (50, GameCanvas.h - 50);

    /// <summary>The pad walks for as long as the finger that began there stays down.</summary>
    public static void update()
    {
        if (PaintInfoGameScreen.isLevelPoint || !(GameCanvas.isPointerDown || GameCanvas.isPointerMove)
            || !GameCanvas.isPointLast(pad.x - PadReach, pad.y - PadReach, 2 * PadReach, 2 * PadReach))
        {
            return;
        }

        var direction = CRes.angle(GameCanvas.px - pad.x, GameCanvas.py - pad.y) switch
        {
            >= 46 and <= 135 => 3,
            >= 136 and <= 225 => 0,
            >= 226 and <= 315 => 2,
            _ => 1,
        };
        GameCanvas.clearKeyHold();
        GameCanvas.keyMyHold[heldKeys[direction]] = true;
        PaintInfoGameScreen.press(mKeyMove[direction]);
    }

    /// <summary>Takes every tap near the controls, so that a finger that misses doesn't choose somebody behind them.</summary>
    public bool tap()
    {
        if (PaintInfoGameScreen.isLevelPoint)
        {
            return false;
        }

        for (var slot = 0; slot < PaintInfoGameScreen.mValueChar.Length; slot++)
        {
            var ((x, y), reach) = (placeOf(slot), slot == AttackSlot ? AttackReach : SkillReach);
            if (GameCanvas.takeTap(x - reach, y - reach, 2 * reach, 2 * reach))
            {
                PaintInfoGameScreen.press(codeOf(slot));
                GameScreen.player.setActionHotKey(slot, false);
                return true;
            }
        }

        return GameCanvas.takeTap(attack.x - 75, attack.y - 75, 150, 150) || GameCanvas.takeTap(pad.x - PadReach, pad.y - PadReach, 2 * PadReach, 2 * PadReach);
    }

    public void paint(mGraphics g)
    {
        g.drawImage(PaintInfoGameScreen.imgMove[0], pad.x, pad.y, Centred, mGraphics.isFalse);
        for (var i = 0; i < arrows.Length; i++)
        {
            if (PaintInfoGameScreen.isPressed(mKeyMove[i]))
            {
                g.drawRegion(PaintInfoGameScreen.imgMove[2], 0, 0, 32, 56, mRotateMove[i], pad.x + arrows[i].dx, pad.y + arrows[i].dy, Centred, mGraphics.isFalse);
            }
        }

        var isChallenged = GameScreen.player.isCapCha();
        for (var slot = 0; slot < (isChallenged ? 5 : PaintInfoGameScreen.mValueChar.Length); slot++)
        {
            paintButton(g, slot, isChallenged);
        }
    }

    private void paintButton(mGraphics g, int slot, bool isChallenged)
    {
        var (x, y) = placeOf(slot);
        var frame = PaintInfoGameScreen.isPressed(codeOf(slot)) ? Face : 0;
        g.drawRegion(PaintInfoGameScreen.imgFire[slot == AttackSlot ? 0 : 1], 0, frame, Face, Face, mGraphics.TRANS_NONE, x, y, Centred, mGraphics.isFalse);
        g.drawImage(AvMain.imgHotKey, x, y, Centred, mGraphics.isFalse);
        if (isChallenged)
        {
            AvMain.Font3dWhite(g, PaintInfoGameScreen.mValueChar[slot], x, y - 5, mFont.CENTER);
            return;
        }

        if (slot == AttackSlot && GameScreen.player.checkGiaoTiep())
        {
            g.drawImage(AvMain.imgicongt, x, y, Centred, mGraphics.isFalse);
            return;
        }

        var key = Player.mhotkey[Player.levelTab][slot];
        SlotPainter.refill(key);
        SlotPainter.paint(g, key, x, y);
        content.paintCoolDown(g, slot, key, x - 10, y - 10, x, y - 5);
    }

    private static int codeOf(int slot) => slot == AttackSlot ? AttackCode : PaintInfoGameScreen.mKeySkill[slot < AttackSlot ? slot : slot - 1];

    /// <summary>The attack button takes the place of its slot; the others stand on the arcs in their order.</summary>
    private static (int x, int y) placeOf(int slot)
    {
        if (slot == AttackSlot)
        {
            return attack;
        }

        var index = slot < AttackSlot ? slot : slot - 1;
        var (angle, radius) = index < InnerSkills ? (285 - 45 * index, InnerRadius) : (307 - 36 * (index - InnerSkills), OuterRadius);
        return (attack.x + CRes.cos(angle) * radius / 1000, attack.y + CRes.sin(angle) * radius / 1000);
    }
}

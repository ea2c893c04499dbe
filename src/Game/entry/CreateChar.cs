/*
 * Lets the player put together a character and sends the choice to the server. Each class has its
 * own preview figure, side by side in a strip, and cameraSub slides the one at indexChar into the
 * stage. Arrow keys and row buttons both end in change(), which edits the shown figure or moves to
 * another class and then renews the captions from it. The figures thus hold the choices
 * themselves, and create() reads them from there. update() plays the preview's little show and
 * moves the camera, while typing goes to the name field.
 */
namespace Vardeen.Entry;

/// <summary>Makes a new character: class, hair, eyes, face and name, on a moving preview.</summary>
public class CreateChar : MainScreen
{
    private const int ClassRow = 0, HairRow = 1, EyeRow = 2, FaceRow = 3, Rows = 4;
    private const int CmdCreate = 0, CmdBack = 1;
    private const int wRectChar = 200, hRectChar = 182, ClassWidth = 80, StripWidth = ClassWidth * ClassDefinitions.CLASS_COUNT;
    private const int ShortestName = 6;

    // Middles of the two columns, and the width of the left one.
    private const int LeftColumn = 54, RightColumn = 146, ColumnWidth = 84;
    private const int StageTop = 12, StageHeight = 78, ValueHeight = 20;
    private const int numEye = 2, FirstEye = 8, Faces = 2, Facings = 4;

    // Steps of the preview at which it strikes, runs and turns.
    private const int FirstStrike = 10, SecondStrike = 30, Run = 50, Turn = 81;

    private readonly mVector<Other_Players> VecDefaultChar = new("CreateChar VecDefaultChar");
    private readonly iCommand[] vecCmd = new iCommand[Rows];
    private readonly iCommand cmdBack;
    private readonly TField tfNameChar;
    private readonly int xBox = GameCanvas.hw - wRectChar / 2, yBox = GameCanvas.hh - hRectChar / 2 - GameCanvas.hCommand / 2;

    private int indexChar = CRes.random(ClassDefinitions.CLASS_COUNT);
    private int timeChangeClass;

    // The row that the keys change, -1 while they are the name's.
    private int row = -1;

    public CreateChar()
    {
        center = new iCommand(T.create, CmdCreate);
        cmdBack = left = new iCommand(T.back, CmdBack);
        var side = wRectChar / 4;
        center.setPos(GameCanvas.hw - side, GameCanvas.hh + hRectChar / 2 + 4, null, center.caption);
        cmdBack.setPos(GameCanvas.hw + side, GameCanvas.hh + hRectChar / 2 + 4, null, cmdBack.caption);
        for (var clazz = 0; clazz < ClassDefinitions.CLASS_COUNT; clazz++)
        {
            // Added in class order, so that an index in this list is also the class number;
            // indexChar and paintCopy() rely on it.
            VecDefaultChar.addElement(preview(clazz));
        }

        cameraSub.setAll(StripWidth, 0, ClassWidth * indexChar, 0);
        tfNameChar = new TField(xBox + LeftColumn - ColumnWidth / 2, GameCanvas.hh + 10, ColumnWidth);
        for (var row = 0; row < Rows; row++)
        {
            vecCmd[row] = new iCommand("", row, this);
            // The division comes first, 182 / 5 = 36, so the buttons start 31, 67, 103 and 139
            // below the top of the box, each 13 under the top of its label in paint().
            var y = yBox + hRectChar / 5 * (row + 1) + 5 - ValueHeight / 2;
            vecCmd[row].setPos_BoxText(xBox + RightColumn - ColumnWidth / 2, y, null, "", ColumnWidth, ValueHeight);
        }

        // Comes last, as it needs both the preview figures and the buttons.
        setCaptions();
    }

    private Other_Players shown => VecDefaultChar.elementAt(indexChar)!;

    public override void Show()
    {
        mSound.stopSoundAll();
        mSound.playMus(LoginScreen.MusicRandom, mSound.volumeMusic, true);
        base.Show();
    }

    public override void commandTab(int index, int subIndex)
    {
        switch (index)
        {
            case CmdCreate:
                create();
                break;
            // With no character to choose from, the selection screen is passed over and the way
            // back leaves altogether.
            case CmdBack when SelectCharScreen.VecSelectChar.size() > 0:
                GameCanvas.selectChar.Show();
                break;
            case CmdBack:
                SelectCharScreen.leave();
                break;
        }
    }

    /// <summary>
    /// A row button carries its row as the index and only steps forward; stepping back takes the
    /// left arrow.
    /// </summary>
    public override void commandPointer(int index, int subIndex) => change(index, 1);

    public override bool hasText => true;

    public override void keyPress(int keyCode)
    {
        // While a row is chosen, left and right change its value and are kept from the name field;
        // other keys still reach it.
        if (row < 0 || keyCode is not (MyKeyMap.Left or MyKeyMap.Right))
        {
            tfNameChar.keyPressed(keyCode);
        }
    }

    public override void keyBack() => cmdBack.perform();

    // Arrows alone: digits are letters of the name.
    public override void updatekey()
    {
        if (take(GameCanvas.KEY_UP))
        {
            // The name counts as one more stop in the ring: going up leads from -1 to 3, 2, 1, 0
            // and back to -1, and going down runs the other way.
            row = row < 0 ? Rows - 1 : row - 1;
        }
        else if (take(GameCanvas.KEY_DOWN))
        {
            row = row == Rows - 1 ? -1 : row + 1;
        }
        else if (row >= 0 && take(GameCanvas.KEY_LEFT))
        {
            change(row, -1);
        }
        else if (row >= 0 && take(GameCanvas.KEY_RIGHT))
        {
            change(row, 1);
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        // There is one field only: what is typed always goes there.
        if (!tfNameChar.isFocus)
        {
            tfNameChar.setFocus(true);
        }

        foreach (var button in vecCmd)
        {
            button.updatePointer();
        }

        if (row >= 0)
        {
            vecCmd[row].isSelect = true;
        }

        base.updatePointer();
    }

    public override void update()
    {
        // Runs before the figures are animated, so that a new action or a reset step already
        // counts in the same tick.
        movePreview();
        for (var i = 0; i < VecDefaultChar.size(); i++)
        {
            SelectCharScreen.animate(VecDefaultChar.elementAt(i)!);
        }

        // Two camera steps in each tick make the strip slide faster than a single one would.
        cameraSub.UpdateCameraCreate();
        cameraSub.UpdateCameraCreate();
        BackGround.updateSky();
    }

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        BackGround.paint(g);
        g.translate(xBox, yBox);
        paintTabNew(g, 0, 0, wRectChar, hRectChar, false, 0);
        for (var i = 0; i < Rows; i++)
        {
            mFont.tahoma_7b_black.drawString(g, T.textCreateChar[i], RightColumn, hRectChar / 10 + hRectChar / 5 * i, mFont.CENTER, mGraphics.isFalse);
        }

        mFont.tahoma_7_black.drawString(g, T.namePlayer, LeftColumn, hRectChar / 2 + 5, mFont.CENTER, mGraphics.isFalse);
        paintStrip(g);
        // Undoes the shift to the box and the camera's shift that paintStrip() leaves behind; the
        // buttons and the name field have screen positions.
        GameCanvas.resetTrans(g);
        foreach (var button in vecCmd)
        {
            button.paint(g, 0, 0);
        }

        tfNameChar.paint(g);
        LoginScreen.paintAgeNotice(g);
        LoginScreen.paintHotLine(g, 0);
        base.paint(g);
    }

    /// <summary>Gives the shown character the next or previous hair, eyes or face.</summary>
    internal void editChar(int row, int i)
    {
        var character = shown;
        switch (row)
        {
            case HairRow:
                // The figure keeps the hair's own number, not its place among the styles of the
                // class, so it is turned into a place, moved and turned back. A place beyond
                // either end is left to HairStyleAt().
                character.figure.hair = ClassDefinitions.HairStyleAt(character.clazz, ClassDefinitions.HairStyleIndex(character.clazz, character.figure.hair) + i);
                break;
            case EyeRow:
                // Eyes come in pairs, one pair for two base classes: 0 and 1 start at 8, 2 and 3
                // at 10. From eye 9 a step forward gives wrap(2, 2) = 0, and so eye 8 again.
                var first = FirstEye + ClassDefinitions.VisualBaseClass(character.clazz) / 2 * numEye;
                character.figure.eye = character.figure.EyeMain = first + wrap(character.figure.EyeMain - first + i, numEye);
                break;
            case FaceRow:
                character.figure.head = wrap(character.figure.head + i, Faces);
                break;
        }
    }

    internal static string getHairCaption(int clazz, int hair)
    {
        var style = ClassDefinitions.HairStyleIndex(clazz, hair);
        // Two classes number their styles, counted from 1 for the player; the others look up a
        // name in a row shared by two neighbours, such as row 1 for classes 2 and 3.
        return clazz switch
        {
            ClassDefinitions.HOA_SU or ClassDefinitions.THUONG_SI => $"{T.kieutoc}{T.mClass[clazz]} {style + 1}",
            _ => T.mCreateChar_HAIR[clazz / 2][style],
        };
    }

    private static Other_Players preview(int clazz)
    {
        var look = ClassDefinitions.VisualBaseClass(clazz);
        var eye = ClassDefinitions.DefaultEye(clazz);
        // The figures stand 80 apart: class 2 is at 54 + 160 = 214, and with the camera at 160 it
        // appears at 54, the middle of the stage.
        return new Other_Players(clazz, MainObject.CAT_PLAYER, "", LeftColumn + ClassWidth * clazz, hRectChar / 5 * 2)
        {
            clazz = (sbyte)clazz,
            figure =
            {
                body = look,
                leg = look,
                hat = -1,
                head = 0,
                wing = -1,
                weaponType = 0,
                hair = ClassDefinitions.DefaultHair(clazz),
                eye = eye,
                EyeMain = eye,
            },
        };
    }

    private static bool take(int arrow)
    {
        var isHeld = GameCanvas.keyMyHold[arrow];
        if (isHeld)
        {
            // The hold is cleared so that one press makes one step, and base.updatekey() doesn't
            // find the arrow still held.
            GameCanvas.clearKeyHold(arrow);
        }

        return isHeld;
    }

    /// <summary>
    /// The remainder of a negative number is negative in C#, hence the second round: wrap(-1, 2) is
    /// (-1 + 2) % 2 = 1.
    /// </summary>
    private static int wrap(int value, int count) => (value % count + count) % count;

    private void setCaptions()
    {
        var character = shown;
        vecCmd[ClassRow].caption = T.mClass[indexChar];
        vecCmd[HairRow].caption = getHairCaption(character.clazz, character.figure.hair);
        // The captions run on through both pairs of eyes, so eye 10 takes number 2.
        vecCmd[EyeRow].caption = T.mCreateChar_EYE_FACE[0][character.figure.EyeMain - FirstEye];
        vecCmd[FaceRow].caption = T.mCreateChar_EYE_FACE[1][character.figure.head];
    }

    private void change(int index, int by)
    {
        // Changing class only shows another figure, so hair, eyes and face picked for a class are
        // still there on return.
        if (index == ClassRow)
        {
            showClass(by);
        }
        else
        {
            editChar(index, by);
        }

        setCaptions();
    }

    private void showClass(int by)
    {
        timeChangeClass = 0;
        indexChar += by;
        // The strip has its ends twice, so that it goes on in the same direction.
        if (indexChar == ClassDefinitions.CLASS_COUNT)
        {
            indexChar = 0;
            // Going on from the last class, the camera jumps to -80, where paintCopy() has drawn
            // that same class again, and slides to 0. Going back from class 0 it jumps to the copy
            // behind the end. The jump can't be seen, as the same figure stands in both places.
            cameraSub.xCam = -ClassWidth;
        }
        else if (indexChar < 0)
        {
            indexChar = ClassDefinitions.CLASS_COUNT - 1;
            cameraSub.xCam = StripWidth;
        }

        cameraSub.moveCamera(ClassWidth * indexChar, 0);
    }

    private void movePreview()
    {
        var character = shown;
        switch (timeChangeClass)
        {
            case 0:
                character.Direction = MainObject.DIR_DOWN;
                break;
            case FirstStrike or SecondStrike:
                // The first patterns are those of the older classes, in their order.
                SelectCharScreen.strike(character, ClassDefinitions.VisualBaseClass(character.clazz));
                break;
            case Run:
                character.Action = MainObject.AC_MOVE;
                character.f = 0;
                break;
            case >= Turn:
                character.Action = MainObject.AC_STAND;
                character.f = 0;
                character.Direction = (character.Direction + 1) % Facings;
                // Becomes 2 below, so later rounds never meet case 0, which would turn the figure
                // to the front again and undo the turn just made.
                timeChangeClass = 1;
                break;
        }

        timeChangeClass++;
    }

    private void create()
    {
        // Counts the text as typed, spaces included: 5 characters are refused, 6 are sent.
        if (tfNameChar.text.Length < ShortestName)
        {
            GameCanvas.start_Ok_Dialog(T.nameMin6char);
            return;
        }

        var character = shown;
        GlobalService.gI().create_char(character.clazz, tfNameChar.text, character.figure.hair, character.figure.EyeMain, character.figure.head);
        GameCanvas.start_Wait_Dialog(T.pleaseWait, null);
    }

    private void paintStrip(mGraphics g)
    {
        paintRectNice(g, LeftColumn - ColumnWidth / 2, StageTop, ColumnWidth, StageHeight, 2);
        // Set before the camera's shift, so that the window stays in place while the strip moves
        // behind it.
        g.setClip(LeftColumn - ColumnWidth / 2, StageTop, ColumnWidth, StageHeight);
        g.translate(-cameraSub.xCam, 0);
        for (var i = 0; i < VecDefaultChar.size(); i++)
        {
            VecDefaultChar.elementAt(i)!.paintPlayer(g, -1);
        }

        paintCopy(g, 0, StripWidth);
        paintCopy(g, ClassDefinitions.CLASS_COUNT - 1, -StripWidth);
    }

    private void paintCopy(mGraphics g, int clazz, int x)
    {
        g.translate(x, 0);
        VecDefaultChar.elementAt(clazz)!.paintPlayer(g, -1);
        // Shifts back, so that the next copy is measured from the same origin.
        g.translate(-x, 0);
    }
}

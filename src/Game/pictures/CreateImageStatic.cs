/*
 * Fills static fields of other classes with pictures and keeps nothing itself. LoadImage runs the
 * group loaders one after another; they go through picture, sheet and load, which prefix the
 * interface folder, or straight to mImage and FrameImage for paths elsewhere and effect ids. Order
 * matters inside a group wherever a width is measured or a picture is cut again, since the field
 * read there has to be assigned first. The arrays handed to load must exist beforehand, as their
 * length decides how many files are read.
 */
namespace Vardeen.Pictures;

/// <summary>Loads the pictures that are on screen all the time. One that is missing stays empty and draws nothing.</summary>
public static class CreateImageStatic
{
    public static void LoadImage()
    {
        PaintInfoGameScreen.loadPaintInfo();
        loadPanels();
        loadMarks();
        loadActors();
        BackGround.LoadBackGround();
        loadHud();
        loadWorld();
    }

    private static void loadPanels()
    {
        AvMain.imgLock = picture("lock.img");
        AvMain.imgGlass = picture("glass.img");
        AvMain.imgDelaySkill = picture("delayskill.img");
        AvMain.imgLoadImg = picture("loadimg.img");
        AvMain.imgHotKey = picture("hotkey.img");
        AvMain.imgHotKey2 = picture("hotkey2.img");
        AvMain.imgMess = picture("mess.img");
        AvMain.imgicongt = picture("gt.img");
        AvMain.imgColorItem = picture("coloritem.img");
        AvMain.imgtextfield = picture("textf.img");
        AvMain.imgSelect = picture("selected_hand.img");
        AvMain.imgSelect_1 = picture("imgselect_1.png");
        AvMain.imgPopup = picture("popup.img");
        AvMain.imgRect = picture("rect.png");
        AvMain.img18Plus = picture("18.png");
        // Its path lies outside the interface folder, so it can't go through sheet.
        AvMain.fraFogetPass = new FrameImage(mImage.createImage("/point/fgpass.png"), 14, 14);
        MsgDialog.fraWaiting = sheet("waiting.img", 18, 18);
        LoginScreen.logo = picture("logo.png");
        load(AvMain.tab, "tab", ".img");
        // Measured only after load has filled the array; a null first slot would count as width 0.
        AvMain.wimg = width(AvMain.tab[0]);
        load(MainTabNew.imgTab, "screentab", ".img");
        load(PopupChat.mPopup, "chatpopup", ".img");
        MainTabNew.img_skIcn = picture("sk_icn.png");
        MainTabNew.img_pkIcn = picture("pk_icn.png");
        MainTabNew.img_arenaIcn = picture("arena_icn.png");
    }

    private static void loadMarks()
    {
        AvMain.fraQuest = sheet("quest.img", 12, 19);
        AvMain.fraPk = sheet("iconpk.img", 12, 12);
        // Only a zoom level above 2 gets these sheets. Otherwise the array is null, and code that
        // paints from it has to check.
        AvMain.fraPkArr = mGraphics.zoomLevel > 2 ? new FrameImage[33] : null;
        // With a null array the comparison 0 < null is false, so the body is skipped. File names
        // count from 1: slot 0 takes images/1.img and slot 32 takes images/33.img.
        for (var i = 0; i < AvMain.fraPkArr?.Length; i++)
        {
            AvMain.fraPkArr[i] = sheet("images/" + (i + 1) + ".img", 12, 12);
        }

        AvMain.fraStar = sheet("ar.img", 15, 15);
        AvMain.fraDiamond = sheet("screentab4.img", 14, 14);
        AvMain.fraMonSample = sheet("monsample.img", 36, 36);
        // Built by effect id, so EffectSkill.arrInfoEff has to be filled before this runs. Without
        // a row the constructor leaves the frame height at 0, and the fetch in drawFrame then does
        // nothing. If only the picture is missing, it is asked from the server and fetched while
        // painting.
        AvMain.imgStun = new FrameImage(143);
        AvMain.imgSleep = new FrameImage(142);
        AvMain.fraPlayerNo = new FrameImage(139);
    }

    private static void loadActors()
    {
        AvMain.imgEyeDie = picture("eyedie.img");
        AvMain.fraPlayerDie = sheet("die_char.img", 28, 42);
        MainObject.focus = picture("focus.img");
        MainObject.newfocus = picture("newfocus.png");
        MainObject.shadow = mImage.createImage("/shadow.png");
        MainObject.shadow1 = mImage.createImage("/shadow1.png");
        MainObject.water = mImage.createImage("/water.img");
        MainObject.weaponEff_Gem = [new FrameImage(150), new FrameImage(151)];
    }

    private static void loadHud()
    {
        AvMain.imgInfo = picture("infochar.img");
        AvMain.imgBackInfo = picture("backinfo.img");
        AvMain.imghpmp = picture("hp_mp.img");
        AvMain.imgcolorhpmp = picture("color_hp_mp.png");
        AvMain.imgcolorhpmp_back = picture("color_hp_mpback.png");
        AvMain.imgcolorhpSmall = picture("imghpsmall.png");
        AvMain.imgcolorhpSmall_back = picture("imghpsmall_back.png");
        // Both widths come from pictures assigned above, so they must stay below those lines.
        PaintInfoGameScreen.WRedclor = width(AvMain.imgcolorhpmp);
        PaintInfoGameScreen.WBlackclolor = width(AvMain.imgcolorhpmp_back);
        PaintInfoGameScreen.imgInfoFocus = picture("infofocus.img");
        PaintInfoGameScreen.imgauto = picture("iconauto.img");
        PaintInfoGameScreen.imgxp = picture("iconxp.img");
        PaintInfoGameScreen.fraStatusArea = sheet("statusarea.img", 11, 11);
        PaintInfoGameScreen.fralevelup = sheet("levelup.img", 11, 11);
        PaintInfoGameScreen.fraFocusIngame = sheet("focusingame.img", 32, 11);
        PaintInfoGameScreen.fraEvent = sheet("event.img", 22, 22);
        PaintInfoGameScreen.imgArenaIcon = sheet("iconarena.png", 18, 18);
        load(AvMain.imghitScr, "hitscr", ".png");
        // Sizes share the index of their picture, so imgHitWidth and imgHitHeight must be at least
        // as long as imghitScr. A missing picture leaves 0 in both.
        for (var i = 0; i < AvMain.imghitScr.Length; i++)
        {
            PaintInfoGameScreen.imgHitWidth[i] = width(AvMain.imghitScr[i]);
            PaintInfoGameScreen.imgHitHeight[i] = AvMain.imghitScr[i]?.image?.getHeight() ?? 0;
        }
    }

    private static void loadWorld()
    {
        AvMain.fraObjMiniMap = sheet("objminimap.png", 7, 7);
        AvMain.imgFocusMap = picture("focusmap.img");
        // Cuts the picture assigned just above instead of reading the file again; if that is null,
        // the sheet has no frames.
        WorldMapScreen.fraMyPos = new FrameImage(AvMain.imgFocusMap, 10, 10);
        Item.fraeffitemdrop = sheet("effitemdrop.img", 15, 15);
        Point.FraEffInMap = [sheet("eff_inmap0.png", 16, 16)];
        ItemMap.img_HouseArena_Die =
        [
            new FrameImage(mImage.createImage("/bg/nhabe1.png"), 72, 74),
            new FrameImage(mImage.createImage("/bg/nhabe2.png"), 112, 57),
            new FrameImage(mImage.createImage("/bg/nhabe3.png"), 94, 54),
            new FrameImage(mImage.createImage("/bg/nhabe4.png"), 105, 63),
        ];
    }

    private static mImage? picture(string name) => mImage.createImage("/interface/" + name);

    /// <summary>
    /// The frame count is the picture's height divided by the frame height, rounded down: at 19 a
    /// frame, a height of 38 gives 2 frames, and 40 still gives 2.
    /// </summary>
    private static FrameImage sheet(string name, int width, int height) => new(picture(name), width, height);

    /// <summary>
    /// Numbers start at 0, so an array of 3 named tab reads tab0.img to tab2.img. A missing file
    /// leaves null in its slot and the loop goes on.
    /// </summary>
    private static void load(mImage?[] pictures, string name, string ending)
    {
        for (var i = 0; i < pictures.Length; i++)
        {
            pictures[i] = picture(name + i + ending);
        }
    }

    private static int width(mImage? img) => img?.image?.getWidth() ?? 0;
}

/*
 * Keeps shared pictures as static fields of the views' root class, so that each view reaches them
 * without holding its own; nothing is loaded here, and until they are filled the fields and array
 * places are null.
 */
namespace Vardeen.Ui;

// Interface pictures that several views share; filled once at start.
public partial class AvMain
{
    /// <summary>
    /// paintTabNew takes its upper corners from place 0, its lower ones from 1 and the extra mark
    /// from 2.
    /// </summary>
    public static readonly mImage?[] tab = new mImage?[4];
    public static int wimg;
    public static mImage? imgPopup, imgtextfield;
    public static mImage? imgInfo, imghpmp, imgcolorhpmp, imgcolorhpmp_back, imgcolorhpSmall, imgcolorhpSmall_back, imgBackInfo;
    public static mImage? imgSelect, imgSelect_1, imgFocusMap, imgDelaySkill, imgLoadImg, imgEyeDie, imgHotKey, imgHotKey2;
    public static mImage? imgMess, imgColorItem, imgicongt, imgGlass, imgLock, imgRect, img18Plus;
    public static readonly mImage?[] imghitScr = new mImage?[3];
    public static FrameImage? fraPlayerDie, fraObjMiniMap, fraPk, fraStar, fraQuest, fraMonSample, fraDiamond, fraPlayerNo;
    public static FrameImage? imgStun, imgSleep, fraFogetPass;
    public static FrameImage?[]? fraPkArr;
}

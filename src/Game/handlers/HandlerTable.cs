using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Handlers;

/// <summary>Which handler answers which command. Every handler of this folder has its line here, in order of its id.</summary>
internal static class HandlerTable
{
    public static void register(GlobalMessageHandler to)
    {
        to.register(TOPUP_MILESTONE, m => GameCanvas.readMessenge.topupMilestones(m));
        to.register(LAST_LOGIN, m => GameCanvas.readMessenge.lastlogout(m));
        to.register(UPDATE_DATA, m => GameCanvas.readMessenge.UpdateDataAndroid(m));
        to.register(CHECK_UPDATE_DATA, m => GameCanvas.readMessenge.SoSanhDataAndroid(m));
        to.register(NAP_TIEN, m => GameCanvas.readMessenge.nap_tien(m));
        to.register(LOAD_IMAGE_DATA_PART_CHAR, m => GameCanvas.readMessenge.loadImageDataCharPart(m));
        to.register(LOAD_IMAGE, m => GameCanvas.readMessenge.loadImage(m));
        to.register(LOGIN, m => GameCanvas.readMessenge.Login_Ok(m));
        to.register(LOGIN_FAIL, m => GameCanvas.readMessenge.Login_Fail(m));
        to.register(LIST_CHAR, m => GameCanvas.readMessenge.listChar(m));
        to.register(GO_HOME, m => GameCanvas.readMessenge.writeUserAccountInfoToRMS(m));
        to.register(INFO_FROM_SERVER, m => GameCanvas.readMessenge.InfoServer_Download(m));
        to.register(REGISTER, m => GameCanvas.readMessenge.Register(m));
        to.register(SAVE_RMS, m => GameCanvas.readMessenge.Save_RMS_Server(m));
        to.register(DELETE_RMS, m => GameCanvas.readMessenge.delete_rms(m));
    }
}

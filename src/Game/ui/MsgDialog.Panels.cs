/*
 * Gives the settings, party, quest, open-box and pet panels entry points with empty bodies, so a
 * call to one of these returns without opening a dialog or changing any state.
 */
namespace Vardeen.Ui;

public sealed partial class MsgDialog
{
    public void setinfoAutoHP_MP()
    {
    }

    public void setinfoAutoGetItem()
    {
    }

    public void setInfoAutoBuff()
    {
    }

    public void setinfoParty()
    {
    }

    public void setinfoQuest(string info, string status, int IDQuest, int typeQuest, sbyte mainsub)
    {
    }

    public void setinfoQuestRead(MainQuest quest)
    {
    }

    public void setShowOpenBox(string nameDia, MainItem[] items, string? info, sbyte isFullEff, sbyte isLottery)
    {
    }

    public void setPetInfo(PetItem? pet, sbyte typeInven_Equip)
    {
    }
}

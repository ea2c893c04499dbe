/*
 * Reads the long description of the own character and spreads it over GameScreen.player and the
 * static fields of Player. mainCharInfo leads, and its helpers share one reader, each going on
 * where the last one stopped, so the order of the calls is the format of the message. The first
 * message creates the player and runs enterFirst; later ones refresh the same object. The tail,
 * read by readRanks, may end early, and defaults then fill the gap.
 */
namespace Vardeen.Handlers;

// The player's own character.
public partial class ReadMessenge
{
    private const int FirstResistance = 16, LastResistance = 22, FirstHidden = 23, LastHidden = 26;
    private const int BagPage = 42, QuickSkills = 9, QuickSlots = 3;
    private const int FashionSlots = 7;
    private const string TreasureLevel = "phap_bao_level";

    /// <summary>Everything about the own character. It comes with the first entry, and again whenever much of it changes.</summary>
    public void mainCharInfo(Message message)
    {
        var r = message.reader();
        var id = r.readShort();
        var name = r.readUTF().ToLowerInvariant();
        // Later messages keep the existing object, so the constructor's values count only the
        // first time; that is why name and ID are assigned again further down.
        var player = GameScreen.player ??= new Player(id, MainObject.CAT_PLAYER, name, 50, 50);
        // Tuple elements are evaluated from left to right, so their order here is the order in the
        // message. Moving one would swap the values.
        var health = (hp: r.readLong(), maxHp: r.readLong(), mp: r.readLong(), maxMp: r.readLong());
        int head = r.readByte();
        player.clazz = classOf(r.readByte());
        int eye = r.readByte(), hair = r.readByte();
        player.setInfo(head, eye, hair);
        setAttributes(player, r.readAll(r.readByte(), readAttribute));
        player.Lv = r.readShort();
        player.phantramLv = r.readShort();
        readPoints(r);
        fillQuickSlots();
        player.typePk = r.readByte();
        player.pointPk = r.readShort();
        Player.maxInven = r.readShort();
        // The division drops the remainder: room for 126 things gives 3 pages, and so does room
        // for 130.
        TabShopNew.maxTab = Player.maxInven / BagPage;
        // A message without a clan leaves the one already known in place.
        player.myClan = readClan(r) ?? player.myClan;
        GameScreen.nameSpecialRegion = r.readUTF();
        GameScreen.timeSpRegion = r.readLong();
        Skill.resetContent();

        player.typeObject = MainObject.CAT_PLAYER;
        player.name = name;
        player.ID = id;
        (player.hp, player.maxHp, player.mp, player.maxMp) = health;
        player.hpEffect = health.maxHp / 10;
        player.weapon_frame = 0;
        // This has to follow the assignment of the new health, because that decides whether a dead
        // character stands up.
        if (player.hp >= 1 && player.Action == MainObject.AC_DIE)
        {
            revive(player);
        }

        // Despite its name, the flag is true once the first entry has been done; enterFirst sets
        // it.
        if (!Player.isNewPlayer)
        {
            enterFirst(player);
        }

        MainTabNew.timePaintInfo = 0;
        readLooks(r, player);
        readRanks(r, player);
    }

    /// <summary>
    /// A class number that isn't defined becomes KIEMSI, so the rest of the code gets a class it
    /// knows.
    /// </summary>
    private static sbyte classOf(sbyte clazz) => ClassDefinitions.IsValid(clazz) ? clazz : MainObject.KIEMSI;

    private static MainInfoItem readAttribute(myReader r) => new(r.readUnsignedByte(), r.readLong());

    private static void setAttributes(Player player, MainInfoItem[] attributes)
    {
        // Resistances that the message no longer lists must fall back to "0", so the texts are
        // cleared before they are filled.
        Array.Fill(player.mKhangChar, "0");
        foreach (var attribute in attributes)
        {
            if (attribute.id is >= FirstResistance and <= LastResistance)
            {
                // Ids 16 to 22 become places 0 to 6, so id 18 fills place 2.
                player.mKhangChar[attribute.id - FirstResistance] = MainItem.getNopercent(attribute.value);
            }
        }

        // Ids 23 to 26 are kept out of this list. The resistances stay in it as well as having
        // their own texts.
        player.mInfoChar = Array.FindAll(attributes, static attribute => attribute.id is < FirstHidden or > LastHidden);
    }

    /// <summary>
    /// No counts are sent for the points and levels: the lengths of the arrays decide how much is
    /// read. Resizing one of them shifts everything read afterwards.
    /// </summary>
    private static void readPoints(myReader r)
    {
        Player.diemTiemNang = r.readLong();
        Player.diemKyNang = r.readInt();
        foreach (var row in Player.mTiemnang)
        {
            for (var i = 0; i < row.Length; i++)
            {
                row[i] = r.readLong();
            }
        }

        // The levels of all skills come first, then all the bonuses; they aren't sent in pairs.
        foreach (var levels in new[] { Player.mCurentLvSkill, Player.mPlusLvSkill })
        {
            for (var i = 0; i < levels.Length; i++)
            {
                levels[i] = r.readByte();
            }
        }
    }

    /// <summary>Puts learned skills on the first quick slots that are free.</summary>
    private static void fillQuickSlots()
    {
        var slots = Player.mhotkey[Player.levelTab].AsSpan(0, QuickSlots);
        for (var skill = 0; skill < QuickSkills; skill++)
        {
            if (Player.mCurentLvSkill[skill] < 1)
            {
                continue;
            }

            HotKey? free = null;
            var isPlaced = false;
            // The search goes on after a free slot is found, since a later slot may hold the skill
            // already. With empty, skill 0, empty, and skills 0 and 1 learned, skill 0 stays where
            // it is and skill 1 takes the first slot.
            foreach (var slot in slots)
            {
                free ??= slot.type == HotKey.NULL ? slot : null;
                isPlaced |= slot.type == HotKey.SKILL && slot.id == skill;
            }

            if (!isPlaced)
            {
                free?.setHotKey(skill, HotKey.SKILL, 0);
            }
        }
    }

    private static MainClan? readClan(myReader r)
    {
        var icon = r.readShort();
        // A negative icon stands for no clan, and then no other clan fields are read; reading them
        // would eat the fields that follow.
        if (icon < 0 || r.hasError)
        {
            return null;
        }

        var id = r.readInt();
        return new MainClan(id, icon, r.readUTF(), r.readByte());
    }

    private static void revive(Player player)
    {
        player.Action = MainObject.AC_STAND;
        player.resetAction();
        player.vecBuff.removeAllElements();
        // The server is told where the character stands up. Both a new description and a health
        // message can lead here.
        GlobalService.gI().player_move(player.x, player.y);
    }

    /// <summary>
    /// Clears what is left in the chat, event and notice lists, puts the player on the map and asks
    /// for the kept records. It runs before the looks and ranks are read, so init can't rely on
    /// those.
    /// </summary>
    private static void enterFirst(Player player)
    {
        EventScreen.vecListEvent.removeAllElements();
        EventScreen.vecEventShow.removeAllElements();
        GameScreen.addPlayer(player);
        player.init();
        Player.isNewPlayer = true;
        MsgChat.vecChatTab.removeAllElements();
        GameCanvas.msgchat.addNewChat(T.tinden, "", T.thongbaotuserver, ChatDetail.TYPE_SERVER, false);
        Player.vecPlayerPk = [];
        MainRMS.RequietRMS();
        GlobalService.gI().send_cmd_server(Cmd_Message.PLAYER_SUCKHOE);
        PaintInfoGameScreen.numMess = 0;
        GameScreen.VecInfoServer.removeAllElements();
        GameScreen.VecInfoChar.removeAllElements();
        var notices = GameScreen.infoGame;
        notices.strInfoServer = notices.strInfoCharCline = notices.strInfoCharServer = null;
        Player.typeX2 = 0;
        if (player.Lv == 1)
        {
            Player.isAutoFire = -1;
        }

        MainRMS.request(KeptRecords.TOUCH);
        MainRMS.request(KeptRecords.AUTO);
    }

    private static short[] readFashion(myReader r)
    {
        var fashion = r.readAll(r.readByte(), static r => r.readShort());
        // Short lists are filled up with -1 to seven places: three ids get four more. Longer lists
        // stay whole, and the lower bound of 0 matters because Repeat throws on a negative count.
        return [.. fashion, .. Enumerable.Repeat((short)-1, Math.Max(0, FashionSlots - fashion.Length))];
    }

    private static void readLooks(myReader r, Player player)
    {
        player.idPartFashion = readFashion(r);
        GameCanvas.naptien = r.readByte();
        player.idMatna = r.readShort();
        player.paintMatnaTruocNon = r.readByte() == 1;
        player.idPhiPhong = r.readShort();
        player.idWeaPon = r.readShort();
        player.idHorse = r.readShort();
        player.idHair = r.readShort();
        player.idWing = r.readShort();
        player.idName = r.readShort();
        player.idBody = r.readShort();
        player.idLeg = r.readShort();
        player.idBienhinh = r.readShort();
    }

    /// <summary>Ranks and titles. Older servers leave out the last of them.</summary>
    private static void readRanks(myReader r, Player player)
    {
        player.honHoan = r.readByte();
        player.honHoanMobKill = r.readInt();
        player.danhHieu = r.readByte();
        player.phapBaoLevel = r.readByte();
        Player.accountCoin = r.readLong();
        // From here on a field may be missing. The length is checked before each read, so a short
        // message gives defaults instead of a read error; only canhGioiLevel uses -1 rather than
        // 0.
        player.vipLevel = readByteOr(r, 0);
        player.canhGioiLevel = readByteOr(r, -1);
        player.arenaPlacement = readByteOr(r, 0);
        player.combatPower = readLongOr0(r);
        player.cultivationPath = readByteOr(r, 0);
        var auraMillis = readLongOr0(r);
        player.highRealmTier = readByteOr(r, 0);
        if (auraMillis == 0)
        {
            player.premiumAuraEffect = null;
        }
        else
        {
            player.setPremiumAuraEffect(auraMillis);
        }

        var treasure = player.phapBaoLevel.ToString(System.Globalization.CultureInfo.InvariantCulture);
        // The preference is written only when the level differs from the stored text, which spares
        // a write on every refresh.
        if (Machine.files.readPreference(TreasureLevel) != treasure)
        {
            Machine.files.writePreference(TreasureLevel, treasure);
        }
    }

    private static sbyte readByteOr(myReader r, sbyte missing) => r.available() >= 1 ? r.readByte() : missing;

    private static long readLongOr0(myReader r) => r.available() >= 8 ? r.readLong() : 0;
}

/*
 * Applies the server's description of the player's own character. mainCharInfo reads the whole
 * message into locals and records, checks for errors, and only then changes the player and the
 * static state. Its first run for a character also goes through enterFirst, which resets what the
 * previous one left behind and asks the server for kept settings. revive is shared with
 * BagMessages, which calls it when a potion message brings a dead actor back to health.
 */
namespace Vardeen.Handlers;

/// <summary>The player's own character.</summary>
internal static class CharacterMessages
{
    /// <summary>
    /// Both ranges include their ends: seven resistances, 16 to 22, and four attributes, 23 to 26,
    /// that are kept out of the list for display.
    /// </summary>
    private const int FirstResistance = 16, LastResistance = 22, FirstHidden = 23, LastHidden = 26;

    /// <summary>
    /// Everything about the own character. It comes with the first entry, and again whenever much of it changes. One that was
    /// cut short changes nothing.
    /// </summary>
    public static void mainCharInfo(Message message)
    {
        var r = message.reader();
        var id = r.readShort();
        var name = r.readName().ToLowerInvariant();
        var health = (hp: r.readLong(), maxHp: r.readLong(), mp: r.readLong(), maxMp: r.readLong());
        sbyte head = r.readByte(), clazz = r.readByte(), eye = r.readByte(), hair = r.readByte();
        var attributes = AttributeRecord.readAll(r);
        short level = r.readShort(), progress = r.readShort();
        var points = Points.read(r);
        var pkType = r.readByte();
        short pkPoints = r.readShort(), bag = r.readShort();
        var clan = ClanRecord.read(r);
        var region = (name: r.readName(), time: r.readLong());
        var parts = FashionRecord.readParts(r);
        var topUp = r.readByte();
        var fashion = FashionRecord.read(r);
        var ranks = RanksRecord.read(r, isOwn: true);
        // Nothing before this line may write to the player, or a broken message would leave a half
        // changed character.
        if (r.hasError)
        {
            Machine.log.error("The description of the own character was cut short");
            return;
        }

        // The position 50, 50 is used only when there is no player yet. Later the same object is
        // kept and its identity overwritten, so references to it stay valid.
        var player = GameScreen.player ??= new Player(id, MainObject.CAT_PLAYER, name, 50, 50);
        (player.ID, player.typeObject, player.name) = (id, MainObject.CAT_PLAYER, name);
        player.health.tell(health.hp);
        (player.maxHp, player.mp, player.maxMp) = (health.maxHp, health.mp, health.maxMp);
        // A tenth of the maximum, rounded down: 1000 gives 100, and 9 gives 0.
        player.hpEffect = health.maxHp / 10;
        player.clazz = classOf(clazz);
        (player.Lv, player.phantramLv) = (level, progress);
        (player.typePk, player.pointPk) = (pkType, pkPoints);
        // A clan that is being shown keeps its record.
        if (clan != null && player.myClan is { isRemove: false } known && known.IdClan == clan.IdClan)
        {
            known.join(clan.IdClan, clan.IdIcon, clan.shortName, clan.chucvu);
        }
        else
        {
            // A message without a clan keeps the one known so far; leaving a clan is told through
            // ClanMessages.changeMember.
            player.myClan = clan ?? player.myClan;
        }

        player.weapon_frame = 0;
        setAttributes(player, attributes);
        // The old free points must be remembered before apply overwrites them. If there were 5 and
        // 3 are left, the player has spent some, and the lesson at the end moves on.
        var (freePoints, freeSkillPoints) = (Player.diemTiemNang, Player.diemKyNang);
        points.apply();
        SlotSetup.addSkills();
        Player.maxInven = bag;
        (GameScreen.nameSpecialRegion, GameScreen.timeSpRegion) = region;
        Skill.resetContent();
        if (player.hp >= 1 && player.Action == MainObject.AC_DIE)
        {
            revive(player);
        }

        // Despite its name the flag is true once a character has entered; enterFirst sets it, so
        // later descriptions skip the entry.
        if (!Player.isNewPlayer)
        {
            enterFirst(player);
        }

        MainTabNew.timePaintInfo = 0;
        GameCanvas.naptien = topUp;
        player.figure.setInfo(head, eye, hair);
        player.figure.idPartFashion = parts;
        fashion.apply(player.figure);
        ranks.apply(player);
        Player.accountCoin = ranks.accountCoin;
        DragonFlagDialog.keepLevel(ranks.treasure);
        followSpending(freePoints > Player.diemTiemNang, freeSkillPoints > Player.diemKyNang);
    }

    /// <summary>The lessons praise only what the server has granted.</summary>
    private static void followSpending(bool hasRaisedAbility, bool hasRaisedSkill)
    {
        if (hasRaisedAbility)
        {
            GameScreen.help.follow(Exercise.AddAttribute);
        }

        if (hasRaisedSkill)
        {
            GameScreen.help.follow(Exercise.AddSkill);
        }
    }

    /// <summary>
    /// A class that is not defined becomes KIEMSI, so the player never gets a number without a
    /// definition from here.
    /// </summary>
    public static sbyte classOf(sbyte clazz) => ClassDefinitions.IsValid(clazz) ? clazz : MainObject.KIEMSI;

    private static void setAttributes(Player player, MainInfoItem[] attributes)
    {
        // Resistances that are missing from the message must show "0" and not their former value.
        Array.Fill(player.mKhangChar, "0");
        foreach (var attribute in attributes)
        {
            if (attribute.id is >= FirstResistance and <= LastResistance)
            {
                // The id becomes an index from 0: id 18 goes to place 2.
                player.mKhangChar[attribute.id - FirstResistance] = MainItem.getNopercent(attribute.value);
            }
        }

        // Resistances stay in this list as well; only the ids 23 to 26 are left out.
        player.mInfoChar = Array.FindAll(attributes, static attribute => attribute.id is < FirstHidden or > LastHidden);
    }

    public static void revive(MainObject actor)
    {
        actor.Action = MainObject.AC_STAND;
        actor.resetAction();
        actor.effects.vecBuff.removeAllElements();
        // Only the own character has a dialog to close and a position to report to the server;
        // others just stand up and lose their buffs.
        if (actor == GameScreen.player)
        {
            GameCanvas.end_Top_Dialog();
            GlobalService.gI().player_move(actor.x, actor.y);
        }
    }

    private static void enterFirst(Player player)
    {
        EventScreen.vecListEvent.removeAllElements();
        EventScreen.vecEventShow.removeAllElements();
        // Friends and a broken trade were those of the character before.
        List_Server.initStatics();
        GameCanvas.buy_sell = null;
        GameScreen.addPlayer(player);
        player.init();
        // From here on mainCharInfo treats the character as entered.
        Player.isNewPlayer = true;
        Item.hasPotionList = false;
        MsgChat.closeAll();
        GameCanvas.msgchat.addNewChat(T.tinden, "", T.thongbaotuserver, ChatDetail.TYPE_SERVER, false);
        Player.vecPlayerPk = [];
        MainRMS.RequietRMS();
        GlobalService.gI().send_cmd_server(Cmd_Message.PLAYER_SUCKHOE);
        PaintInfoGameScreen.numMess = 0;
        GameScreen.infoGame.clearNotices();
        Player.typeX2 = 0;
        MainRMS.request(KeptRecords.TOUCH);
        // Settings already known are kept and not asked for again. Otherwise a character of level
        // 1 starts with the automatic fight off until the answer comes.
        if (!MainRMS.isAutoKnown)
        {
            if (player.Lv == 1)
            {
                Player.fight.turnOff();
            }

            MainRMS.request(KeptRecords.AUTO);
        }
    }

    /// <summary>Points to spend, attributes with what raises them, and levels of skills, learned and by equipment.</summary>
    private sealed record Points(long attributes, int skills, long[][] spent, int[][] levels)
    {
        /// <summary>
        /// The table of spent points has no size on the wire: it is taken from the present
        /// Player.mTiemnang, which must therefore exist and have at least one row. Two rows of
        /// skill levels follow, the learned ones first.
        /// </summary>
        public static Points read(myReader r) => new(r.readLong(), r.readInt(),
            r.readAll(Player.mTiemnang.Length, static r => r.readAll(Player.mTiemnang[0].Length, static r => r.readLong())),
            r.readAll(2, static r => r.readAll(Player.MaxSkill, static r => (int)r.readByte())));

        /// <summary>
        /// Kept apart from read, so that the caller can check the whole message for errors in
        /// between.
        /// </summary>
        public void apply()
        {
            Player.diemTiemNang = attributes;
            Player.diemKyNang = skills;
            Player.mTiemnang = spent;
            (Player.mCurentLvSkill, Player.mPlusLvSkill) = (levels[0], levels[1]);
        }
    }
}

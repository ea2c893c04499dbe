namespace Vardeen.Actors.Figures;

/// <summary>A dressed body: the parts, the fashion over them, the weapon and the face. The server's lists of worn things dress it.</summary>
public sealed class Figure
{
    private const int WornBody = 0, WornLeg = 1, WornHat = 2, WornWing = 7;
    private const int SlotWeapon = 0, SlotBody = 1, SlotPet = 5, SlotHat = 6, SlotLeg = 7, SlotWing = 10;
    private const int FashionBody = 0, FashionLeg = 1, FashionHat = 2, FashionWing = 4, FashionHair = 5, FashionHead = 6;
    private const int FirstOpenEye = 8, EyeClosed = 0, EyeWink = 2, EyePain = 3, LastPassingEye = 5;

    // Worn body parts; -1 for none.
    public int hat = 2, head = 1, body = 2, leg = 2, eye = 2, hair = 2, wing = -1, pet = -1;
    public int weaponType = -1;

    /// <summary>The eye at rest, the steps that the present one has shown, and when the next blink is due.</summary>
    public int EyeMain, timeEye, endEye;

    /// <summary>Fashion parts by slot: body, leg, hat, -, wing, hair, head.</summary>
    public short[] idPartFashion = [-1, -1, -1, -1, -1, -1, -1];

    // Worn fashion effects; -1 for none.
    public short idMatna = -1, idPhiPhong = -1, idWeaPon = -1, idHorse = -1, idHair = -1, idWing = -1, idName = -1;
    public short idBody = -1, idLeg = -1, idBienhinh = -1;

    /// <summary>The shape that it has taken, or -1. A monster's is as large as its picture, and everything over it stands higher.</summary>
    public short idImageHenshin
    {
        get;
        set
        {
            if (field != value && field != -1)
            {
                (actor.wOne, actor.hOne) = (Character.Width, Character.Height);
            }

            field = value;
        }
    } = -1;

    public bool paintMatnaTruocNon = true;

    /// <summary>Frame of the horse that is worn as fashion.</summary>
    public int Fhorse;

    public bool isFootSnow;

    /// <summary>The mark of an arena item shows over the figure.</summary>
    public bool isPaint_No;

    /// <summary>When the server was last asked for a look that is incomplete.</summary>
    public long timeRePlayerInfo;

    public readonly WeaponGlow glow;

    private readonly MainObject actor;
    private readonly FigurePainter painter;

    public Figure(MainObject actor)
    {
        this.actor = actor;
        glow = new WeaponGlow(actor);
        painter = new FigurePainter(actor, this);
    }

    /// <summary>Paints the character with its name in a colour, -1 for no name; a plain one wears only what its class wears.</summary>
    public void paint(mGraphics g, int paintname, bool isPlain) => painter.paint(g, paintname, isPlain);

    /// <summary>Paints the character standing at a point of the screen.</summary>
    public void paintShowPlayer(mGraphics g, int x, int y, int dir) => painter.body.paintPreview(g, x, y, dir);

    /// <summary>Paints the character trying on a hair, without fashion.</summary>
    public void paintShowHairPlayer(mGraphics g, int x, int y, int hairshow) => painter.body.paintHair(g, x, y, hairshow);

    public void paintPortrait(mGraphics g, int x, int y)
    {
        paintPortraitPart(g, BodyParts.HEAD, head, x, y);
        paintPortraitPart(g, BodyParts.EYE, eye, x, y);
        paintPortraitPart(g, BodyParts.HAIR, hair, x, y);
        paintPortraitPart(g, BodyParts.HAT, hat, x, y);
    }

    /// <summary>Takes a list by item type. One that is too short leaves the rest as worn.</summary>
    public void setWearingListChar(sbyte[]? wearing)
    {
        if (wearing == null)
        {
            weaponType = hat = head = body = leg = eye = hair = wing = pet = -1;
            return;
        }

        var bare = ClassDefinitions.VisualBaseClass(actor.clazz);
        if (wearing.Length > WornBody)
        {
            body = wearing[WornBody] == -1 ? bare : wearing[WornBody];
        }

        if (wearing.Length > WornLeg)
        {
            leg = wearing[WornLeg] == -1 ? bare : wearing[WornLeg];
        }

        if (wearing.Length > WornHat)
        {
            hat = ClassDefinitions.NativeHatPart(wearing[WornHat]);
        }

        if (wearing.Length > WornWing)
        {
            wing = wearing[WornWing];
            var weapon = ClassDefinitions.WeaponItemType(actor.clazz);
            weaponType = weapon >= 0 && weapon < wearing.Length ? wearing[weapon] : -1;
        }
    }

    /// <summary>Takes a list by equipment slot.</summary>
    public void setWearingEquip(sbyte[]? wearing)
    {
        if (wearing == null)
        {
            hat = wing = pet = -1;
            body = leg = actor.clazz;
            weaponType = 0;
            return;
        }

        body = wearing[SlotBody] == -1 ? actor.clazz : wearing[SlotBody];
        leg = wearing[SlotLeg] == -1 ? actor.clazz : wearing[SlotLeg];
        hat = ClassDefinitions.NativeHatPart(wearing[SlotHat]);
        wing = wearing[SlotWing];
        weaponType = wearing[SlotWeapon] == -1 ? 0 : wearing[SlotWeapon];
        pet = wearing[SlotPet];
    }

    public void setInfo(int head, int eye, int hair)
    {
        this.head = head;
        this.hair = hair;
        this.eye = EyeMain = eye < FirstOpenEye ? eye + FirstOpenEye : eye;
    }

    public bool isPremiumHenshin() => idImageHenshin is >= MainObject.PREMIUM_HENSHIN_HOA_KY and <= MainObject.PREMIUM_HENSHIN_TORVIK;

    /// <summary>Whether the hair is one that never goes under a hat.</summary>
    public bool isHairNotHat() =>
        idPartFashion[FashionHat] == -1 && Player.ID_HAIR_NO_HAT is { } bare && Array.IndexOf(bare, (sbyte)hair) >= 0;

    /// <summary>Shows an eye for a moment.</summary>
    public void setEye(int eye)
    {
        this.eye = eye;
        timeEye = 0;
    }

    /// <summary>Lets the character blink, and show pain when it is badly hurt.</summary>
    public void updateEye()
    {
        if (actor.hp < actor.hpEffect)
        {
            eye = EyePain;
            return;
        }

        if (eye == EyePain)
        {
            eye = EyeMain;
        }

        if (eye == -1)
        {
            return;
        }

        timeEye++;
        if (eye > LastPassingEye)
        {
            if (timeEye >= endEye)
            {
                setEye(EyeClosed);
            }
        }
        else if (timeEye >= (eye == EyeWink ? 8 : 3))
        {
            setEye(EyeMain);
            endEye = actor.clazz is MainObject.KIEMSI or MainObject.SONGKIEM ? CRes.random(30, 80) : CRes.random(10, 60);
        }
    }

    /// <summary>Asks what this character wears, at most once a minute.</summary>
    internal void setReInfo()
    {
        if (GameCanvas.timeNow - timeRePlayerInfo >= 61_000)
        {
            GlobalService.gI().char_info(actor.ID);
            timeRePlayerInfo = GameCanvas.timeNow;
        }
    }

    /// <summary>The part to paint, -1 for none.</summary>
    internal int getTypePart(int kind) => kind switch
    {
        BodyParts.LEG => fashionOr(FashionLeg, leg),
        BodyParts.BODY => fashionOr(FashionBody, body),
        BodyParts.HEAD => fashionOr(FashionHead, head),
        BodyParts.HAT => isHairNotHat() ? -1 : fashionOr(FashionHat, hat),
        BodyParts.EYE => eye,
        BodyParts.HAIR => fashionOr(FashionHair, hair),
        BodyParts.WING => fashionOr(FashionWing, wing),
        _ => -1,
    };

    /// <summary>The part that everyone of the class wears.</summary>
    internal int plainPart(int kind) => kind switch
    {
        BodyParts.LEG or BodyParts.BODY or BodyParts.HAIR => ClassDefinitions.VisualBaseClass(actor.clazz),
        BodyParts.HEAD => 0,
        BodyParts.EYE => ClassDefinitions.DefaultEye(actor.clazz),
        _ => -1,
    };

    private static void paintPortraitPart(mGraphics g, int kind, int id, int x, int y)
    {
        if (id != -1)
        {
            CRes.getCharPartInfo(kind, id).paint(g, x - 1, y + 23, MainObject.DIR_DOWN, 0);
        }
    }

    private int fashionOr(int slot, int part) => idPartFashion[slot] == -1 ? part : idPartFashion[slot];
}

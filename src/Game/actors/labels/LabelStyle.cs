namespace Vardeen.Actors.Labels;

/// <summary>Where the labels of the player, of the chosen actor and of other players differ.</summary>
public sealed class LabelStyle
{
    public static readonly LabelStyle usual = new() { hasBadge = true, isTitleScaled = true, titleGap = 38, titleHeight = 35 };
    public static readonly LabelStyle focused = new() { hasBadge = true, isFocused = true };
    public static readonly LabelStyle others = new() { isClanAbove = true, isLifeLifted = true };

    public bool hasBadge { get; private init; }
    public bool isFocused { get; private init; }

    /// <summary>The clan stands over the name, not beside it.</summary>
    public bool isClanAbove { get; private init; }

    /// <summary>The life bar rises with a rider and a jump.</summary>
    public bool isLifeLifted { get; private init; }

    /// <summary>The picture of an honour: whether great ones are larger, and its distance and height.</summary>
    public bool isTitleScaled { get; private init; }
    public int titleGap { get; private init; } = 33;
    public int titleHeight { get; private init; } = 30;

    /// <summary>Others who stand in a crowd are nameless; so are fighting clones.</summary>
    public bool isNamed(MainObject actor) =>
        this == others ? !actor.Namearena : actor.typeSpec != MainObject.SPEC_MONSTER || actor.typePk <= 0;

    /// <summary>Whether the label says that this is somebody's clone.</summary>
    public bool isCloneTold(MainObject actor) =>
        actor is { typeObject: MainObject.CAT_PLAYER, typeSpec: MainObject.SPEC_MONSTER, iscuop: false, typePk: <= 0 }
        && (this != others || (actor.ownFigure?.idName ?? -1) == -1);

    /// <summary>Team mates in the arena need no flag.</summary>
    public bool isFlagShown(MainObject actor) =>
        this != others || !GameScreen.infoGame.isMapArena(GameCanvas.loadmap.idMap) || GameScreen.player?.typePk != actor.typePk;

    /// <summary>Foot of the fighting group's flag.</summary>
    public int flagY(MainObject actor, int head, int above, int rise)
    {
        var isClone = actor.typeSpec == MainObject.SPEC_MONSTER;
        return isFocused
            ? head - above - 20 + (isClone && mGraphics.zoomLevel >= 3 ? 5 : 0)
            : actor.figureY() - above - rise - (isClone ? 36 : 41);
    }
}

/*
 * Shows and ends effects that the server describes. loadImageDataAutoEff picks a helper by the
 * first byte, and the helpers that show something read their fields and check for a short message
 * before they change the game. Effects end up in an actor's own effects, in
 * GameScreen.vecHightEffAuto or in LoadMap.mItemMap. One in mItemMap also blocks ground, and
 * remembers its actor's id and the blocked size, by which endOnMap later finds it and frees the
 * ground.
 */
namespace Vardeen.Handlers;

/// <summary>Effects whose frames the server sends along.</summary>
internal static class ServedEffectMessages
{
    private const int OnActor = 0, OnMap = 1, InLayers = 2, EndLayers = 3, AtActors = 4, EndOnActor = 100, EndOnMap = 101;
    private const sbyte OnPlayer = 17;
    private const int RepeatsAFewTimes = 3, OftenRepeated = 5;
    private const long ShortestAura = 60_000;

    public static void loadImageDataAutoEff(Message message)
    {
        var r = message.reader();
        switch (r.readByte())
        {
            case OnActor:
                showOnActor(r);
                break;
            case OnMap:
                showOnMap(r);
                break;
            case InLayers:
                showInLayers(r);
                break;
            case EndLayers:
                MainObject.get_Object(r.readShort(), r.readByte())?.effects.removeDataSkillEff(r.readUnsignedByte());
                break;
            case AtActors:
                showAtActors(r);
                break;
            case EndOnActor:
                endOnActor(r);
                break;
            case EndOnMap:
                endOnMap(r);
                break;
        }
    }

    private static void showOnActor(myReader r)
    {
        var effect = ServedEffectRecord.read(r);
        var actor = MainObject.get_Object(r.readShort(), r.readByte());
        var (layer, seconds, move) = (r.readByte(), r.readShort(), r.readByte());
        if (actor != null && !r.hasError)
        {
            // The time comes in seconds here and becomes an end in milliseconds: 30 ends 30,000
            // after now.
            actor.effects.addEffAutoFromsv(effect.id, actor.x, actor.y, 0, 0, 0, 0, effect.data, layer,
                mSystem.currentTimeMillis() + seconds * 1000L, move, effect.dx, effect.dy);
        }
    }

    private static void showOnMap(myReader r)
    {
        var effect = ServedEffectRecord.read(r);
        var (x, y, kind, height) = (r.readShort(), r.readShort(), r.readByte(), r.readByte());
        var (actorId, loop, actorKind) = (r.readShort(), r.readShort(), r.readByte());
        if (r.hasError)
        {
            return;
        }

        // The height is applied even if the effect itself is then left out below; zero for height
        // or id leaves the actor as it is.
        if (height != 0 && actorId != 0 && MainObject.get_Object(actorId, actorKind) is { } actor)
        {
            actor.hOne = height;
        }

        // This kind goes to another list, blocks no ground and is the only one to use loop.
        if (kind == RepeatsAFewTimes)
        {
            GameScreen.vecHightEffAuto.addElement(new EffectAuto(effect.id, x, y, 0, 0, kind, OftenRepeated, effect.data, loop));
            return;
        }

        // A monster that already has an item on the map gets no second one, so a repeated message
        // doesn't block its ground again.
        if (actorKind == MainObject.CAT_MONSTER && isOnMap(actorId))
        {
            return;
        }

        // The offset of an effect on the map is the size of what it blocks.
        var shown = new EffectAuto(effect.id, x, y, 0, 0, kind, 0, effect.data) { blocks = (Math.Max(0, (int)effect.dx), Math.Max(0, (int)effect.dy)) };
        // endOnMap looks for this id, so it must be set for the effect to be found again.
        shown.setidActor(actorId);
        LoadMap.mItemMap.addElement(shown);
        GameCanvas.loadmap.setBlockNPC(x, y, shown.blocks.w, shown.blocks.h);
        CRes.quickSort1(LoadMap.mItemMap);
    }

    private static void showInLayers(myReader r)
    {
        var effect = ServedEffectRecord.read(r);
        var actor = MainObject.get_Object(r.readShort(), r.readByte());
        var (move, lifetime) = (r.readByte(), r.readInt());
        if (r.hasError)
        {
            return;
        }

        var (id, data, dx, dy) = (effect.id, effect.data, effect.dx, effect.dy);
        // Here the lifetime is in milliseconds already, unlike the seconds in showOnActor. The end
        // is used only when the lifetime is above zero.
        var end = mSystem.currentTimeMillis() + lifetime;
        var isOnPlayer = move == OnPlayer;
        // For OnPlayer the actor named in the message is passed over in favour of the player.
        var effects = (isOnPlayer ? GameScreen.player : actor)?.effects;
        if (!isOnPlayer && PremiumAuraEffect.isAuraEffect(id))
        {
            // An aura lasts at least a minute: 5,000 or -1 becomes 60,000, while 90,000 stays.
            effects?.setPremiumAuraEffect(id, Math.Max(lifetime, ShortestAura));
        }
        else if (lifetime < 0)
        {
            // Below zero the effect is added without an end, above zero with one. Exactly zero
            // goes to addDataEff2, except for OnPlayer, where nothing is added.
            effects?.addDataEff(id, data, dx, dy);
        }
        else if (lifetime > 0)
        {
            effects?.addDataEff(id, data, dx, dy, end, move);
        }
        else if (!isOnPlayer)
        {
            effects?.addDataEff2(id, data, dx, dy, 0, move);
        }
    }

    private static void showAtActors(myReader r)
    {
        var data = r.readBytes(r.readShort());
        var id = r.readShort();
        var actors = r.readAll(r.readByte(), static r => GameScreen.findObjByteCat(r.readShort(), r.readByte()));
        if (data == null || r.hasError)
        {
            return;
        }

        // Actors that weren't found are null in the array, and OfType drops them.
        foreach (var actor in actors.OfType<MainObject>())
        {
            GameScreen.vecHightEffAuto.addElement(new EffectAuto(id, actor.x, actor.y, data));
        }
    }

    private static void endOnActor(myReader r)
    {
        var (actorId, effect, kind, list) = (r.readShort(), r.readUnsignedByte(), r.readByte(), r.readByte());
        if (r.hasError || kind is not (MainObject.CAT_PLAYER or MainObject.CAT_MONSTER) || list is not (0 or 1))
        {
            return;
        }

        MainObject.get_Object(actorId, kind)?.effects.removeEffAuto(effect, isUnder: list == 1);
    }

    private static void endOnMap(myReader r)
    {
        var actorId = r.readShort();
        if (r.hasError)
        {
            return;
        }

        // The test also does work: it frees the ground of each effect it removes, with the size
        // kept in blocks. Items that weren't served, or that belong to another actor, stay.
        LoadMap.mItemMap.removeWhere(item =>
        {
            if (item is not EffectAuto { isServed: true } effect || effect.idActor != actorId)
            {
                return false;
            }

            GameCanvas.loadmap.freeBlock(effect.x, effect.y, effect.blocks.w, effect.blocks.h);
            return true;
        });
    }

    /// <summary>
    /// Any item with this id counts, not only a served effect.
    /// </summary>
    private static bool isOnMap(short actorId)
    {
        foreach (var item in LoadMap.mItemMap)
        {
            if (item.idActor == actorId)
            {
                return true;
            }
        }

        return false;
    }
}

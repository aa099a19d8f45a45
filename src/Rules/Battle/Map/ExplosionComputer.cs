namespace ZarnGame;

/// <summary>The actions of a blast: its smoke, its victims and the NPCs it reaches.</summary>
public static class ExplosionComputer
{
    /// <param name="isDirectDamage">Spares the caster's own side, unless team damage is allowed.</param>
    /// <param name="forceAllToTriggerInMiddle">Continues the display at each smoke effect's trigger event instead of waiting for the last one to
    /// end.</param>
    public static List<DisplayActionBase> getExplosionDAList(
        BattleModel model, MapGridSlot slot, EDirection direction, DistanceStruct area, DamageData damageData,
        TriggerEvent triggerEvent, int casterIndex, bool isDirectDamage, bool onlyCreateMiddle = false,
        bool forceAllToTriggerInMiddle = false, bool allowTeamKill = false)
    {
        var actions = new List<DisplayActionBase>();
        var center = slot.GetCoordinate();

        var track = model.mapData.Track;
        List<int> smoking = onlyCreateMiddle ? [track.PlaceAt(center)] : MapDistanceComputer.GetPlaces(track, center, direction, area);
        for (var i = 0; i < smoking.Count; i++)
        {
            var isLast = i == smoking.Count - 1;
            var cell = track.CellOf(smoking[i]);
            actions.Add(new CreateSmokeDA(cell.x, cell.y, triggerEvent, !isLast || forceAllToTriggerInMiddle));
        }

        var sparesOwnSide = isDirectDamage && !GameDefinitions.Instance.IS_TEAMKILL && !allowTeamKill;
        var caster = model.getPlayer(casterIndex);
        foreach (var player in model.players)
        {
            if (player.currentSlot == null) continue;
            if (sparesOwnSide && caster != null && player.info.belongRace == caster.info.belongRace) continue;
            if (!MapDistanceComputer.isViablePosition(model.mapData, center, direction, area, player.currentSlot.GetCoordinate())) continue;
            actions.Add(new ReceiveDamageDA(player.playerIndex, damageData));
            actions.Add(new ModifyELogTypeDA(player.playerIndex, ELogType.DamageByExplosion, 1));
        }

        if (casterIndex >= 0) actions.Add(new ModifyELogTypeDA(casterIndex, ELogType.Explosion, 1));
        return actions;
    }

    /// <summary>Sets off what a blast does to the NPCs in its area.</summary>
    public static List<DisplayActionBase> ExplodeNPC(BattleModel model, MapGridSlot slot, EDirection direction, DistanceStruct area)
    {
        var actions = new List<DisplayActionBase>();
        foreach (var reached in Occupied(model.mapData, slot.GetCoordinate(), direction, area))
            if (reached.slotNPC is { hasRemoved: false } npc) actions.AddRange(npc.OnNPCExplosion(reached, model) ?? []);
        return actions;
    }

    /// <summary>The slots in the area that hold an NPC.</summary>
    private static IEnumerable<MapGridSlot> Occupied(FullMapData map, MapSlotCoordinate center, EDirection direction, DistanceStruct area)
    {
        foreach (var place in MapDistanceComputer.GetPlaces(map.Track, center, direction, area))
            if (map.SlotToRead(place).slotNPC != null) yield return map.SlotAt(place);
    }

    /// <summary>The same, with the blasts of further bombs credited to whoever set off the first.</summary>
    public static List<DisplayActionBase> IgniteNPC(BattleModel model, MapGridSlot slot, DistanceStruct area, int casterIndex, bool isIgnited)
    {
        var actions = new List<DisplayActionBase>();
        foreach (var reached in Occupied(model.mapData, slot.GetCoordinate(), EDirection.Middle, area))
        {
            if (reached.slotNPC is not { hasRemoved: false } npc) continue;
            actions.AddRange(npc is BasicBombNPC bomb
                ? bomb.BombExplode(reached, model, casterIndex, isIgnited, forceAllToTriggerInMiddle: false)
                : npc.OnNPCExplosion(reached, model) ?? []);
        }
        return actions;
    }
}

namespace ZarnGame.Content;

/// <summary>Lays out every board and checks that players can walk round it.</summary>
internal static class MapCheck
{
    public static void Run(ContentSource source, List<ContentFault> faults)
    {
        var settings = Rows<ArenaSettingExcelEntity>(source).ToDictionary(setting => setting.id, setting => setting.mapFileName);
        // Follows arena to setting to map name. An unknown ID yields null, which equals no map's
        // name and so does no harm here.
        var standard = Rows<ArenaExcelEntity>(source).SelectMany(arena => arena.mapIds).Select(id => settings.GetValueOrDefault(id)).ToHashSet();
        var rewardMaps = Rows<GameModeExcelEntity>(source).Where(mode => mode.gameMode == EGameMode.AdRewardGame)
            .SelectMany(mode => mode.mapIds).Select(id => settings.GetValueOrDefault(id)).ToHashSet();
        var startNpcs = Rows<NPCExcelEntity>(source).Where(npc => npc.CanStartOnMap).Select(npc => npc.npcID).ToHashSet();
        foreach (var (name, map) in source.Maps)
        {
            // Must come before Mistakes, which reads the slots and their neighbours from the
            // laid-out board.
            map.init();
            foreach (var mistake in Mistakes(map, standard.Contains(name), rewardMaps.Contains(name)))
                faults.Add(new ContentFault($"maps/{name}.map", 0, mistake));
            foreach (var npc in map.originNPCs.Where(npc => !startNpcs.Contains(npc.npcName)))
                faults.Add(new ContentFault($"maps/{name}.map", 0, $"{npc.npcName} can't stand on a board from the start"));
        }
    }

    /// <param name="isStandard">Whether a ladder plays on it. Its cards expect one closed ring without side tracks.</param>
    private static IEnumerable<string> Mistakes(FullMapData map, bool isStandard, bool isRewardMap)
    {
        if (map.startPoints.Count < (isRewardMap ? 1 : 2)) yield return isRewardMap ? "it has no start" : "it has no start for two players";
        foreach (var start in map.startPoints)
        {
            if (map.getSlot(start.x, start.y) is not { } slot)
            {
                yield return $"the start on ({start.x},{start.y}) stands on no slot";
                continue;
            }

            // Null if no slot lies in the start's direction. Otherwise the neighbour must be the
            // next slot of the ring, either way round.
            var next = slot.neighborSlot.GetValueOrDefault(start.startDirection);
            if (slot.clockwiseSlot == null) yield return $"the start on {slot} lies off the ring";
            else if (next == null || (next != slot.clockwiseSlot && next != slot.counterClockwiseSlot))
                yield return $"the start on {slot} does not face along the ring";
        }
        foreach (var npc in map.originNPCs.Where(npc => map.getSlot(npc.x, npc.y) == null)) yield return $"{npc.npcName} stands on no slot";
        foreach (var slot in map.GetAllSlots())
        {
            if (slot.SlotEffect is MapSlotEffect_Wonder wonder && !map.originSundryData.ContainsKey(wonder.linkWonderId))
                yield return $"slot {slot} belongs to wonder {wonder.linkWonderId}, which is missing";
            if (slot.SlotEffect is MapSlotEffect_Portal portal && map.getSlot(portal.targetSlotX, portal.targetSlotY) == null)
                yield return $"the portal on {slot} leads to no slot";
            // A group that exists but is empty fails too, since nothing could be drawn from it.
            if (slot.slotEffect is MapSlotEffect_PreEffect drawn && map.effectByGroup.GetValueOrDefault(drawn.mainGroupName) is not { Count: > 0 })
                yield return $"slot {slot} is drawn from the group \"{drawn.mainGroupName}\", which is missing or empty";
        }
        foreach (var slot in map.GetAllSlots().Where(slot => isRewardMap && slot.SlotEffect is not MapSlotEffect_RewardMapBase))
            yield return $"slot {slot} shows no reward";

        // Other boards may have branches, so the ring rule ends here for them.
        if (!isStandard && !isRewardMap) yield break;
        // A closed ring gives every slot exactly two neighbours: a dead end has one and a fork
        // three, and both are reported.
        foreach (var slot in map.GetAllSlots().Where(slot => slot.neighborSlot.Count != 2 || slot.clockwiseSlot == null))
            yield return $"slot {slot} is not part of one closed ring";
    }

    /// <summary>
    /// A table that was not loaded counts as empty, so Run needs no check for it.
    /// </summary>
    private static IEnumerable<TRow> Rows<TRow>(ContentSource source) =>
        source.Tables.GetValueOrDefault(typeof(TRow).Name)?.Rows.Cast<TRow>() ?? [];
}

namespace ZarnGame;

/// <summary>Lays out every board and checks that players can walk round it.</summary>
internal static class MapCheck
{
    public static void Run(ContentSource source, List<ContentFault> faults)
    {
        var settings = Rows<ArenaSettingExcelEntity>(source).ToDictionary(setting => setting.id, setting => setting.mapFileName);
        var standard = Rows<ArenaExcelEntity>(source).SelectMany(arena => arena.mapIds).Select(id => settings.GetValueOrDefault(id)).ToHashSet();
        foreach (var (name, map) in source.Maps)
        {
            map.init();
            foreach (string mistake in Mistakes(map, standard.Contains(name)))
                faults.Add(new ContentFault($"maps/{name}.map", 0, mistake));
        }
    }

    /// <param name="isStandard">Whether a ladder plays on it. Its cards expect one closed ring without side tracks.</param>
    private static IEnumerable<string> Mistakes(FullMapData map, bool isStandard)
    {
        if (map.startPoints.Count < 2) yield return "it has no start for two players";
        foreach (var start in map.startPoints)
        {
            var slot = map.getSlot(start.x, start.y)!;
            var next = slot.neighborSlot.GetValueOrDefault(start.startDirection);
            if (slot.clockwiseSlot == null) yield return $"the start on {slot} lies off the ring";
            else if (next == null || (next != slot.clockwiseSlot && next != slot.counterClockwiseSlot))
                yield return $"the start on {slot} does not face along the ring";
        }
        foreach (var npc in map.originNPCs.Where(npc => map.getSlot(npc.x, npc.y) == null))
            yield return $"{npc.npcName} stands on no slot";
        if (!isStandard) yield break;
        foreach (var slot in map.GetAllSlots().Where(slot => slot.neighborSlot.Count != 2 || slot.clockwiseSlot == null))
            yield return $"slot {slot} is not part of one closed ring";
    }

    private static IEnumerable<TRow> Rows<TRow>(ContentSource source) =>
        source.Tables.GetValueOrDefault(typeof(TRow).Name)?.Rows.Cast<TRow>() ?? [];
}

namespace ZarnGame;

/// <summary>Sets off bombs with more damage than they were laid with.</summary>
internal static class StrongerBombs
{
    public static List<(MapGridSlot slot, BasicBombNPC npc)> In(List<MapGridSlot> area) =>
        [.. area.Where(static slot => slot.slotNPC is BasicBombNPC { hasRemoved: false }).Select(static slot => (slot, (BasicBombNPC)slot.slotNPC!))];

    /// <summary>Builds the blasts with modified damage records and leaves the bombs unchanged, so that everything can be undone.</summary>
    public static List<DisplayActionBase> SetOff(
        List<(MapGridSlot slot, BasicBombNPC npc)> bombs, Action<DamageData> strengthen, Func<MapGridSlot, BasicBombNPC, DisplayActionBase> blast)
    {
        List<DamageData> records = [.. bombs.Select(static bomb => bomb.npc.damageData)];
        foreach (var (_, npc) in bombs)
        {
            npc.damageData = npc.damageData.Clone();
            strengthen(npc.damageData);
        }
        // A blast may already have set off the next bomb.
        List<DisplayActionBase> blasts = [.. bombs.Where(static bomb => !bomb.npc.hasRemoved).Select(bomb => blast(bomb.slot, bomb.npc))];
        foreach (var ((_, npc), record) in bombs.Zip(records)) npc.damageData = record;
        return blasts;
    }
}

namespace ZarnGame;

/// <summary>Effects that are drawn anew for each battle, and the conversion of older maps to them.</summary>
public partial class FullMapData
{
    private const string GainCardGroup = "GainCard";

    /// <summary>
    /// Gives every slot with a pre-effect its real one. All participants draw with the same seed, and replays do so again later: the order and number of
    /// the draws must never change.
    /// </summary>
    /// <param name="generator">null uses the shared random source.</param>
    public void initPreSlot(SeededRandom? generator)
    {
        var placeholders = new List<MapSlotEffect_PreEffect>();
        foreach (var slot in SlotsInOrder)
        {
            if (slot.slotEffect is not MapSlotEffect_PreEffect shared) continue;
            // Maps of the same file share their effects, but not what is drawn for them.
            var own = (MapSlotEffect_PreEffect)shared.Clone();
            own.realEffect = new MapSlotEffect_None();
            slot.slotEffect = own;
            placeholders.Add(own);
        }
        foreach (var (group, effects) in effectByGroup)
        {
            var members = placeholders.Where(placeholder => placeholder.mainGroupName == group).ToList();
            // A slot without sub-group forms a group of its own.
            var subGroups = members.GroupBy(member => member.subGroupName == "" ? (object)member : member.subGroupName).ToList();
            var drawn = Draw(effects, subGroups.Count, generator);
            foreach (var (subGroup, effect) in subGroups.Zip(drawn))
                foreach (var member in subGroup) member.realEffect = effect.Clone();
        }
    }

    private IEnumerable<MapGridSlot> SlotsInOrder => originListData.Order(MapGridSlot.SlotOrder);

    private static List<MapSlotEffectBase> Draw(List<MapSlotEffectBase> effects, int count, SeededRandom? generator)
    {
        var drawn = new List<MapSlotEffectBase>();
        while (effects.Count > 0 && drawn.Count < count)
            drawn.AddRange(RandomGenerator.GetRandomNElementsFromList(effects, count - drawn.Count, true, generator));
        return drawn;
    }

    /// <summary>A new map with the same content. Both share the effects, which never change.</summary>
    public FullMapData DirectToGeneral() => new()
    {
        originListData = [.. originListData.Select((slot, index) => new MapGridSlot(slot.x, slot.y, slot.slotEffect, index))],
        startPoints = [.. startPoints],
        cameraData = cameraData,
        originSundryData = new(originSundryData),
        originNPCs = [.. originNPCs],
        xSize = xSize,
        ySize = ySize,
        effectByGroup = new(effectByGroup),
        KnownTrack = KnownTrack,
    };

    /// <summary>The same, but slots that give a fixed card now draw one of the cards that this map gives.</summary>
    public FullMapData AutoGeneral()
    {
        var map = DirectToGeneral();
        var gainCardSlots = map.SlotsInOrder.Where(slot => slot.slotEffect is MapSlotEffect_GainCardBase).ToList();
        if (gainCardSlots.Count == 0) return map;
        map.effectByGroup[GainCardGroup] = [.. gainCardSlots.Select(slot => slot.slotEffect!).DistinctBy(effect => effect.GetType())];
        foreach (var slot in gainCardSlots)
            slot.slotEffect = new MapSlotEffect_PreEffect { mainGroupName = GainCardGroup, subGroupName = slot.slotEffect!.GetType().Name };
        return map;
    }
}

namespace ZarnGame;

/// <summary>Counts by class name what acted in battles.</summary>
public sealed class BattleTally
{
    private readonly Dictionary<string, SortedDictionary<string, int>> m_kinds = new()
    {
        ["Cards"] = new(StringComparer.Ordinal),
        ["Skills"] = new(StringComparer.Ordinal),
        ["Buffs"] = new(StringComparer.Ordinal),
        ["NPCs"] = new(StringComparer.Ordinal),
        ["Slots"] = new(StringComparer.Ordinal),
    };

    internal void Count(DisplayActionBase action, BattleModel model)
    {
        switch (action)
        {
            case PlayCardDA play: Add("Cards", play.playCard.GetType()); break;
            case UseActiveSkillDA use: Add("Skills", use.playCard.GetType()); break;
            case AddBuffDA gain: Add("Buffs", gain.buff.GetType()); break;
            case CreateNPCAtPosDA creation: Add("NPCs", creation.originNPC.GetType()); break;
            case StayAtSlotDA stay when model.mapData.getSlot(stay.atSlot)?.SlotEffect is { } effect: Add("Slots", effect.GetType()); break;
        }
        if (action.mSubActions == null) return;
        foreach (var part in action.mSubActions) Count(part, model);
    }

    /// <summary>Passives exist from the start, so no action reports them.</summary>
    internal void CountPassives(BattleModel model)
    {
        foreach (var player in model.players)
            foreach (var buff in player.buffCarrier.buffDictionary.Values.OfType<CharacterPassiveBuffBase>()) Add("Buffs", buff.GetType());
    }

    private void Add(string kind, Type type) => Add(m_kinds[kind], type.Name, 1);

    private static void Add(SortedDictionary<string, int> counts, string name, int count) => counts[name] = counts.GetValueOrDefault(name) + count;

    public void Add(BattleTally other)
    {
        foreach (var (kind, counts) in other.m_kinds)
            foreach (var (name, count) in counts) Add(m_kinds[kind], name, count);
    }

    public bool Has(string name) => m_kinds.Values.Any(counts => counts.ContainsKey(name));

    public override string ToString() => string.Join('\n', m_kinds.Select(static kind =>
        $"{kind.Key}: {string.Join(", ", kind.Value.OrderByDescending(static entry => entry.Value).Select(static entry => $"{entry.Key} {entry.Value}"))}"));
}

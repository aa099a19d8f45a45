namespace ZarnGame;

/// <summary>What acted in battles, and how often.</summary>
public sealed class BattleTally
{
    public SortedDictionary<string, int> Cards { get; } = new(StringComparer.Ordinal);

    public SortedDictionary<string, int> Buffs { get; } = new(StringComparer.Ordinal);

    public SortedDictionary<string, int> NPCs { get; } = new(StringComparer.Ordinal);

    public SortedDictionary<string, int> SlotEffects { get; } = new(StringComparer.Ordinal);

    IEnumerable<SortedDictionary<string, int>> All => [Cards, Buffs, NPCs, SlotEffects];

    internal void Count(DisplayActionBase action, BattleModel model)
    {
        switch (action)
        {
            case PlayCardDA { playCard: { } card }: Add(Cards, card.GetType().Name); break;
            case UseActiveSkillDA: Add(Cards, model.getCurrentPlayer()!.activeSkillCard.GetType().Name); break;
            case AddBuffDA { buff: { } buff }: Add(Buffs, buff.GetType().Name); break;
            case CreateNPCAtPosDA creation: Add(NPCs, creation.originNPC.GetType().Name); break;
            case StayAtSlotDA stay when model.mapData.getSlot(stay.atSlot)?.SlotEffect is { } effect: Add(SlotEffects, effect.GetType().Name); break;
        }
        if (action.mSubActions == null) return;
        foreach (var part in action.mSubActions) Count(part, model);
    }

    static void Add(SortedDictionary<string, int> counts, string name, int count = 1) =>
        counts[name] = counts.GetValueOrDefault(name) + count;

    public void Add(BattleTally other)
    {
        foreach (var (mine, theirs) in All.Zip(other.All))
            foreach (var (name, count) in theirs) Add(mine, name, count);
    }
}

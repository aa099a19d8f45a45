/*
 * Tallies by kind and class the cards, skills, buffs, NPCs and slot effects that act in battles.
 * RandomBattle passes each action to Count just before executing it, and calls CountPassives once
 * after the end. SimulationBatch merges finished tallies under its own lock, as nothing here
 * guards the dictionary. SimulationGoal then asks Has by bare class name, whatever the kind.
 */
namespace ZarnGame;

/// <summary>Counts by class what acted in battles.</summary>
public sealed class BattleTally
{
    private static readonly string[] Kinds = ["Cards", "Skills", "Buffs", "NPCs", "Slots"];

    /// <summary>
    /// Only the starting capacity; the dictionary grows beyond it if more classes turn up.
    /// </summary>
    private const int ClassesOfABattle = 37;

    private readonly Dictionary<(string Kind, Type Type), int> m_counts = new(ClassesOfABattle);

    internal void Count(DisplayActionBase action, BattleModel model)
    {
        switch (action)
        {
            case PlayCardDA play: Add("Cards", play.playCard.GetType()); break;
            case UseActiveSkillDA use: Add("Skills", use.playCard.GetType()); break;
            case AddBuffDA gain: Add("Buffs", gain.buff.GetType()); break;
            case CreateNPCAtPosDA creation: Add("NPCs", creation.originNPC.GetType()); break;
            // Looks the effect up at counting time, so it is the one the slot holds before the
            // action runs. A slot without an effect counts nothing.
            case StayAtSlotDA stay when model.mapData.getSlot(stay.atSlot)?.SlotEffect is { } effect: Add("Slots", effect.GetType()); break;
        }
        if (action.mSubActions == null) return;
        // Nested actions count too, at any depth.
        foreach (var part in action.mSubActions) Count(part, model);
    }

    /// <summary>Passives exist from the start, so no action reports them.</summary>
    internal void CountPassives(BattleModel model)
    {
        foreach (var player in model.players)
            foreach (var buff in player.buffCarrier.buffDictionary.Values.OfType<CharacterPassiveBuffBase>()) Add("Buffs", buff.GetType());
    }

    private void Add(string kind, Type type, int count = 1) => m_counts[(kind, type)] = m_counts.GetValueOrDefault((kind, type)) + count;

    public void Add(BattleTally other)
    {
        foreach (var ((kind, type), count) in other.m_counts) Add(kind, type, count);
    }

    public bool Has(string name) => m_counts.Keys.Any(key => key.Type.Name == name);

    /// <summary>
    /// Prints a line for each entry of Kinds, even an empty one, so a kind that Add gets but Kinds
    /// lacks would be counted and not shown. Ties go by name, which keeps the text independent of
    /// the order of counting.
    /// </summary>
    public override string ToString() => string.Join('\n', Kinds.Select(kind => $"{kind}: {string.Join(", ", m_counts
        .Where(entry => entry.Key.Kind == kind)
        .OrderByDescending(static entry => entry.Value).ThenBy(static entry => entry.Key.Type.Name, StringComparer.Ordinal)
        .Select(static entry => $"{entry.Key.Type.Name} {entry.Value}"))}"));
}

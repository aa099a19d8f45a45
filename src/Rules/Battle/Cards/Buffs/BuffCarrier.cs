namespace ZarnGame;

/// <summary>
/// A player's buffs, keyed by a running id that is never reused, so iteration is oldest first. Adding and removing return display actions; the buffs
/// change when those are applied.
/// </summary>
public partial class BuffCarrier
{
    /// <summary>A new buff of these types, or a secret, drops the carried ones of its class.</summary>
    private static readonly HashSet<EBuffType> exclusiveBuffTypes =
    [
        EBuffType.SpiritCard, EBuffType.TimeBomb, EBuffType.CharacterPassiveSkillDerived, EBuffType.BlockFunds, EBuffType.FatigueBomb,
        EBuffType.TacticCenter, EBuffType.StunGun, EBuffType.CheatDeath, EBuffType.Car, EBuffType.Pipkin_Mafia_Booster,
    ];

    /// <summary>Removals and counts by utility never touch these.</summary>
    private static readonly HashSet<EBuffType> cantRemoveBuffType =
        [EBuffType.CharacterPassiveBuff, EBuffType.CharacterPassiveSkillDerived];

    /// <summary>The holder; set by <see cref="Init"/>.</summary>
    public PlayerBase ownerPlayer = null!;
    public SortedList<int, AbilityBuffBase> buffDictionary;
    private readonly BuffCounter counter;

    public BuffCarrier() : this([], new()) { }

    private BuffCarrier(SortedList<int, AbilityBuffBase> buffs, BuffCounter counter) => (buffDictionary, this.counter) = (buffs, counter);

    internal CarriedBuffs Buffs => new(buffDictionary);

    private static bool IsExclusive(AbilityBuffBase buff) => buff is SecretBuffBase || exclusiveBuffTypes.Contains(buff.BuffType);

    public void Init(PlayerBase player) => ownerPlayer = player;

    public int GetNextCounter() => counter.Count;

    /// <param name="owner">The copied player who holds the copies.</param>
    public BuffCarrier CopyForAI(PlayerBase owner)
    {
        var copy = new BuffCarrier(new(buffDictionary.Count), counter.Copy());
        copy.Init(owner);
        for (int i = 0; i < buffDictionary.Count; i++)
        {
            int id = buffDictionary.GetKeyAtIndex(i);
            var clone = buffDictionary.GetValueAtIndex(i).Clone();
            copy.buffDictionary.Add(id, clone);
            clone.Init(copy, id);
        }
        return copy;
    }
}

namespace ZarnGame;

/// <summary>Enumerates a carrier's buffs, oldest first, without allocating: the computer players do that millions of times in a battle.</summary>
internal struct CarriedBuffs(SortedList<int, AbilityBuffBase> buffs)
{
    private int m_index = -1;

    public readonly AbilityBuffBase Current => buffs.GetValueAtIndex(m_index);

    public readonly CarriedBuffs GetEnumerator() => this;

    public bool MoveNext() => ++m_index < buffs.Count;
}

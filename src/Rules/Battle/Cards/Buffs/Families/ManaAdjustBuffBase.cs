namespace ZarnGame;

/// <summary>Gives or takes mana at its holder's turn start, by the number of the round.</summary>
public abstract class ManaAdjustBuffBase : AbilityBuffBase
{
    protected Dictionary<int, int> manaAdjustTable = [];

    protected ManaAdjustBuffBase(Dictionary<int, int> table) => Init(table);

    protected ManaAdjustBuffBase(int fixedValue) : this(fixedValue, offset: 0) { }

    /// <param name="baseValue">The change in the first round.</param>
    /// <param name="offset">What each further round adds to it.</param>
    protected ManaAdjustBuffBase(int baseValue, int offset) : this(Enumerable.Range(1, GameDefinitions.Instance.GAME_MAX_ROUND)
        .ToDictionary(static round => round, round => baseValue + offset * (round - 1))) { }

    public virtual void Init(Dictionary<int, int> table)
    {
        manaAdjustTable = table;
        buffType = EBuffType.TurnStartModifyMana;
        mBuffSustainRule = EBuffSustainRule.Infinity;
        utilityType = EBuffUtilityType.Neutral;
    }

    public override List<DisplayActionBase>? OnTurnStart(BattleModel model)
    {
        var mana = manaAdjustTable.GetValueOrDefault(model.turnCount);
        if (mana == 0) return [];
        return [new ModifyManaDA(buffCarrier.ownerPlayer.playerIndex, mana, EModifyManaSourceType.TurnStart, false, false, true)];
    }
}

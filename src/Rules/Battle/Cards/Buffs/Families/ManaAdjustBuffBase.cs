namespace ZarnGame;

/// <summary>Gives or takes mana at its holder's turn start, by the number of the round.</summary>
public abstract class ManaAdjustBuffBase : AbilityBuffBase
{
    protected Dictionary<int, int> manaAdjustTable = [];

    protected ManaAdjustBuffBase(Dictionary<int, int> table) => Init(table);

    // Buffs made from numbers alone keep an empty table: they never pay.
    protected ManaAdjustBuffBase(int fixedValue) => Init(manaAdjustTable);

    protected ManaAdjustBuffBase(int baseValue, int offset) => Init(manaAdjustTable);

    public virtual void Init(Dictionary<int, int> table)
    {
        manaAdjustTable = table;
        buffType = EBuffType.TurnStartModifyMana;
        mBuffSustainRule = EBuffSustainRule.Infinity;
        utilityType = EBuffUtilityType.Neutral;
    }

    public override List<DisplayActionBase>? OnTurnStart(BattleModel model)
    {
        int mana = manaAdjustTable.GetValueOrDefault(model.turnCount);
        if (mana == 0) return [];
        return [new ModifyManaDA(buffCarrier.ownerPlayer.playerIndex, mana, EModifyManaSourceType.TurnStart, false, false, true)];
    }
}

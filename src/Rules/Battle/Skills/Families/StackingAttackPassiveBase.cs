namespace ZarnGame;

/// <summary>A passive that strengthens its holder step by step; its first number is the step, its second the most.</summary>
/// <typeparam name="TBonus">The buff that holds the sum.</typeparam>
public abstract class StackingAttackPassiveBase<TBonus>(CardLevelExcelEntity levelRow, bool isLimited = true) : CharacterPassiveBuffBase(levelRow)
    where TBonus : StackingAttackBuff, new()
{
    protected readonly int per_ATK_bonus = (int)levelRow.param1;
    protected readonly int max_ATK_bonus = isLimited ? (int)levelRow.param2 : int.MaxValue;

    /// <summary>Adds one step to the bonus. The first step is applied in full even if it exceeds the maximum.</summary>
    protected List<DisplayActionBase> RaiseAttack(BattleModel model)
    {
        var holder = buffCarrier.ownerPlayer;
        if (buffCarrier.buffDictionary.Values.OfType<TBonus>().FirstOrDefault() is not { } bonus)
        {
            bonus = new TBonus { buffName = buffName };
            bonus.StackBuffValue(per_ATK_bonus);
            return buffCarrier.AddBuff(bonus, model);
        }
        var increase = Math.Min(per_ATK_bonus, max_ATK_bonus - bonus.ATK_Value);
        return increase == 0 ? [] : [new ModifyBuffDA(holder.playerIndex, bonus.BuffId, [increase], bonus)];
    }
}

namespace ZarnGame;

/// <summary>More attack in every turn, without limit. It also counts the missile cards of the turn.</summary>
public class Harrowdel_Arab_Gentleman_PassiveBuff(CardLevelExcelEntity levelRow)
    : StackingAttackPassiveBase<Harrowdel_Arab_Gentleman_AttackBuff>(levelRow, isLimited: false)
{
    private static readonly int[] count_cardList = [2, 21, 2002, 2003, 2004, 2005];

    private int used_missile_count;

    public int GetUsedMissileCount() => used_missile_count;

    public override List<DisplayActionBase>? OnUseCard(PlayerBase player, UsingCardInput input, BattleModel model, bool isFromDeck)
    {
        if (PlayedCard(player, input, isFromDeck)?.cardBaseExcel is { } row && count_cardList.Contains(row.id)) used_missile_count++;
        return base.OnUseCard(player, input, model, isFromDeck);
    }

    /// <summary>The counts of cards go on until the turn ends.</summary>
    public override List<DisplayActionBase>? OnTurnStart(BattleModel model) => RaiseAttack(model);

    public override List<DisplayActionBase>? OnTurnEnd(BattleModel battleModel)
    {
        used_missile_count = 0;
        return base.OnTurnEnd(battleModel);
    }
}

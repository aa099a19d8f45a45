namespace ZarnGame;

/// <summary>An ice patch comes with every turn, and none for lost life.</summary>
public class Vyx_SnowGirl_PassiveBuffV2(CardLevelExcelEntity levelRow) : Vyx_SnowGirl_PassiveBuff(levelRow)
{
    public override List<DisplayActionBase>? OnTurnStart(BattleModel model) => [.. base.OnTurnStart(model)!, GiveOwnLevelOf(cardID_TrapIce)];

    public override List<DisplayActionBase>? OnTakeDamage(PlayerBase player, DamageData damage, BattleModel model) => null;
}

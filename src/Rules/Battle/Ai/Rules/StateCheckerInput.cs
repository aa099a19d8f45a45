namespace ZarnGame;

/// <summary>A question of a rule about the battle; what its parameters mean depends on the question.</summary>
public readonly record struct StateCheckerInput(PlayerBase player, BattleModel model, int intParam, string strParam1)
{
    public StateCheckerInput(PlayerBase player, BattleModel model, AI_RuleBaseStateExcelEntity row) : this(player, model, row.intParam, row.strParam1) { }
}

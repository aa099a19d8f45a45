namespace ZarnGame;

/// <summary>The arguments of a rule's condition; the meaning of the parameters depends on the condition.</summary>
public readonly record struct StateCheckerInput(PlayerBase player, BattleModel model, int intParam, string strParam1)
{
    public StateCheckerInput(PlayerBase player, BattleModel model, AI_RuleBaseStateExcelEntity row) : this(player, model, row.intParam, row.strParam1) { }
}

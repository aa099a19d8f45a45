namespace ZarnGame.Battle;

/// <summary>Typed access to the conclusion items of a finish event that may not have arrived.</summary>
public static class FinishBattleEventItems
{
    public static T? Item<T>(this FinishBattleEvent? finish) where T : BattleConclusionItemBase => finish?.container?.Find<T>();

    public static PlayerELOChange? EloChangeOf(this FinishBattleEvent? finish, string accountId) =>
        finish.Item<BattleConclusion_ELO>()?.eloTable.GetValueOrDefault(accountId);
}

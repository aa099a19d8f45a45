namespace ZarnGame;

using static EAIRuleBaseActLimitType;

/// <summary>How many rules may act in a turn.</summary>
public static class RuleBaseAI_ActLimitChecker
{
    /// <returns>The count of the first row that applies, 0 without one; below 0 there is no limit.</returns>
    public static int GetActLimit(PlayerBase player, BattleModel model, string actLimitId) =>
        AI_RuleBaseActLimitExcelManager.Instance.GetLimitListById(actLimitId).OrderBy(static row => row.priority)
            .FirstOrDefault(row => Check(row.limitType, new ActLimitInput(player, model, row.limitTypeIntParam)))?.actionCount ?? 0;

    public static bool Check(EAIRuleBaseActLimitType type, ActLimitInput input)
    {
        var (self, model, x) = input;
        var enemy = model.getEnemyPlayer(self.playerIndex).FirstOrDefault();
        return type switch
        {
            None => true,
            CurrentTurnLessThanX => model.turnCount < x,
            ManaMoreThanX => self.currentMana > x,
            EnemyHPMoreThanX => enemy?.GetLifePercentage() > x,
            SelfHPMoreThanX => self.GetLifePercentage() > x,
            SelfHPMoreThanEnemyHP => enemy?.currentLife < self.currentLife,
            _ => false,
        };
    }
}

namespace ZarnGame;

/// <summary>Whether a card's target fits the card.</summary>
public static class MapTargetCompter
{
    public static GameOPResultCode isViableTarget(BattleModel model, UsingCardInput input, EBattleTargetType targetType) =>
        throw new NotImplementedException();

    /// <summary>The same question about the target slot, before a player on it is chosen.</summary>
    public static EBattleTargetResult GetViableTargetResult(BattleModel model, UsingCardInput input, EBattleTargetType targetType) =>
        throw new NotImplementedException();

    public static bool hasViableTarget(BattleModel model, UsingCardInput input, EBattleTargetType targetType) =>
        GetViableTargetResult(model, input, targetType) == EBattleTargetResult.Success;
}

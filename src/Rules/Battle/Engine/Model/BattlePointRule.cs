namespace ZarnGame;

/// <summary>One rule of a scored battle: its row, and the function that counts a player's points.</summary>
public sealed record BattlePointRule(
    SingleBattle_PointExcelEntity row, Func<SingleBattle_PointExcelEntity, BattleModel, int, long> count);

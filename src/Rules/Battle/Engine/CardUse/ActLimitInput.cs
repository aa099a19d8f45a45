namespace ZarnGame;

/// <summary>The arguments of the checks that limit an AI's actions per turn.</summary>
public readonly record struct ActLimitInput(PlayerBase player, BattleModel model, int intParam);

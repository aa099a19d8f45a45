namespace ZarnGame;

/// <summary>What the checks that limit an AI's acts read.</summary>
public readonly record struct ActLimitInput(PlayerBase player, BattleModel model, int intParam);

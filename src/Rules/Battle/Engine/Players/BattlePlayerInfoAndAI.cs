/*
 * Pairs a battle entry with its AI data, so that GetAIPlayerInfo can return both.
 */
namespace ZarnGame;

public sealed record BattlePlayerInfoAndAI(BattlePlayerInfo battlePlayerInfo, AIPlayerData aIPlayerData);

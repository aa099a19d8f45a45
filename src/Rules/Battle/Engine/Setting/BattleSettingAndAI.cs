/*
 * Pairs a setting with the data of its computer player.
 */
namespace ZarnGame;

public sealed record BattleSettingAndAI(BattleSetting battleSetting, AIPlayerData aIPlayerData);

/*
 * Identifies the game modes. The number is the key of the mode's row in the game mode table, so
 * changing one detaches its row. No member is 0, so an unset field matches no named mode.
 */
namespace ZarnGame;

public enum EGameMode
{
    Normal = 1,
    Local = 2,
    PvAI = 3,
    PvP = 4,
    PvPFreindFight = 5,
    BattleCampaign = 6,
    PvAISpecialSingleMode = 7,
    GuildBossFight = 8,
    PvPFreindFairFight = 9,
    PvPFairFight = 10,
    BattleCampaignAsPVP = 11,
    UnionTerritoryFight = 12,
    KnockoutFairFight = 13,
    MultiPlayerTest = 21,
    MultiPlayerConnectTest = 22,
    MultiPlayer_FFA_AI = 31,
    MultiPlayer_FFA_Connect = 32,
    FirstTutorial = 41,
    AdRewardGame = 100,
}

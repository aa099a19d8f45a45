/*
 * Numbers the options that a conclusion item receives as a set in its constructor, with a block of
 * a hundred for each group.
 */
namespace ZarnGame;

/// <summary>Which parts of an item apply.</summary>
public enum EBattleConclusionParam
{
    /// <summary>
    /// The hundreds don't follow the numbers of EBattleConclusionType: chests are 7 there but start
    /// at 201 here. A new member needs a free number in its own block.
    /// </summary>
    UpdateCard_CardWeight = 101,
    UpdateCard_ExpertPoint = 102,

    Chest_NormalCycle = 201,
    Chest_SecondCycle_ByTimeItem = 202,
    Chest_ReachScore_BySingleFight = 203,

    Reward_NormalWinMoney = 301,
    Reward_WinMoneyMultiply_ByEvent = 302,
    Reward_AdditionResource_ByEvent = 303,
    Reward_AdditionResource_ByTimeItem = 304,
    Reward_AdditionalCharPiece_ByTimeItem = 305,
    Reward_ReachScore_BySingleFight = 306,
    Reward_FromCampaign = 307,
    Reward_SpecialResource = 308,
    Reward_FFATicket = 309,
    Reward_CheckArenaUpItem = 310,

    Update_UpdateArena = 401,
    Update_UpdateShop = 402,

    ELO_Normal = 501,
    ELO_Fair = 502,
    ELO_Multi_FFA = 503,

    UnionBattle_ShopActivity = 601,

    Mission_InBattle = 701,
    Mission_AttendAndWin_AnyPVP = 702,
    Mission_AttendAndWin_GameMode = 703,
    Mission_AttendAndWin_CardChar = 704,
    Mission_AttendAndWin_AnyFriend = 705,
    Mission_Achieve_InBattle = 706,
}

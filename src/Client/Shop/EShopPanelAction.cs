/*
 * Numbers the jumps that can be queued for the shop; explicit values, with 13 unused, keep members
 * from shifting.
 */
namespace ZarnGame.Client;

/// <summary>Where the shop goes when it opens.</summary>
public enum EShopPanelAction
{
    DoNothing = 0,
    GoToTop = 1,
    GoToGold = 2,
    GoToDiamond = 3,
    GoToEmoji = 4,
    GoToSoul = 5,
    GoToTopOfDaily = 6,
    GoToSubscribe = 7,
    GoToConsumable = 8,
    GoToGacha = 9,
    RefreshUI = 10,
    GoToGachaTicket = 11,
    GoToMultiplayerGacha = 12,
    GoToSelfReceiveReward = 14,
}

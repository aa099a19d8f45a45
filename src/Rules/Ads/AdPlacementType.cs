namespace ZarnGame;

/// <summary>The features that a rewarded ad can pay for. A member's name is the id of its row in <see cref="AdTokenExcelEntity"/>.</summary>
public enum AdPlacementType
{
    None = 0,
    sixHour = 1,
    fiveTimes = 2,
    Test = 3,
    fairFirendBattle = 4,
    refreshDailyShop = 5,
    adWatch = 6,
    reduceChest = 7,
    reserveChest = 8,
    buySingleBattleTime = 9,
    buyUnionShoppingTicket = 10,
    resetPVPFair = 11,
    increasePVEStoryPermission = 12,
}

/// <summary>
/// Checks that AdditionalRewardExcelEntity scales an event reward and its cap with the arena, and
/// that the record keeps the running total.
/// </summary>
public class EventRewardTests
{
    /// <summary>
    /// The numbers fit an arena level of 3: a win gives 10 + 5 * 3 = 25, a loss 1 + 1 * 3 = 4, and
    /// the cap is 70 + 10 * 3 = 100. With 90 granted only 10 remain; with 120 there is no reward.
    /// </summary>
    [Theory]
    [InlineData(true, true, 0, 25)]
    [InlineData(true, false, 0, 4)]
    [InlineData(true, true, 90, 10)]
    [InlineData(true, true, 120, null)]
    [InlineData(false, true, 120, 25)]
    public void TheRewardGrowsWithTheArenaUpToItsCap(bool hasLimit, bool isWin, int granted, int? amount)
    {
        var row = new AdditionalRewardExcelEntity
        {
            loserRewardType = RewardType.soul, hasLimit = hasLimit, constantOfWinCount = 10, arenaCoefOfWinCount = 5, constantOfLoseCount = 1,
            arenaCoefOfLoseCount = 1, constantOfLimit = 70, arenaCoefOfLimit = 10,
        };
        var record = new BattleEventRewardRecordDBEntity { intParam = granted };
        var reward = row.GetFinalRewards(playerELO: 250, record, isWin);
        Assert.Equal((amount, granted + (amount ?? 0)), (reward?.quantity, record.intParam));
        if (reward != null) Assert.Equal(isWin ? FinalRewardType.Money : FinalRewardType.Soul, reward.rewardType);
    }
}

/*
 * Compares the prizes of the event boards with each other by turning every reward into its worth
 * in diamonds. PrizesOf adds up the rewards of each range of places on a board, and WorthOf looks
 * up the worth of one unit in the price table.
 */
using static Morvia.Game.Entity.GiftItemPriceType;

namespace ZarnGame;

/// <summary>What the events pay for a place, valued in diamonds and side by side.</summary>
public sealed class EventPrizeTests
{
    private const string Cup = "KnockoutV1";

    [Theory]
    [InlineData(Cup)]
    [InlineData("SingleBattleV1")]
    [InlineData("PvPFairRewardV1")]
    [InlineData("PvPFairHeroRewardV1")]
    public void ABetterPlaceNeverPaysLessAndTheLastOnePaysLessThanWinningTheCup(string board)
    {
        using var server = new TestServer();
        var (prizes, champion) = server.Run(() => (PrizesOf(board), PrizesOf(Cup)[0]));
        // Sorting may not change the list, so equal prizes are fine, but a lower place can't pay
        // more.
        Assert.Equal(prizes.OrderDescending(), prizes);
        // The last prize may reach three quarters of the cup's first one at most.
        Assert.InRange(prizes[^1], 0, champion * 0.75);
    }

    private static List<double> PrizesOf(string board) => [.. LeaderboardRangeExcelManager.Instance.GetExcelList(board)!.Values
        .Select(static range => range.GetRewardExcel().Sum(static reward => reward.rewardQuantity * (double)(reward.rewardType switch
        {
            RewardType.money => WorthOf(Money),
            RewardType.diamond => WorthOf(Diamond),
            RewardType.chest => WorthOf(Chest, reward.chestType),
            _ => throw new InvalidOperationException($"{reward.rewardId} has no value here"),
        })))];

    private static float WorthOf(GiftItemPriceType type, string name = "") => GiftItemPriceExcelManager.Instance.GetDiamondPerUnit(type, name);
}

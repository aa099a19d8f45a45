/*
 * Checks the times, commission and number range of each lottery, so that a player can't buy every
 * possible set of numbers.
 */
namespace ZarnGame.Content;

internal sealed class LotteryReferences : IContentReferences
{
    public void Check(ReferenceChecker check) => check.Each<LotteryActivityExcelEntity>(row =>
    {
        // Opening and preparing are added up, so one of them may be zero.
        check.Require(row.openTime + row.prepareTime > TimeSpan.Zero && row.closeTime > TimeSpan.Zero, "buying and the draw take some time");
        check.Require(row.CommissionRate is >= 0 and <= 100, "the commission is a percentage");
        // A round that runs over midnight sells two days' tickets.
        check.Require(
            row.NumberArea is [int lowest, int highest] && row.DrawNumberCount > 0 && Sets(highest - lowest + 1, row.DrawNumberCount) > 2 * row.DailyBuyCount,
            "the range needs two ends, and more sets of numbers than a player can buy");
    });

    /// <summary>
    /// Counts the ways to pick numbers regardless of order, one factor at a time: 2 of 5 gives 5 /
    /// 1 = 5, then 5 * 4 / 2 = 10. Picking more than there are reaches a factor of 0. A double
    /// holds counts too large for an int.
    /// </summary>
    private static double Sets(int numbers, int picked) => Enumerable.Range(0, picked).Aggregate(1.0, (sets, i) => sets * (numbers - i) / (i + 1));
}

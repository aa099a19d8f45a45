/*
 * Checks small union rules: which log rows become entries and how their title is read, when a news
 * ticker shows its countdowns, and what waiting time costs in diamonds.
 */
namespace ZarnGame;

public sealed class UnionRuleTests
{
    [Theory]
    [InlineData(ChatLogType.FriendlyBattle)]
    [InlineData(ChatLogType.InviteUnion)]
    [InlineData((ChatLogType)10)]
    public void SomeKindsOfRowHaveNoEntry(ChatLogType kind) => Assert.Null(UnionLogConverter.GetLogData(new() { LogType = kind }));

    /// <summary>
    /// Text that is neither a known name nor a number gives the title 0 instead of an exception.
    /// </summary>
    [Theory]
    [InlineData("Elder", UnionTitle.Elder)]
    [InlineData("3", UnionTitle.Elder)]
    [InlineData("King", (UnionTitle)0)]
    [InlineData("", (UnionTitle)0)]
    public void ANoticeReadsItsTitleByNameOrNumber(string text, UnionTitle title) =>
        Assert.Equal(title, Assert.IsType<UnionSystemLogData>(UnionLogConverter.GetLogData(new UnionLogDBEntity { param3 = text })).Title);

    [Fact]
    public void ATickerCountsDownToEachRunOfItsActivity()
    {
        var activity = UnionActivityExcelManager.Instance.GetList()[0];
        var start = activity.startDate + 2 * activity.loopingTime;
        var ticker = new UnionNewsTickerExcelEntity { unionActivityID = activity.id, countDownNotify = [600, 60], notifyDuration = [30], contentEN = "{0}" };

        // Run 2 starts two looping times after the first date. The second countdown has no
        // duration in the list, so it lasts 10 seconds, from -60 to -50.
        Assert.Equal([(-600, -570, "10"), (-60, -50, "1")], ticker.GenerateAnnouncement(2)
            .Select(notice => ((int)(notice.startTime - start).TotalSeconds, (int)(notice.endTime - start).TotalSeconds, notice.contentEn)));
    }

    /// <summary>
    /// The price is the seconds divided by 360, rounded up, so 361 costs 2; a negative wait costs
    /// 0.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(360, 1)]
    [InlineData(361, 2)]
    [InlineData(8 * 3600, 80)]
    [InlineData(-3600, 0)]
    public void EveryBegunSixMinutesOfWaitingCostADiamond(int seconds, int diamonds) =>
        Assert.Equal(diamonds, WaitingTime.PriceOf(TimeSpan.FromSeconds(seconds)));
}

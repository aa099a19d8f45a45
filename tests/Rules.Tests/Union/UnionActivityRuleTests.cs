/*
 * Checks the rules of union events on rows and records built in memory: item scoring, the phases
 * of an activity, stage positions and the boards of a territory war. The scoring and phase tests
 * first put their rows into the tables through Tables.Use, since the objects under test are given
 * little more than an id and must look up the rest. The other tests hand over what they need
 * directly.
 */
namespace ZarnGame;

public sealed class UnionActivityRuleTests
{
    /// <summary>
    /// The scarcest component limits the finished items. For 35, 13 and 20 with 10, 6 and 4 needed,
    /// that is min(3, 2, 5) = 2 items, leaving 15, 1 and 12; the score is 2 * 60 + 15 * 1 + 1 * 2 +
    /// 12 * 3 = 173.
    /// </summary>
    [Theory]
    [InlineData(9, 6, 4, 0, 9, 6, 4, 33)]
    [InlineData(10, 6, 4, 1, 0, 0, 0, 60)]
    [InlineData(35, 13, 20, 2, 15, 1, 12, 173)]
    public void AUnionScoresItsFinishedItemsAndWhatIsLeftOver(int first, int second, int third, int items, int left1, int left2, int left3, long score)
    {
        Tables.Use(new ShoppingActTargetExcelEntity { id = "Bouquet", score = 60 });
        Tables.Use([.. new[] { 10, 6, 4 }.Select(static (needed, i) =>
            new ShoppingActComponentExcelEntity { targetId = "Bouquet", index = i + 1, score = i + 1, neededQuantity = needed })]);
        var union = new UnionShoppingActivityRecordDBEntity(1, 1, "Bouquet");
        // Two deliveries of different components must add up, not replace each other.
        union.AbsorbData(new() { firstItemQuantity = first });
        union.AbsorbData(new() { secondItemQuantity = second, thirdItemQuantity = third });

        var row = new ShoppingActUnionLeaderboardItem(union, "", new(), rank: 1);
        Assert.Equal((items, score), (row.targetItemQuantity, row.score));
        Assert.Equal((left1, left2, left3), (row.firstItemQuantity, row.secondItemQuantity, row.thirdItemQuantity));
    }

    /// <summary>
    /// The phases end 64, 65 and 89 hours after the start, and each still holds at its last hour.
    /// IsActivityOpen is already false at 64, though the state is still OpeningTime.
    /// </summary>
    [Theory]
    [InlineData(-1, ESingleBattleState.BeforeStartTime, false)]
    [InlineData(0, ESingleBattleState.OpeningTime, true)]
    [InlineData(64, ESingleBattleState.OpeningTime, false)]
    [InlineData(65, ESingleBattleState.ClosingTime, false)]
    [InlineData(89, ESingleBattleState.RewardTime, false)]
    [InlineData(90, ESingleBattleState.AfterFinishTime, false)]
    public void EachPhaseOwnsItsEndButBattlesStopBeforeIt(int hours, ESingleBattleState state, bool isOpen)
    {
        var row = new UnionActivityExcelEntity
        {
            id = "War", startDate = new(2026, 1, 1), endDate = new(2026, 1, 4, 18, 0, 0),
            openTime = TimeSpan.FromHours(64), closeTime = TimeSpan.FromHours(1), rewardTime = TimeSpan.FromHours(24),
        };
        Tables.Use(row);
        var run = new UnionActivityDBEntity { unionActivityId = row.id, startTime = row.startDate, finishTime = row.endDate };

        Assert.Equal((state, isOpen), (run.GetState(row.startDate.AddHours(hours)), run.IsActivityOpen(row.startDate.AddHours(hours))));
    }

    /// <summary>
    /// Entries with fewer than two numbers are dropped, whereas a third number, as in 3,4,5, is
    /// ignored.
    /// </summary>
    [Fact]
    public void PositionsThatAreNotTwoNumbersAreSkipped() =>
        Assert.Equal([(1.5f, -2f), (3f, 4f)], new TerritoryFightMainExcelEntity { stagePosList = ["1.5,-2", "7", "a,1", "3,4,5"] }.StagePosition);

    [Fact]
    public void TiedUnionsShareARankAndThoseBelowTheBoardGetNoRankReward()
    {
        var war = new UnionActivity_TerritoryEventData(1, new(), [new(1, "Bakery") { Key = 7, minRewardPoint = 50 }]);
        long[] scores = [900, 800, 800, 700, 600, 500, 400, 300, 200, 100, 60, 40];
        foreach (var (union, score) in scores.Index()) war.UpdateUnionRecord(union, new(union, 7, score));

        // Ranks skip after a tie: 1, 2, 2, 4. Union 10 has 60 points but comes eleventh, so it
        // gets -2, and the unknown union 99 gets 0.
        Assert.Equal([1, 2, 2, 4, 10, -2, 0], new[] { 0, 1, 2, 3, 9, 10, 99 }.Select(union => war.GetUnionStageRank(7, union)));
        Assert.Equal((true, false), (war.HasUnionRankInRange(7, 9), war.HasUnionRankInRange(7, 10)));
        Assert.Equal((true, false), (war.HasUnionReachMinRewardPoint(7, 10), war.HasUnionReachMinRewardPoint(7, 11)));
    }

    [Fact]
    public void AMemberStaysOnceOnTheBoardAsTheirPointsAddUp()
    {
        var war = new UnionActivity_TerritoryEventData();
        foreach (var (player, battle, score) in new[] { ("ann", 1, 10), ("bob", 1, 30), ("ann", 2, 15), ("ann", 3, 20) })
            war.AddPlayerRecord(player, new TerritoryMemberRecordDBEntity { PlayerKey = player, UnionKey = 4, brRecKey = battle, score = score });

        // The three battles of ann make one entry of 10 + 15 + 20 = 45.
        Assert.Equal([("ann", 45L), ("bob", 30L)], war.unionMemberLeaderBoard[4].GetContentStartFrom(0, 10).Select(static item => (item.key, item.score)));
        // The opponent's score in battle 1 is found by passing one's own, so 10 gives 30 and 30
        // gives 10.
        Assert.Equal((30, 10), (war.GetOtherPlayerScoreByRecordKey(1, 10), war.GetOtherPlayerScoreByRecordKey(1, 30)));
    }
}

/*
 * Covers the tournament: the tree of fights, whether a player is still in, the schedule of a
 * season and the numbering of repeated seasons. Fights are addressed by tier and game, where tier
 * 1 is the widest. The client data is filled step by step and also by merging a second set into
 * it, as an update would be.
 */
namespace ZarnGame;

public class KnockoutTests
{
    private static readonly DateTime Start = new(2026, 1, 1);

    [Fact]
    public void WinnersMeetInTheTierAbove()
    {
        var data = new KnockoutForClientData();
        // Tiers 1 to 3 have 4, 2 and 1 games, with keys 10 to 13, 20 to 21 and 30.
        for (var tier = 1; tier <= 3; tier++)
            for (var game = 0; game < 8 >> tier; game++) data.AddOrUpdateFight(new KnockoutFightDBEntity(1, tier, game) { key = 10 * tier + game });

        Assert.Equal(30, data.getMaxFight()!.key);
        // The children of game g are games 2g and 2g + 1 one tier below, and its parent is g / 2
        // one tier above: game 1 of tier 2 has games 2 and 3 below it and game 0 above.
        Assert.Equal((12, 13, 30), (data.GetLeftChildFight(2, 1)!.key, data.GetRightChildFight(2, 1)!.key, data.GetParentFight(2, 1)!.key));
        Assert.Null(data.GetLeftChildFight(1, 0));
        Assert.Empty(data.getAllFightInOneTier(4));
        // Key 12 is game 2 of tier 1. The details arrive in reverse, so the first one is found by
        // sequence and not by order of arrival.
        data.AddOrUpdateFightDetail(new KnockoutFightDetailDBEntity { fightKey = 12, sequence = 2 });
        data.AddOrUpdateFightDetail(new KnockoutFightDetailDBEntity { fightKey = 12, sequence = 1 });
        Assert.Equal(1, data.GetFirstFightDetail_OfAFight(1, 2)!.sequence);
    }

    [Fact]
    public void APlayerIsStillInUntilTheyHaveARank()
    {
        var season = new KnockoutSeasonDBEntity { key = 5 };
        var data = new KnockoutForClientData { playerSignUpData = new KnockoutSignDBEntity { playerKey = "me" } };
        data.participateTable[0] = new KnockoutParticipateDBEntity(season);
        data.participateTable[1] = new KnockoutParticipateDBEntity(season, "me");
        // A place in the table is not enough without a sign-up.
        Assert.False(data.CheckIsStillFight());
        data.playerSignUpData.isSignUp = true;
        Assert.True(data.CheckIsStillFight());

        // The update carries no sign-up data, and the merge must keep the existing one, as the
        // last assertion shows.
        data.AbosrbNewData(new KnockoutForClientData { participateTable = new() { [1] = new() { playerKey = "me", finalRank = 4 } } });
        // The merge brings a new object for the participant, so the link from player key to
        // participant is rebuilt before it is used again.
        data.RefreshPlayerKeyToParticipateData(force: true);
        Assert.False(data.CheckIsStillFight());
        Assert.Equal("me", data.playerSignUpData.playerKey);
    }

    [Fact]
    public void PhasesFollowEachOther()
    {
        var season = new KnockoutSeasonDBEntity(
            new KnockoutSeasonExcelEntity { id = "cup", StartTime = Start, EndTime = Start.AddDays(2), LoopingTime = TimeSpan.FromDays(7) }, sequence: 2);
        // Sequence 2 starts two loops of 7 days after the first season.
        Assert.Equal(Start.AddDays(14), season.startTime);
        var data = new KnockoutDataBase { seasonData = season };
        data.timeRuleList[1] = new KnockoutTimeDBEntity(season, new() { sequence = 1, StartTime = TimeSpan.Zero, EndTime = TimeSpan.FromHours(1) });
        data.timeRuleList[2] = new KnockoutTimeDBEntity(season, new() { sequence = 2, FunctionRule = EKnockoutFunction.Fight, FunctionIndex = 1,
            StartTime = TimeSpan.FromHours(2.0001), EndTime = TimeSpan.FromHours(3) });
        // 2.0001 hours are 7200.36 seconds, and the fraction of a second is dropped.
        Assert.Equal(0, data.timeRuleList[2].startTime.Millisecond);
        // The end of a rule still belongs to it. Half an hour later lies in the gap, where the
        // next rule is returned, and after the last one there is none.
        Assert.Equal(1, data.GetCurOrNextTimeRule(season.startTime.AddHours(1))!.sequence);
        Assert.Equal(2, data.GetCurOrNextTimeRule(season.startTime.AddHours(1.5))!.sequence);
        Assert.Null(data.GetCurOrNextTimeRule(season.startTime.AddHours(4)));
        Assert.Equal(2, data.GetTimeRule(EKnockoutFunction.Fight, 1)!.sequence);
    }

    [Theory]
    [InlineData(true, 0, 0)]
    [InlineData(true, 7, 1)]
    [InlineData(true, 10, -1)]
    [InlineData(true, -1, -1)]
    [InlineData(false, 2, 0)]
    [InlineData(false, 7, -1)]
    public void SeasonsAreNumbered(bool isLooping, int day, int expected)
    {
        // Each season lasts 2 days, its end included, as day 2 shows. Day 7 starts season 1 when
        // looping, while day 10 is three days into it and matches none, which gives -1.
        var row = new KnockoutSeasonExcelEntity { StartTime = Start, EndTime = Start.AddDays(2), isLooping = isLooping, LoopingTime = TimeSpan.FromDays(7) };
        Assert.Equal(expected, row.CheckMatchedAndGetSequence(Start.AddDays(day)));
    }
}

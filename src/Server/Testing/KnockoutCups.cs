namespace ZarnGame.Server;

/// <summary>The shipped tables, but with a knockout cup that begins every three hours.</summary>
public static class KnockoutCups
{
    public static TableSet Tables { get; } = GameContent.Tables.With(new KnockoutSeasonExcelEntity
    {
        id = "Cup", RuleId = "Open8", LeaderboardID = "KnockoutV1", randomMapIDList = [1],
        StartTime = new(2020, 1, 1), EndTime = new(2020, 1, 1, 2, 55, 0), isLooping = true, LoopingTime = TimeSpan.FromHours(3),
    });
}

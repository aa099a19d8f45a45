/// <summary>
/// Checks rating changes for duels, free-for-all games and teams. Rate keys the players by their
/// position and lets FillPVPELO write the results into the same table; Changes then reads them in
/// that order.
/// </summary>
public class RatingTests
{
    private static Dictionary<string, PlayerELOChange> Rate(EArenaType ladder, params (int Elo, int Rank, int Race)[] players)
    {
        var table = players.Index().ToDictionary(
            static player => $"{player.Index}",
            static player => new PlayerELOChange { originElo = player.Item.Elo, rank = player.Item.Rank, race = player.Item.Race });
        PlayerELOChangeComputer.FillPVPELO(table, ladder);
        return table;
    }

    private static int[] Changes(Dictionary<string, PlayerELOChange> table) => [.. table.Values.Select(static entry => entry.eloChange)];

    /// <summary>
    /// An even duel is worth 60 before the arena's factor: 60 × 0.5 = 30 for a win and 60 × 0.25 =
    /// 15 for a loss. The result is held between 0 and maxELO, so 990 gains 9 and 5 loses 5.
    /// </summary>
    [Theory]
    [InlineData(500, true, 30)]
    [InlineData(500, false, -15)]
    [InlineData(990, true, 9)]
    [InlineData(5, false, -5)]
    public void ADuelUsesTheArenasFactorsAndStaysOnTheLadder(int elo, bool wins, int change)
    {
        Tables.Use(new ArenaExcelEntity { arenaLv = 1, maxELO = 999, winPlusRatio = 0.5f, loseMinusRatio = 0.25f });
        var result = PlayerELOChangeComputer.FightWithSameElo(elo, elo, wins);
        Assert.Equal((change, elo + change), (result.eloChange, result.afterElo));
    }

    [Fact]
    public void PlacesAndTeamsAreScoredBySides()
    {
        Tables.Use(new ArenaExcelEntity { arenaLv = 1, maxELO = 999 });
        Assert.Equal([20, 7, -7, -20], Changes(Rate(EArenaType.FFA, (5000, 1, 0), (5000, 2, 1), (5000, 3, 2), (5000, 4, 3))));
        // The figures fit a player measured against the other side's average: 500 meets (300 +
        // 700) / 2 = 500 and gains 20, while 100 meets the same 500 and gains 36.
        var teams = Rate(EArenaType.Standard, (500, 1, 0), (300, 2, 1), (100, 1, 0), (700, 2, 1));
        Assert.Equal([20, -20, 36, -36], Changes(teams));
        Assert.Equal(2, teams["0"].playerCount);
        // With one side there is no opponent, so nothing changes.
        Assert.Equal([0, 0], Changes(Rate(EArenaType.Standard, (100, 1, 0), (200, 1, 0))));
        Assert.Equal([50, 0], Changes(Rate(EArenaType.FixElo, (100, 1, 0), (200, 2, 1))));
    }
}

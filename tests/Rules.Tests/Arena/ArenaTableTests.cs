/// <summary>
/// Builds small arena tables in memory and checks how ratings, levels and wonders are looked up in
/// them, separately for each arena type.
/// </summary>
public class ArenaTableTests
{
    private static ArenaExcelManager Ladder(params ArenaExcelEntity[] rows) =>
        new ArenaExcelManager().With<ArenaExcelManager, ArenaExcelEntity, int>(rows);

    /// <summary>
    /// The id combines type and level, so level 1 of two ladders doesn't collide.
    /// </summary>
    private static ArenaExcelEntity Level(int level, int minELO, int maxELO, List<int>? wonders = null, EArenaType type = EArenaType.Standard) =>
        new() { id = (int)type * 100 + level, arenaType = type, arenaLv = level, minELO = minELO, maxELO = maxELO, allowWonderType = wonders ?? [] };

    /// <summary>
    /// Level 0 stands for no row: 205 lies in the gap between 199 and 210, and -1 is below the
    /// ladder. A rating above the top, such as 5000, still belongs to the highest level.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(99, 1)]
    [InlineData(100, 2)]
    [InlineData(205, 0)]
    [InlineData(300, 3)]
    [InlineData(5000, 3)]
    [InlineData(-1, 0)]
    public void ARatingBelongsToTheLevelThatHoldsIt(int elo, int level)
    {
        // The rows are out of order, and the FFA row would hold nearly any rating if the type were
        // ignored.
        var ladder = Ladder(
            Level(3, 210, 300), Level(1, 0, 99), Level(2, 100, 199), Level(1, 0, 9999, type: EArenaType.FFA));

        Assert.Equal(level, ladder.GetDataByELO(elo, EArenaType.Standard)?.arenaLv ?? 0);
    }

    [Fact]
    public void AnUnknownLevelGivesTheLowestAndAnUnknownLadderNone()
    {
        var ladder = Ladder(Level(2, 0, 99), Level(3, 100, 199));

        Assert.Equal(2, ladder.GetDataByLv(7, EArenaType.Standard)!.arenaLv);
        Assert.Null(ladder.GetDataByLv(2, EArenaType.FixElo));
        Assert.Equal(0, ladder.GetMaxLv(EArenaType.FixElo));
        Assert.Throws<NotImplementedException>(() => ladder.GetDataByID(2));
    }

    [Fact]
    public void WondersUnlockWhereTheyStayAllowed()
    {
        // A wonder unlocks at the lowest level from which on no level lacks it. Wonder 2 is in
        // levels 1 and 3 but not in 2, so it unlocks at 3.
        var ladder = Ladder(Level(1, 0, 9, [0, 2]), Level(2, 10, 19, [0, 1]), Level(3, 20, 29, [0, 1, 2]));

        Assert.Equal(1, ladder.GetWonderUnlockLevel(EWonderType.TacticCenter, EArenaType.Standard));
        Assert.Equal(2, ladder.GetWonderUnlockLevel(EWonderType.MissileBase, EArenaType.Standard));
        // Allowed before, but not all the way up.
        Assert.Equal(3, ladder.GetWonderUnlockLevel(EWonderType.FinancialCenter, EArenaType.Standard));
        Assert.Equal(3, ladder.GetWonderUnlockLevel(EWonderType.ResearchCenter, EArenaType.Standard));
        Assert.Equal([EWonderType.MissileBase], ladder.GetUnlockWonders(2, EArenaType.Standard));
        // This isn't the inverse of the unlock level: `FinancialCenter` has unlock level 3, yet
        // level 3 lists nothing new.
        Assert.Empty(ladder.GetUnlockWonders(3, EArenaType.Standard));
    }
}

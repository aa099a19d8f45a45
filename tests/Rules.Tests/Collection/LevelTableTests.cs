/// <summary>
/// Checks lookups in the level tables for cards, upgrade steps and player experience. Each test
/// fills a manager of its own through With, using rows that are out of order, doubled or missing,
/// and then queries it directly. The expected numbers therefore fix what happens at gaps and
/// duplicates.
/// </summary>
public class LevelTableTests
{
    [Fact]
    public void CardLevelsFallBackToTheLowest()
    {
        CardLevelExcelEntity Level(int level, int cost) => new() { cardID = 7, cardLevel = level, manaCost = cost };
        // Level 2 comes twice and the first row counts. Level 3 is missing: the exact lookup gives
        // null, the lenient one falls back to level 1.
        var table = new CardLevelExcelManager().With<CardLevelExcelManager, CardLevelExcelEntity, string>(
            Level(5, 50), Level(2, 20), Level(2, 99), Level(1, 10));

        Assert.Equal(20, table.GetDataBy_CardID_Level(7, 2)!.manaCost);
        Assert.Null(table.GetDataBy_CardID_Level(7, 3));
        Assert.Equal(10, table.GetDataBy_CardID_WithLvOrLeastLv(7, 3)!.manaCost);
        Assert.Equal(50, table.GetDataBy_CardID_WithMaxLevel(7)!.manaCost);
        Assert.Null(table.GetDataBy_CardID_WithLeastLevel(8));
    }

    [Fact]
    public void StepsAddUpOverMissingLevels()
    {
        var id = 0;
        CardLevelUpExcelEntity Step(int level, int pieces, int account) =>
            new() { id = ++id, rarityType = CardRarityType.rare, lv = level, requireCardPiece = pieces, acquireAccountLevel = account };
        // Here the later of the two rows for level 5 counts. From 3 to 7 the sum is 2 + 10 + 50 =
        // 62: the starting level is left out and the missing level 6 adds nothing.
        var table = new CardLevelUpExcelManager().With<CardLevelUpExcelManager, CardLevelUpExcelEntity, int>(
            Step(3, 0, 1), Step(4, 2, 2), Step(5, 4, 3), Step(7, 50, 9), Step(5, 10, 4));

        Assert.Equal(62, table.GetCumulatedPieceOffset(CardRarityType.rare, 3, 7));
        Assert.Equal(0, table.GetCumulatedPieceOffset(CardRarityType.rare, 4, 4));
        Assert.Equal(12, table.GetCumulatedPieceFromMinToDesireLevel(CardRarityType.rare, 5));
        Assert.Equal(3, table.GetNextLevelDataByRarityLv(CardRarityType.rare, 0)!.lv);
        // Level 6 has no row, and the search does not go on to 7.
        Assert.Null(table.GetNextLevelDataByRarityLv(CardRarityType.rare, 5));
        Assert.Equal(5, table.GetMaxLevelByAccountLvAndType(8, CardRarityType.rare));
        Assert.Equal(0, table.GetMaxLevelByAccountLvAndType(8, CardRarityType.rare_night));
    }

    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(19, 1, 19)]
    [InlineData(20, 2, 0)]
    [InlineData(75, 3, 5)]
    public void ExperienceBecomesALevelAndARest(int total, int level, int rest)
    {
        // A total of 75 passes the 70 of level 3 and leaves 5; exactly 20 is already level 2.
        var table = new PlayerLevelUpExcelManager().With<PlayerLevelUpExcelManager, PlayerLevelUpExcelEntity, int>(
            new() { lv = 1 }, new() { lv = 2, requireExp = 20, cumulativeExp = 20 }, new() { lv = 3, requireExp = 50, cumulativeExp = 70 });

        Assert.Equal((level, rest), table.GetLvExpFromCul(total));
        Assert.Equal(total, table.GetCulmulatedExp(level, rest));
    }
}

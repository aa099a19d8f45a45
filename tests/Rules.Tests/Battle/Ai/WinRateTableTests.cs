/// <summary>
/// Writes one table row to memory, rewinds the stream and reads the row back, to show that
/// inherited columns survive beside its own.
/// </summary>
public class WinRateTableTests
{
    [Fact]
    public void InheritedColumnsAreWrittenAndReadLikeARowsOwn()
    {
        using var file = new MemoryStream();
        TableFile.Write(file, [new SO_CardToHeroWinRateExcelEntity { id = 3, cardId = 21, endArena = 5, Vyx = 0.6f }]);
        file.Position = 0;

        var row = Assert.Single(TableFile.Read<SO_CardToHeroWinRateExcelEntity>(file));

        Assert.Equal((3, 21, 5, 0.6f), (row.ID, row.cardId, row.endArena, row.GetWinRate(1031)));
    }
}

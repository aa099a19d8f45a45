/// <summary>
/// Loads the shipped tables and looks up the card and map that the settings name, so a setting
/// without its row fails here.
/// </summary>
public class TableLoadingTests
{
    [Fact]
    public void ShippedTablesAreLoaded()
    {
        ShippedContent.Load();

        Assert.Equal("BasicMissileCard", BaseCardExcelManager.Instance.GetDataByID(GameDefinitions.Instance.CARD_ID_Missile)?.cardFunctionID);
        Assert.True(ManaExcelManager.Instance.GetManaGained(5) > 0);
        Assert.NotNull(MapLoader.Instance.LoadMap(GameDefinitions.Instance.DEFAULT_MAP_NAME, new SeededRandom(1)));
    }
}

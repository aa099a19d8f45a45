namespace ZarnGame;

/// <summary>Loads single tables for the training simulator, the battle statistics included.</summary>
public static class SO_ExcelLoader
{
    private static readonly ITableManager[] Statistics =
    [
        SO_CardHeroCorrExcelManager.Instance,
        SO_CardToHeroWinRateExcelManager.Instance,
        SO_HeroDeckExcelManager.Instance,
        SO_HeroMatchWinRateExcelManager.Instance,
    ];

    /// <param name="path">Ignored: these tables are loaded from the same place as all others.</param>
    public static void forceLoadExcelManager(Type rowType, string path = "")
    {
        var manager = Statistics.Concat(GameExcelManagerLoader.Managers).First(manager => manager.RowType == rowType);
        GameExcelManagerLoader.Load(manager);
    }
}

namespace ZarnGame;

/// <summary>Loads single tables for the training simulator, the battle statistics included.</summary>
public static class SO_ExcelLoader
{
    /// <param name="path">Ignored: these tables are loaded from the same place as all others.</param>
    public static void forceLoadExcelManager(Type rowType, string path = "") => GameExcelManagerLoader.Load(rowType);
}

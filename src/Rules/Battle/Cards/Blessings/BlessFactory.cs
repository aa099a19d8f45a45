namespace ZarnGame;

public static class BlessFactory
{
    /// <returns>null if the id has no row or the row names no class.</returns>
    public static BlessBase? CreateBless(string blessId)
    {
        if (BlessExcelManager.Instance.GetDataByID(blessId) is not { } row) return null;
        var bless = CreateBlessWithClass(row.blessClassName, row.BlessParams);
        bless?.SetBlessId(blessId);
        return bless;
    }

    public static BlessBase? CreateBlessWithClass(string className, List<string> parameters) => ClassByName.Make<BlessBase>("ZarnGame." + className);
}

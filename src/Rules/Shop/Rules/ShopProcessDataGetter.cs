namespace ZarnGame;

/// <summary>Turns the results of a generation into shop tables, without the shops that are deleted or closed.</summary>
public static class ShopProcessDataGetter
{
    public static Dictionary<string, ShopMainDBEntity> GetAfterResult(Dictionary<string, ShopProcessData> dataList) =>
        OpenShops(dataList, static data => data.afterResult);

    public static Dictionary<string, ShopMainDBEntity> GetBeforeResult(Dictionary<string, ShopProcessData> dataList) =>
        OpenShops(dataList, static data => data.beforeResult);

    private static Dictionary<string, ShopMainDBEntity> OpenShops(
        Dictionary<string, ShopProcessData> dataList, Func<ShopProcessData, ShopMainDBEntity?> shopOf) =>
        dataList.Where(entry => shopOf(entry.Value) is { isClosed: false }).ToDictionary(static entry => entry.Key, entry => shopOf(entry.Value)!);
}

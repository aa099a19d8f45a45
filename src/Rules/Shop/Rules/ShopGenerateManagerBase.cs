namespace ZarnGame;

/// <summary>Runs the rule of each shop's type. The results are the caller's to store.</summary>
public abstract class ShopGenerateManagerBase
{
    protected readonly Dictionary<EShopType, ShopRuleBase> executeTable = [];

    public Dictionary<string, ShopProcessData> GenerateAll(PlayerData playerData, RefreshResourceType resource)
    {
        Dictionary<string, ShopProcessData> results = [];
        foreach (var row in ShopMainExcelManager.Instance.GetList())
        {
            if (GenerateOne(playerData, row, resource) is { } data) results.TryAdd(row.shopId, data);
        }
        return results;
    }

    /// <summary><c>null</c> if the shop's type has no rule.</summary>
    public ShopProcessData? GenerateOne(PlayerData playerData, ShopMainExcelEntity excel, RefreshResourceType resource)
    {
        if (!executeTable.TryGetValue(excel.shopType, out var rule)) return null;
        var data = ShopProcessData.GetStart_ShopProcessData(playerData, excel);
        rule.Generate(playerData, data, resource);
        return data;
    }
}

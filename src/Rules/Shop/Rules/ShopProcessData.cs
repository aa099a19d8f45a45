namespace Morvia.Game.EntityData;

/// <summary>What a rule wants done with a shop. The smallest value is the most urgent.</summary>
public enum EShopResultType
{
    CreateNew = 0,
    RefreshItem = 10,
    RefreshByAd = 20,
    DeleteExist = 90,
    DoNothing = 100,
}

/// <summary>The state of one shop during a check or a generation.</summary>
public sealed class ShopProcessData
{
    /// <summary>The rule's decision.</summary>
    public EShopResultType shopType = EShopResultType.DoNothing;
    public ShopMainExcelEntity? excel;
    public ShopMainDBEntity? beforeResult;
    public ShopMainDBEntity? afterResult;
    public DateTime prevStartTime;
    public DateTime prevEndTime;
    public DateTime targetEndTime;

    public static ShopProcessData GetStart_ShopProcessData(PlayerData playerData, ShopMainExcelEntity excel) =>
        new() { excel = excel, beforeResult = playerData.GetShopByShopId(excel.shopId) };

    public bool getIsOpen(DateTime dt) => prevStartTime < dt && dt <= prevEndTime;

    /// <summary>Fills the three times from the row's current window.</summary>
    /// <returns>Whether there is a row and it is open.</returns>
    public bool ReadWindow()
    {
        if (excel == null) return false;
        prevStartTime = excel.GetPrevStartTime();
        prevEndTime = excel.GetPrevEndTime();
        targetEndTime = prevEndTime + excel.loopingTime;
        return excel.GetIsOpen();
    }

    public override string ToString() =>
        $"\n[shopType] {shopType} \n{(excel == null ? "" : $"[Excel] id={excel.shopId} \n")}"
        + $"[Before] {beforeResult?.ToString() ?? "NULL "}\n[After] {afterResult?.ToString() ?? "NULL "}\n";
}

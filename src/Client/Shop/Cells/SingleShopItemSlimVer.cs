namespace ZarnGame.Client;

/// <summary>A leaner cell for small places. It ignores the look of events.</summary>
public class SingleShopItemSlimVer : SingleShopItem
{
    public override void SetEventUIData(ShopRightEventUIExcelEntity? eventUIExcel) { }
}

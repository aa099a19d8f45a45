namespace ZarnGame;

/// <summary>Keeps the slots and adds those that have become due.</summary>
public sealed class ShopFunc_RefreshFromExcel : ShopFunc_ExcelBase
{
    protected override ShopMainDBEntity CreateTarget() => AddMissingSlots(ContinueMain());
}

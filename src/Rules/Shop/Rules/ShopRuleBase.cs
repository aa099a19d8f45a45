/*
 * Separates the decision about a shop from the work that follows. Subclasses decide in Check and
 * register handlers in their constructors; Generate joins the two, while a caller that wants only
 * the decision calls Check.
 */
namespace ZarnGame;

/// <summary>Decides what must happen to a shop, and runs the function that it has for that decision.</summary>
public abstract class ShopRuleBase
{
    protected readonly Dictionary<EShopResultType, ShopFunctionBase> funcHandlerTable = new()
    {
        [EShopResultType.DoNothing] = new ShopFunc_DoNothing(),
        [EShopResultType.DeleteExist] = new ShopFunc_DeleteExist(),
    };

    public virtual void Generate(PlayerData playerData, ShopProcessData data, RefreshResourceType resource)
    {
        data.shopType = Check(playerData, data, resource);
        // Without a handler for the decision, nothing happens beyond recording it in shopType.
        funcHandlerTable.GetValueOrDefault(data.shopType)?.Generate(playerData, data);
    }

    public abstract EShopResultType Check(PlayerData playerData, ShopProcessData data, RefreshResourceType resource);

    protected static List<ShopSlotContentExcelEntity> GetSlotList(string shopId, PlayerData playerData) =>
        ShopSlotContentExcelManager.Instance.GetTodaysSlots(shopId, playerData);
}

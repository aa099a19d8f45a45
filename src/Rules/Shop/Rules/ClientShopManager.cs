namespace ZarnGame;

/// <summary>The regular shops, which a client can build by itself. Where the server has sent the same shop, its record is kept.</summary>
public class ClientShopManager : ShopGenerateManagerBase
{
    public ClientShopManager()
    {
        foreach (var type in (EShopType[])[EShopType.RegularCash, EShopType.RegularChest, EShopType.RegularSoul])
            executeTable[type] = new HalvekBasic_ShopRule();
    }

    public void RenewRegularShops(PlayerData playerData) =>
        playerData.shopRegularTable = ShopProcessDataGetter.GetAfterResult(GenerateAll(playerData, RefreshResourceType.Default));
}

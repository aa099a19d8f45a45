namespace ZarnGame.Server;

/// <summary>The server generates the shops of every type, so that keys, limits and bonuses have one owner.</summary>
internal sealed class ServerShopManager : ShopGenerateManagerBase
{
    public ServerShopManager()
    {
        foreach (var type in Enum.GetValues<EShopType>())
        {
            executeTable[type] = type switch
            {
                EShopType.DailyRefresh => new DailyRefresh_ShopRule(),
                EShopType.CycleChest => new CycleChest_ShopRule(),
                EShopType.ArenaUp or EShopType.BattleFail => new NewArena_ShopRule_ClientCheck(),
                // Their slots may come from the gift tables, which the slot rule doesn't look at.
                EShopType.RookieGift or EShopType.GiftGroup or EShopType.GuildShare or EShopType.ReOpenShop => new HalvekBasic_ShopRule(),
                // Without an instance the client would ask for a refresh at every visit, or build one itself.
                _ when type == EShopType.RegularSoul || ClientCheckShopManager.WindowTypes.Contains(type) => new HalvekBasic_ShopRule(),
                _ => new ShopExcel_ShopRule(),
            };
        }
    }
}

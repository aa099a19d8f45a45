namespace ZarnGame;

/// <summary>Tells a client whether it has to ask the server for a refresh.</summary>
public class ClientCheckShopManager : CheckShopManagerBase
{
    /// <summary>The types of which the client expects an instance for every open row, with or without slots.</summary>
    public static IReadOnlyList<EShopType> WindowTypes { get; } =
    [
        EShopType.RegularCash, EShopType.RegularChest, EShopType.RegularDiamond, EShopType.Event, EShopType.DailyRefresh, EShopType.Gift, EShopType.SharedGift,
    ];

    public ClientCheckShopManager()
    {
        var windowRule = new HalvekBasic_ShopRule();
        foreach (var type in WindowTypes) checkTable[type] = windowRule;
        checkTable[EShopType.ArenaUp] = new NewArena_ShopRule_ClientCheck();
        checkTable[EShopType.CycleChest] = new CycleChest_ShopRule();
    }
}

namespace ZarnGame;

/// <summary>What a player is told who lacks something, and where the shop sells it.</summary>
/// <param name="Name">The begin of the texts' ids.</param>
/// <param name="NeedsShop">Offered only while the shop is open to the player; else the title alone is shown.</param>
internal sealed record ResourceShortage(string Name, string ButtonId, EShopPanelAction Action, bool NeedsShop)
{
    private const string Category = OverlapUIManager.CategoryErrorDisplay;

    public static readonly ResourceShortage Money = new("NoMoney", "NoResource_GO", EShopPanelAction.GoToGold, NeedsShop: true);
    public static readonly ResourceShortage Credit = new("NoCredit", "NoResource_GO", EShopPanelAction.GoToGold, NeedsShop: true);
    public static readonly ResourceShortage Diamond = new("NoDiamond", "NoResource_GO", EShopPanelAction.GoToDiamond, NeedsShop: true);
    public static readonly ResourceShortage GachaTicket = new("NoGachaTicket", "NoResource_Confirm", EShopPanelAction.GoToGachaTicket, NeedsShop: false);

    public string Title => Localizer.GetLocalization(Category, Name + "_Title", isShowErrorLog: true);

    public string Content => Localizer.GetLocalization(Category, Name + "_Content", isShowErrorLog: true);

    public string Button => Localizer.GetLocalization(Category, ButtonId, isShowErrorLog: true);

    /// <summary>None for results that have another reason.</summary>
    public static ResourceShortage? Of(GameOPResultCode result) => result switch
    {
        GameOPResultCode.ShopItemPayment_NotEnoughMoney or GameOPResultCode.LevelUpCardErrorNoMoney => Money,
        GameOPResultCode.ShopItemPayment_NotEnoughDiamond or GameOPResultCode.NotEnoughDiamondError => Diamond,
        GameOPResultCode.ShopItemPayment_NotEnoughGachaTicket => GachaTicket,
        GameOPResultCode.LevelUpCardErrorNoSoul => Credit,
        _ => null,
    };
}

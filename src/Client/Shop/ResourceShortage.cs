namespace ZarnGame.Client;

/// <summary>The message for a missing currency, and where the shop sells it.</summary>
/// <param name="Name">The prefix of the texts' ids.</param>
/// <param name="Picture">The sprite of what is missing.</param>
/// <param name="NeedsShop">Offers the shop only while it is unlocked; otherwise only the title is shown.</param>
internal sealed record ResourceShortage(string Name, string ButtonId, string Picture, EShopPanelAction Action, bool NeedsShop)
{
    private const string Category = OverlapUIManager.CategoryErrorDisplay;

    public static readonly ResourceShortage Money = new("NoMoney", "NoResource_GO", "Sprite/shop/Gold2", EShopPanelAction.GoToGold, NeedsShop: true);
    public static readonly ResourceShortage Credit = new("NoCredit", "NoResource_GO", "Sprite/shop/Souls2", EShopPanelAction.GoToGold, NeedsShop: true);
    public static readonly ResourceShortage Diamond = new("NoDiamond", "NoResource_GO", "Sprite/shop/Diamonds2", EShopPanelAction.GoToDiamond, NeedsShop: true);
    public static readonly ResourceShortage GachaTicket = new(
        "NoGachaTicket", "NoResource_Confirm", "Sprite/Quest/RewardIconBig/gachaTicket", EShopPanelAction.GoToGachaTicket, NeedsShop: false);

    public string Title => Localizer.GetLocalization(Category, Name + "_Title", isShowErrorLog: true);

    public string Content => Localizer.GetLocalization(Category, Name + "_Content", isShowErrorLog: true);

    public string Button => Localizer.GetLocalization(Category, ButtonId, isShowErrorLog: true);

    /// <summary><c>null</c> for results that aren't about a missing currency.</summary>
    public static ResourceShortage? Of(GameOPResultCode result) => result switch
    {
        GameOPResultCode.ShopItemPayment_NotEnoughMoney or GameOPResultCode.LevelUpCardErrorNoMoney => Money,
        GameOPResultCode.ShopItemPayment_NotEnoughDiamond or GameOPResultCode.NotEnoughDiamondError => Diamond,
        GameOPResultCode.ShopItemPayment_NotEnoughGachaTicket => GachaTicket,
        GameOPResultCode.LevelUpCardErrorNoSoul => Credit,
        _ => null,
    };
}

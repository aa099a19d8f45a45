/*
 * Loads the shop's panels, slots, backgrounds and pictures by name, and chooses the name itself
 * where a kind of payment or item is given. The LoadShopPriceImg that takes a payment gives null
 * for kinds it does not list and for a player item whose id is not in the table.
 * GetSingleShopItemPrefabName returns just a name, CardItemPrefab for kinds it does not list, and
 * leaves the loading to its caller.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>The shop's shelves and prices.</summary>
public static partial class StaticDataGetter
{
    public static SceneObject LoadShopNInOnePanelPrefab(string name) => TemplateOf("Prefab/Shop/", name);

    public static SceneObject LoadShopSlotPrefab(string name) => TemplateOf("Prefab/ShopSlot/", name);

    /// <summary>
    /// The folder does not set a slot's content apart from the slot: both are found by what follows
    /// the last slash, so they need different names.
    /// </summary>
    public static SceneObject LoadShopSlotContentPrefab(string name) => TemplateOf("Prefab/ShopSlot/Content/", name);

    public static SceneObject LoadSingleShopItemBG(string name) => TemplateOf("Prefab/SingleShopItem/SingleShopItem_BG/", name);

    public static SceneObject LoadSingleShopItemContent(string name) => TemplateOf("Prefab/SingleShopItem/SingleShopItem_Content/", name);

    public static Sprite LoadShopUI(string name) => SpriteOf("Sprite/shop/", name);

    public static Sprite LoadShopSlotBG(string name) => SpriteOf("Sprite/ShopSlotBg/", name);

    public static Sprite LoadShopRightImg(string name) => SpriteOf("Sprite/ShopRight/", name);

    /// <summary>
    /// Prices use this folder, too: the icon for Advertisement is IconIAA from here, not from
    /// Sprite/shop/.
    /// </summary>
    public static Sprite LoadShopMainGroupButton(string name) => SpriteOf("Sprite/ShopMainGroupButton/", name);

    /// <summary>
    /// Shares its folder with the button's sprite but not the lookup: the sprite is found by its
    /// full path, the template by its name, so one name can stand for both.
    /// </summary>
    public static SceneObject LoadShopMainGroupButtonParticalPrefab(string name) => TemplateOf("Sprite/ShopMainGroupButton/", name);

    /// <summary>
    /// The other overload sends its fixed names, such as IconCashNew, through here, so a new folder
    /// in LoadShopUI moves the currency icons as well. A missing picture throws; null there means
    /// that the payment has no icon.
    /// </summary>
    public static Sprite LoadShopPriceImg(string name) => LoadShopUI(name);

    /// <summary>The icon of a price's currency; <c>null</c> for free items and real money.</summary>
    /// <param name="parameter">The item's id, if the price is an item.</param>
    public static Sprite? LoadShopPriceImg(EShopPayment payment, string parameter) => payment switch
    {
        EShopPayment.Money => LoadShopPriceImg("IconCashNew"),
        EShopPayment.Diamond => LoadShopPriceImg("IconDiamondNew"),
        EShopPayment.GachaTicket => LoadShopPriceImg("IconGacha"),
        EShopPayment.Advertisement => LoadShopMainGroupButton("IconIAA"),
        EShopPayment.PlayerItem when PlayerItemExcelManager.Instance.GetDataByID(parameter) is { } item => LoadConsumableImg(item.itemImage),
        _ => null,
    };

    /// <summary>The template that shows an item of that kind on a shelf.</summary>
    public static string GetSingleShopItemPrefabName(EShopItemType type) => type switch
    {
        EShopItemType.Money or EShopItemType.Diamond or EShopItemType.Soul or EShopItemType.PlayerItem or EShopItemType.GachaTicket => "ResourceAndItemPrefab",
        EShopItemType.Chest => "ChestItemPrefab",
        EShopItemType.RandomEmoji or EShopItemType.SpecificEmoji => "EmojiItemPrefab",
        EShopItemType.CharacterSkin => "CharSkinItemPrefab",
        EShopItemType.DiceSkin => "DiceSkinItemPrefab",
        EShopItemType.RandomProfilePhoto or EShopItemType.SpecificProfilePhoto => "ProtraitItemPrefab",
        EShopItemType.WonderSkin => "WonderSkinItemPrefab",
        EShopItemType.GuildSharedItem => "UnionGiftItemPrefab",
        EShopItemType.MissionChain => "MissionChainItemPrefab",
        EShopItemType.Medal => "MedalItemPrefab",
        EShopItemType.Decoration => "DecorationItemPrefab",
        EShopItemType.DecorationPieces => "DecorationPieceItemPrefab",
        EShopItemType.UnknowSVIPCheset => "SVIPChestPrefab",
        _ => "CardItemPrefab",
    };
}

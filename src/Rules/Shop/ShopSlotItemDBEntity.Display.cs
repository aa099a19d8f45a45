/*
 * Turns the rewards of missions and final-reward data into shop items, and leads from such an item
 * back to its table row. Each of the two converters switches on its source's reward type and
 * builds the result through Of, which keeps the card id, chest type or skin as text in itemName.
 * CardRow and ChestRow read that text again to find the row. GetSortValue ranks the items by type
 * alone. Of fills in type, quantity and name, so slotKey and itemKey stay 0 on the items made
 * here.
 */
namespace Morvia.Game.EntityData;

// Screens show rewards with the shop's item widgets.
public partial class ShopSlotItemDBEntity
{
    /// <summary><c>null</c> unless the item is a known card.</summary>
    public BaseCardExcelEntity? CardRow =>
        rewardType == EShopItemType.Card && TryParseItemName(out int id) ? BaseCardExcelManager.Instance.GetDataByID(id) : null;

    /// <summary>
    /// Passes itemName on as it stands, because chest rows are looked up by text, while a card's
    /// name must first be parsed as a number. For an item of another kind it is null without a
    /// lookup.
    /// </summary>
    public ChestMainExcelEntity? ChestRow => rewardType == EShopItemType.Chest ? ChestMainExcelManager.Instance.GetDataByID(itemName) : null;

    /// <summary>
    /// Interpolation turns the name into text: the number 205 becomes "205", which TryParseItemName
    /// can read back for a card or portrait. A null name becomes an empty string, so itemName isn't
    /// null afterwards, but a card made that way has no number to parse and its CardRow is null.
    /// </summary>
    public static ShopSlotItemDBEntity Of(EShopItemType type, int quantity, object? name = null) =>
        new() { rewardType = type, quantity = quantity, itemName = $"{name}" };

    /// <summary>Items with a higher value are shown first.</summary>
    public static int GetSortValue(ShopSlotItemDBEntity? item) => item?.rewardType switch
    {
        null => -1,
        EShopItemType.RandomProfilePhoto or EShopItemType.SpecificProfilePhoto => 11,
        EShopItemType.Chest => 10,
        EShopItemType.RandomEmoji or EShopItemType.SpecificEmoji => 9,
        EShopItemType.Card => 8,
        EShopItemType.PlayerItem => 7,
        EShopItemType.Diamond => 5,
        EShopItemType.Soul => 4,
        EShopItemType.Money => 3,
        _ => 1,
    };

    /// <summary>A reward of a kind that the shop doesn't know becomes a card without a name.</summary>
    public static ShopSlotItemDBEntity? GetShopSlotItemDataByMissionReward(RewardContentExcelEntity? row) => row?.rewardType switch
    {
        null => null,
        RewardType.money => Of(EShopItemType.Money, row.rewardQuantity),
        RewardType.diamond => Of(EShopItemType.Diamond, row.rewardQuantity),
        RewardType.soul => Of(EShopItemType.Soul, row.rewardQuantity),
        RewardType.card or RewardType.specificCard => Of(EShopItemType.Card, row.rewardQuantity, row.specificCardId),
        RewardType.chest => Of(EShopItemType.Chest, row.rewardQuantity, row.chestType),
        RewardType.emoji => Of(EShopItemType.SpecificEmoji, row.rewardQuantity, row.stringParam),
        RewardType.profilePhoto => Of(EShopItemType.SpecificProfilePhoto, row.rewardQuantity, row.stringParam),
        RewardType.diceSkin => Of(EShopItemType.DiceSkin, row.rewardQuantity, row.stringParam),
        RewardType.charSkin => Of(EShopItemType.CharacterSkin, row.rewardQuantity, row.stringParam),
        RewardType.wonderSkin => Of(EShopItemType.WonderSkin, row.rewardQuantity, row.stringParam),
        RewardType.playerItem => Of(EShopItemType.PlayerItem, row.rewardQuantity, row.stringParam),
        RewardType.Decoration => Of(EShopItemType.Decoration, row.rewardQuantity, row.stringParam),
        RewardType.DecorationPieces => Of(EShopItemType.DecorationPieces, row.rewardQuantity, row.stringParam),
        RewardType.Medal => Of(EShopItemType.Medal, row.rewardQuantity, row.stringParam),
        _ => Of(EShopItemType.Card, row.rewardQuantity),
    };

    /// <summary>
    /// A null reward gives null, since the switch then sees a null type. A portrait may be named by
    /// number or by text, and the number wins unless it is 0: intParam 12 gives "12" whatever
    /// stringParam holds, while intParam 0 gives stringParam. Types that aren't listed fall through
    /// to a card without a name that keeps its quantity, so a new FinalRewardType needs its own
    /// line here to be shown as itself.
    /// </summary>
    public static ShopSlotItemDBEntity? GetShopSlotItemDataBySingleFinalRewardData(SingleFinalRewardData? reward) => reward?.rewardType switch
    {
        null => null,
        FinalRewardType.Money => Of(EShopItemType.Money, reward.quantity),
        FinalRewardType.Diamond => Of(EShopItemType.Diamond, reward.quantity),
        FinalRewardType.Soul => Of(EShopItemType.Soul, reward.quantity),
        FinalRewardType.GachaTicket => Of(EShopItemType.GachaTicket, reward.quantity),
        FinalRewardType.SpecificCard => Of(EShopItemType.Card, reward.quantity, reward.intParam),
        FinalRewardType.Emoji => Of(EShopItemType.SpecificEmoji, reward.quantity, reward.stringParam),
        FinalRewardType.ProfilePhoto => Of(EShopItemType.SpecificProfilePhoto, reward.quantity, reward.intParam != 0 ? reward.intParam : reward.stringParam),
        FinalRewardType.PlayerItem => Of(EShopItemType.PlayerItem, reward.quantity, reward.stringParam),
        FinalRewardType.CharacterSkin => Of(EShopItemType.CharacterSkin, reward.quantity, reward.stringParam),
        FinalRewardType.DiceSkin => Of(EShopItemType.DiceSkin, reward.quantity, reward.stringParam),
        FinalRewardType.WonderSkin => Of(EShopItemType.WonderSkin, reward.quantity, reward.stringParam),
        FinalRewardType.Decoration => Of(EShopItemType.Decoration, reward.quantity, reward.stringParam),
        FinalRewardType.DecorationPieces => Of(EShopItemType.DecorationPieces, reward.quantity, reward.stringParam),
        FinalRewardType.Gacha => Of(EShopItemType.Gacha, reward.quantity, reward.stringParam),
        FinalRewardType.Medal => Of(EShopItemType.Medal, reward.quantity, reward.stringParam),
        _ => Of(EShopItemType.Card, reward.quantity),
    };
}

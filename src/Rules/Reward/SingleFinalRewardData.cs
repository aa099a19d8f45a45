/*
 * Holds one reward or price as a type, an id and a signed quantity, where the type decides whether
 * the id is in intParam or stringParam. CheckValid looks the id up in the table that belongs to
 * the type, and CheckEnough compares a price with the player's balance; neither changes anything.
 * Shop items are turned into this form by GetRewardFromShopItemDBEntity, and the remaining methods
 * turn it into a chest item or text for display.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>One thing that a player is given, or pays with a negative quantity.</summary>
[ProtoContract]
public class SingleFinalRewardData
{
    /// <summary>
    /// The ProtoMember numbers identify the fields in serialized data. A property can be renamed
    /// freely, but a changed number makes existing data lose that value.
    /// </summary>
    [ProtoMember(10)] public FinalRewardType rewardType { get; set; }

    /// <summary>The item's id, for reward types with string ids.</summary>
    [ProtoMember(20)] public string stringParam { get; set; } = "";

    /// <summary>The item's id, for cards.</summary>
    [ProtoMember(30)] public int intParam { get; set; }
    [ProtoMember(40)] public int quantity { get; set; }
    /// <summary>
    /// This id and the two below take no part in CheckValid or CheckEnough, and CompressRewardList
    /// leaves them empty in its sums.
    /// </summary>
    [ProtoMember(50)] public string fromBuffID { get; set; } = "";
    [ProtoMember(60)] public string fromGachaItemID { get; set; } = "";
    [ProtoMember(70)] public string fromBattleGainResourceID { get; set; } = "";

    /// <summary>Whether it can be granted: its type is grantable and its item has a table row.</summary>
    public bool CheckValid() => rewardType switch
    {
        FinalRewardType.Money or FinalRewardType.Diamond or FinalRewardType.MissionPoint or FinalRewardType.Emoji
            or FinalRewardType.Experience or FinalRewardType.Soul or FinalRewardType.ProfilePhoto
            or FinalRewardType.Gacha or FinalRewardType.GachaTicket => true,
        FinalRewardType.SpecificCard => BaseCardExcelManager.Instance.GetDataByID(intParam) != null,
        FinalRewardType.PlayerItem => PlayerItemExcelManager.Instance.GetDataByID(stringParam) != null,
        FinalRewardType.CharacterSkin => CharacterModelExcelManager.Instance.GetDataByID(stringParam) != null,
        FinalRewardType.DiceSkin => CustomDiceExcelManager.Instance.GetDataByID(stringParam) != null,
        FinalRewardType.Decoration or FinalRewardType.DecorationPieces => HomeLandFacilityExcelManager.Instance.GetDataByID(stringParam) != null,
        FinalRewardType.GuildSharedGift => UnionSharedGiftExcelManager.Instance.GetDataByID(stringParam) != null,
        FinalRewardType.Medal => MedalExcelManager.Instance.GetDataByID(stringParam) != null,
        FinalRewardType.WonderSkin => WonderSkinExcelManager.Instance.GetDataByID(stringParam) is { isDefaultSkin: false },
        FinalRewardType.MissionChain => Enum.TryParse<EMissionChainType>(stringParam, out _),
        _ => false,
    };

    /// <summary>Whether the player can pay it, when it is a price.</summary>
    public GameOPResultCode CheckEnough(PlayerData playerData)
    {
        // A quantity of zero or more is no price and passes at once, as does a player without an
        // account record.
        if (quantity >= 0 || playerData.playerDBEntity is not { } player) return GameOPResultCode.Success;
        // The quantity is negative here, so its sign is turned for the comparison. A price of 50
        // is a quantity of -50: a balance of 49 is refused, and exactly 50 is enough. Only money,
        // diamonds and soul are compared; a negative quantity of another type gets Success.
        return rewardType switch
        {
            FinalRewardType.Money when player.AccountMoney < -quantity => GameOPResultCode.ShopItemPayment_NotEnoughMoney,
            FinalRewardType.Diamond when player.AccountDiamond < -quantity => GameOPResultCode.NotEnoughDiamondError,
            FinalRewardType.Soul when player.AccountSoul < -quantity => GameOPResultCode.LevelUpCardErrorNoSoul,
            _ => GameOPResultCode.Success,
        };
    }

    /// <summary><c>null</c> for items that shops hand out in other ways, such as chests.</summary>
    public static SingleFinalRewardData? GetRewardFromShopItemDBEntity(ShopSlotItemDBEntity item)
    {
        // Several shop types can share one reward type: random and specific photos both become
        // ProfilePhoto, and likewise for emojis. The variable is nullable so that an unlisted type
        // can be told from a real one.
        FinalRewardType? type = item.rewardType switch
        {
            EShopItemType.Card => FinalRewardType.SpecificCard,
            EShopItemType.Money => FinalRewardType.Money,
            EShopItemType.Diamond => FinalRewardType.Diamond,
            EShopItemType.Soul => FinalRewardType.Soul,
            EShopItemType.GachaTicket => FinalRewardType.GachaTicket,
            EShopItemType.RandomProfilePhoto or EShopItemType.SpecificProfilePhoto => FinalRewardType.ProfilePhoto,
            EShopItemType.RandomEmoji or EShopItemType.SpecificEmoji => FinalRewardType.Emoji,
            EShopItemType.PlayerItem => FinalRewardType.PlayerItem,
            EShopItemType.CharacterSkin => FinalRewardType.CharacterSkin,
            EShopItemType.DiceSkin => FinalRewardType.DiceSkin,
            EShopItemType.GuildSharedItem => FinalRewardType.GuildSharedGift,
            EShopItemType.WonderSkin => FinalRewardType.WonderSkin,
            EShopItemType.Gacha => FinalRewardType.Gacha,
            EShopItemType.MissionChain => FinalRewardType.MissionChain,
            EShopItemType.Decoration => FinalRewardType.Decoration,
            EShopItemType.DecorationPieces => FinalRewardType.DecorationPieces,
            EShopItemType.Medal => FinalRewardType.Medal,
            _ => null,
        };
        if (type is not { } known) return null;

        var hasNumber = item.TryParseItemName(out int number);
        // The "or" belongs to the pattern, so the missing number counts for cards and photos
        // alike. Both are granted by intParam, and without a number there would be nothing to
        // grant; other types go on without one.
        if (known is FinalRewardType.SpecificCard or FinalRewardType.ProfilePhoto && !hasNumber) return null;
        // The parentheses make "not" cover the whole list; without them it would apply to
        // SpecificCard alone. Photos aren't in the list, so they keep their name in stringParam
        // beside the number in intParam.
        var hasName = known is not (
            FinalRewardType.SpecificCard or FinalRewardType.Money or FinalRewardType.Diamond or FinalRewardType.Soul or FinalRewardType.GachaTicket);
        // The quantity is taken over as it stands, and the item isn't looked up in a table here;
        // that is left to CheckValid.
        return new SingleFinalRewardData { rewardType = known, quantity = item.quantity, intParam = number, stringParam = hasName ? item.itemName : "" };
    }

    /// <summary>Converts it to a chest item, for screens that show it as one.</summary>
    public SingleChestEssentialReward GetChestEssentialFromSingleRewardData() => new()
    {
        rewardData = new ChestRewardDBEntity
        {
            NumberOfData = quantity,
            TypeOfReward = rewardType switch
            {
                FinalRewardType.Diamond => IntermediateRewardType.diamond,
                FinalRewardType.Soul => IntermediateRewardType.soul,
                FinalRewardType.SpecificCard => IntermediateRewardType.specificCard,
                _ => IntermediateRewardType.money,
            },
        },
        selectableCardTable = rewardType == FinalRewardType.SpecificCard
            ? new() { [intParam] = new ChestSelectableRewardDBEntity { CardID = intParam } }
            : null,
    };

    /// <summary>
    /// Cards show their name from the table and other types the name of the type, as in "Money X
    /// 50". A card without a row leaves the name empty.
    /// </summary>
    public string ToDisplayString() =>
        $"{(rewardType == FinalRewardType.SpecificCard ? BaseCardExcelManager.Instance.GetDataByID(intParam)?.cardName : rewardType)} X {quantity}";

    /// <summary>
    /// Gives text such as "reward Money, 0, 50". The string id isn't part of it, so two different
    /// player items with equal quantities read the same.
    /// </summary>
    public override string ToString() => $"reward {rewardType}, {intParam}, {quantity}";
}

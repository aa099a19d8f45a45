using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>An item that slots sell.</summary>
[ProtoContract]
public class ShopItemExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string itemId { get; init; } = "";
    [ProtoMember(10)] public EShopItemType itemType { get; init; }
    [ProtoMember(20)] public CardRarityType rarity { get; init; }
    [ProtoMember(30)] public string itemName { get; init; } = "";
    [ProtoMember(40)] public int quantityMultiplicand { get; init; }
    [ProtoMember(50)] public string multiplierId { get; init; } = "";
    [ProtoMember(60)] public EShopItemConstrainType itemConstrainType { get; init; }
    [ProtoMember(70)] public string priceId { get; init; } = "";
    [ProtoMember(80)] public string itemImageName { get; init; } = "";

    public override string ID => itemId;
}

public sealed class ShopItemExcelManager : ExcelManager<ShopItemExcelManager, ShopItemExcelEntity, string>;

public enum EShopItemType
{
    Card = 0,
    Money = 1,
    Diamond = 2,
    Chest = 3,
    RandomEmoji = 4,
    Soul = 5,
    PlayerItem = 6,
    CharacterSkin = 7,
    DiceSkin = 8,
    SpecificEmoji = 9,
    RandomProfilePhoto = 10,
    SpecificProfilePhoto = 11,
    GuildSharedItem = 13,
    WonderSkin = 14,
    Gacha = 15,
    GachaTicket = 16,
    MissionChain = 19,
    Decoration = 20,
    DecorationPieces = 21,
    Medal = 25,
    MultiplayerGacha = 30,
    UnknowSVIPCheset = 99,
}

public enum EShopItemConstrainType
{
    NoConstrain,
    ByItemName,
    ByPlayerArena,
    ByPlayerLevel,
    OnlyPlayerCurrentArena,
}

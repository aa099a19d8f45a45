/*
 * Describes an item that slots can sell: its kind, its quantity for a given player and the cards
 * that it may become. The quantity is a base number times a multiplier found by the player's arena
 * or account level, and GetArenaCards lists the candidates when a card is drawn by arena.
 * ShopSlotItemDBEntity's constructor then copies the id, type, name and computed quantity into the
 * item that is stored for the player.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>An item that slots sell.</summary>
[ProtoContract]
public class ShopItemExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string itemId { get; init; } = "";
    [ProtoMember(10)] public EShopItemType itemType { get; init; }
    [ProtoMember(20)] public CardRarityType rarity { get; init; }
    [ProtoMember(30)] public string itemName { get; set; } = "";
    [ProtoMember(40)] public int quantityMultiplicand { get; init; }
    [ProtoMember(50)] public string multiplierId { get; init; } = "";
    [ProtoMember(60)] public EShopItemConstrainType itemConstrainType { get; init; }
    [ProtoMember(70)] public string priceId { get; init; } = "";
    [ProtoMember(80)] public string itemImageName { get; init; } = "";

    public override string ID => itemId;

    // The generators set these three, and the drawn name, on a clone of the row.
    public int slotIndex;
    public int purchaseTimeLeft;
    public string groupId = "";

    /// <summary>
    /// Can be set only inside this class, which FakeForPayment does; quantity reads it to skip the
    /// multiplier.
    /// </summary>
    public bool isFakeForPayment { get; private init; }

    public string itemLocalizedName => NameOf(itemId);

    /// <summary>The text of an item's name, or the id itself if there is none.</summary>
    public static string NameOf(string id) => Localizer.GetLocalization("ShopItemNameCategory", id) is { Length: > 0 } name ? name : id;

    /// <summary>
    /// ByPlayerArena makes GetArenaCards offer the arena's cards of the given rarity. Each call
    /// makes a new object, so changing it touches no table row.
    /// </summary>
    public static ShopItemExcelEntity fakeCardItem(CardRarityType rarity) => new()
    {
        itemType = EShopItemType.Card,
        rarity = rarity,
        itemId = "normal01",
        quantityMultiplicand = 1,
        itemConstrainType = EShopItemConstrainType.ByPlayerArena,
        itemName = "1",
        priceId = "moneyPerNormalCard",
    };

    /// <summary>
    /// The quantity given here is what quantity(player) returns, whoever the player is.
    /// </summary>
    public static ShopItemExcelEntity FakeForPayment(EShopItemType type, int quantity) =>
        new() { itemType = type, isFakeForPayment = true, quantityMultiplicand = quantity, multiplierId = "N/A" };

    public int quantity(PlayerDBEntity? player)
    {
        var multipliers = ShopQuantityExcelManager.Instance;
        // The row for level 1 also tells which level the multiplier goes by, so it has to exist
        // for the others to be used. Without it the base number is returned as it is.
        if (isFakeForPayment || multipliers.GetExcel(multiplierId, 1) is not { } first) return quantityMultiplicand;
        // Without a player the level counts as 1.
        int level = first.multiplyType switch
        {
            EShopQuantityMultiplierType.ByArenaLv => player?.ArenaLV ?? 1,
            EShopQuantityMultiplierType.ByPlayerLv => player?.AccountLevel ?? 1,
            _ => 1,
        };
        // A level that has no row of its own multiplies by 1. The cast drops the fraction: a
        // multiplier of 1.5 on a base of 5 makes 7.5 and gives 7.
        return (int)((multipliers.GetExcel(multiplierId, level)?.multiplier ?? 1) * quantityMultiplicand);
    }

    /// <summary>The ids of the cards that this item may be for the player; <c>null</c> unless it is a card that is drawn by arena.</summary>
    public IReadOnlyList<int>? GetArenaCards(PlayerDBEntity player) => (itemType, itemConstrainType) switch
    {
        (EShopItemType.Card, EShopItemConstrainType.ByPlayerArena) => BaseCardExcelManager.Instance.ChestCardsOf(rarity, player.ArenaLV),
        (EShopItemType.Card, EShopItemConstrainType.OnlyPlayerCurrentArena) =>
            BaseCardExcelManager.Instance.getDataListInCurrentArenaWithRarity(rarity, player.ArenaLV).ConvertAll(static card => card.id),
        _ => null,
    };

    /// <summary>
    /// A shallow copy is enough because the members declared here are numbers, enums, a flag and
    /// strings, so changing the clone leaves the shared table row alone. A list added to this class
    /// would be shared by both.
    /// </summary>
    public ShopItemExcelEntity Clone() => (ShopItemExcelEntity)MemberwiseClone();

    public override string ToString() =>
        $"Id = {itemId}; Type = {itemType}; Rarity = {rarity}; Name={itemName}; amount = {quantityMultiplicand}; "
        + $"Constrain ={itemConstrainType}; price={priceId}";
}

public sealed class ShopItemExcelManager : ExcelManager<ShopItemExcelManager, ShopItemExcelEntity, string>;

/// <summary>
/// Protobuf stores these numbers in table rows and in players' slot items, so an existing number
/// must not be given to another member. Card is 0 and so is also the type of an item whose type was
/// never set.
/// </summary>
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

/// <summary>
/// The numbers follow the order of the members, so a new one belongs at the end, or stored rows
/// change their meaning. GetArenaCards acts on ByPlayerArena and OnlyPlayerCurrentArena alone.
/// </summary>
public enum EShopItemConstrainType
{
    NoConstrain,
    ByItemName,
    ByPlayerArena,
    ByPlayerLevel,
    OnlyPlayerCurrentArena,
}

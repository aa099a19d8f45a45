/*
 * Stores what a cell offers, for whom and how often it can still be bought, and finds the matching
 * item and price rows by id when they are first needed. The fields that make up the offer are
 * gathered in Content, through which the row constructor, AbsorbData and CheckConsistency work.
 * The two static fakes preset the item row instead, so that a cell can be shown or paid for
 * without an entry in the item table.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One cell of a shop in the older form, which has single items instead of slots.</summary>
[ProtoContract]
public class ShopItemDBEntity
{
    /// <summary>
    /// Caches for ItemExcel and PriceExcel, without member numbers, so they aren't sent. Assigning
    /// itemId or priceId doesn't clear them; AbsorbData does.
    /// </summary>
    private ShopItemExcelEntity? itemRow;
    private ShopPriceExcelEntity? priceRow;

    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public string shopId { get; set; } = "";
    [ProtoMember(35)] public string groupId { get; set; } = "";
    [ProtoMember(40)] public string itemId { get; set; } = "";
    [ProtoMember(50)] public string itemName { get; set; } = "";
    [ProtoMember(70)] public string priceId { get; set; } = "";
    [ProtoMember(80)] public int slotIndex { get; set; }
    [ProtoMember(90)] public int purchaseTimeLeft { get; set; }
    [ProtoMember(100)] public bool isCellOpen { get; set; }

    public ShopItemDBEntity() { }

    public ShopItemDBEntity(ShopItemExcelEntity row, string shopId, string playerKey)
    {
        PlayerKey = playerKey;
        // The cell starts open; AddNewItems overrides that in its initializer when no card was
        // found.
        Content = (shopId, row.groupId, row.itemId, row.itemName, row.priceId, row.slotIndex, row.purchaseTimeLeft, true);
    }

    public bool isBought => purchaseTimeLeft < 1;

    /// <summary>
    /// Only a found row is kept, so an unknown id is looked up again on each call.
    /// </summary>
    public ShopItemExcelEntity? ItemExcel => itemRow ??= ShopItemExcelManager.Instance.GetDataByID(itemId);

    public ShopPriceExcelEntity? PriceExcel => priceRow ??= ShopPriceExcelManager.Instance.GetDataByID(priceId);

    /// <summary>
    /// Getter and setter must list the members in the same order, since swapped strings would still
    /// compile. Key and PlayerKey are left out, so copying and comparing ignore whose cell it is.
    /// </summary>
    private (string, string, string, string, string, int, int, bool) Content
    {
        get => (shopId, groupId, itemId, itemName, priceId, slotIndex, purchaseTimeLeft, isCellOpen);
        set => (shopId, groupId, itemId, itemName, priceId, slotIndex, purchaseTimeLeft, isCellOpen) = value;
    }

    /// <summary>A free cell that shows a card; <c>null</c> for an unknown card.</summary>
    public static ShopItemDBEntity? FakeCardItem(int id, int quantity) => BaseCardExcelManager.Instance.GetDataByID(id) is not { } card ? null : new()
    {
        itemName = $"{id}",
        priceId = "free",
        itemRow = new()
        {
            itemId = "fake",
            rarity = card.rarityType,
            itemName = "N/A",
            quantityMultiplicand = quantity == 0 ? 1 : quantity,
            multiplierId = "originalValue",
            priceId = "free",
            itemImageName = "none",
        },
    };

    /// <summary>
    /// Only the item row is set. The cell's own ids, name and price id aren't taken from it.
    /// </summary>
    public static ShopItemDBEntity FakeForPayment(ShopItemExcelEntity itemExcel) => new() { itemRow = itemExcel };

    public static int SortBySlotIndex(ShopItemDBEntity x, ShopItemDBEntity y) => x.slotIndex.CompareTo(y.slotIndex);

    /// <summary>
    /// Without a price row the total is 0; without an item row the price is worked out for a
    /// quantity of 0.
    /// </summary>
    public int GetTotalPrice(PlayerDBEntity player) => PriceExcel?.PriceOf(ItemExcel?.quantity(player) ?? 0) ?? 0;

    /// <summary>
    /// Succeeds only for a card item whose name is a number. For the itemNotFound name parsing
    /// fails, and cardId is 0.
    /// </summary>
    public bool TryParseItemName(out int cardId)
    {
        cardId = 0;
        return ItemExcel?.itemType == EShopItemType.Card && int.TryParse(itemName, out cardId);
    }

    public void AbsorbData(ShopItemDBEntity item)
    {
        // The ids change here, so both cached rows have to be dropped, or the cell would go on
        // showing the old item and price.
        Content = item.Content;
        itemRow = null;
        priceRow = null;
    }

    public bool CheckConsistency(ShopItemDBEntity otherItem) => Content == otherItem.Content;

    public override string ToString() =>
        $"ShopIemDBEntity: playerKey ={PlayerKey}; shopId ={shopId}; itemId = {itemId}; itemName ={itemName}; priceId ={priceId}; slotIndex ={slotIndex}; "
        + $"leftPurchasedTime ={purchaseTimeLeft}, isCellOpen ={isCellOpen}";
}

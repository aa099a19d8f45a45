/*
 * Holds a player's instance of a shop: its period, its purchase limit and its slots. It starts
 * from a table row or from serialized data, and finds its table rows again through shopId when
 * they are first needed. The time queries compare endDate with TimeControl's clock, and AbleToBuy
 * combines the shop's own limit with those of its slots. DeepClone relies on AbsorbForDB for the
 * plain values and then copies the slots one by one.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A shop that is open for a player for some time.</summary>
[ProtoContract]
public class ShopMainDBEntity
{
    /// <summary>
    /// Looked up by shopId on first use and then kept, so shopId has to be set before ShopMainExcel
    /// is read.
    /// </summary>
    private ShopMainExcelEntity? shopMainExcel;
    private ShopMainGroupExcelEntity? shopMainGroupExcel;
    /// <summary>
    /// No real remaining time is this low, so the first call of GetRemainTimeText has to format the
    /// text.
    /// </summary>
    private TimeSpan shownRemainTime = TimeSpan.MinValue;
    private string remainTimeText = "";

    [ProtoMember(10)] public int shopKey { get; set; }
    [ProtoMember(20)] public string playerKey { get; set; } = "";
    [ProtoMember(30)] public string shopId { get; set; } = "";
    [ProtoMember(40)] public EShopType shopType { get; set; }
    [ProtoMember(50)] public DateTime startDate { get; set; }
    [ProtoMember(60), EndTime] public DateTime endDate { get; set; }
    /// <summary>Its place among the shops; a negative one isn't shown.</summary>
    [ProtoMember(70)] public int sequnce { get; set; }
    /// <summary>Negative for no limit.</summary>
    [ProtoMember(80)] public int totalBuyableCount { get; set; }
    [ProtoMember(90)] public int totalBoughtCount { get; set; }
    /// <summary>Known on this device alone.</summary>
    public bool isClosed { get; set; }
    [ProtoMember(100)] public bool isSeen { get; set; }
    /// <summary>By slot index.</summary>
    [ProtoMember(1000)] public Dictionary<int, ShopSlotDBEntity> slotTable { get; set; } = [];

    /// <summary>
    /// Used by DeepClone, and by the serializer, which fills the properties afterwards.
    /// </summary>
    public ShopMainDBEntity() { }

    /// <summary>
    /// Leaves the player, the key and the slots for the caller to fill in.
    /// </summary>
    public ShopMainDBEntity(ShopMainExcelEntity row)
    {
        shopId = row.shopId;
        shopType = row.shopType;
        startDate = row.startDate;
        endDate = row.endDate;
        sequnce = row.sequence;
        totalBuyableCount = row.totalBuyableCount;
    }

    public ShopMainExcelEntity? ShopMainExcel => shopMainExcel ??= GetExcel();

    public ShopMainGroupExcelEntity? ShopMainGroupExcel =>
        shopMainGroupExcel ??= ShopMainExcel is { } row ? ShopMainGroupExcelManager.Instance.GetDataByID(row.shopMainGroupId) : null;

    public bool isOpen => !isClosed;

    /// <summary>Whether the second has passed that the end names.</summary>
    public bool hasEnded => TimeControl.GetNowTime() - endDate >= TimeSpan.FromSeconds(1);

    /// <summary>
    /// Turns false at endDate itself, whereas hasEnded turns true one second later. With an end at
    /// 12:00:00, both are false at 12:00:00.5.
    /// </summary>
    public bool isInShowedTime => endDate > TimeControl.GetNowTime();

    /// <summary>
    /// With an end at 12:00 this holds after 11:00 and before 12:00, both exclusive.
    /// </summary>
    public bool isNearEndTime => isInShowedTime && endDate < TimeControl.GetNowTime().AddHours(1);

    /// <summary>A limit of the whole shop holds as long as one of its slots has something left.</summary>
    public bool AbleToBuy =>
        totalBuyableCount < 0 || slotTable.Values.Any(static slot => slot.AbleToBuy) && totalBoughtCount < totalBuyableCount;

    /// <summary>Whether the player could pay for anything that is left in it. Only such shops are offered by popups that open by themselves.</summary>
    public bool IsAffordableFor(PlayerData playerData) =>
        slotTable.Values.All(slot => !slot.AbleToBuy || new BuyShopItemGOP(slot, shopId).CanPay(playerData));

    /// <summary>
    /// Sold-out slots count too, since only the items are compared.
    /// </summary>
    public bool Sells(EShopItemType type, string name) =>
        slotTable.Values.Any(slot => slot.itemList.Exists(item => item.rewardType == type && item.itemName == name));

    public ShopMainExcelEntity? GetExcel() => ShopMainExcelManager.Instance.GetDataByID(shopId);

    /// <summary>Cached for one second.</summary>
    public string GetRemainTimeText()
    {
        var remain = endDate - TimeControl.GetNowTime();
        // Compares whole seconds, so the text is formatted again only when the second changes:
        // 61.9 and 61.2 seconds both count as 61.
        if (remain.Ticks / TimeSpan.TicksPerSecond == shownRemainTime.Ticks / TimeSpan.TicksPerSecond) return remainTimeText;
        shownRemainTime = remain;
        return remainTimeText = TimeControl.GetTimeFormatShort(remain, showZero: true);
    }

    /// <summary>
    /// Ignores shopKey, the purchase counts and the slots. Dates may differ by less than a second:
    /// 0.4 seconds apart is the same shop, a full second is not.
    /// </summary>
    public bool isSame(ShopMainDBEntity data) =>
        playerKey == data.playerKey
        && shopId == data.shopId
        && shopType == data.shopType
        && sequnce == data.sequnce
        && (startDate - data.startDate).Duration() < TimeSpan.FromSeconds(1)
        && (endDate - data.endDate).Duration() < TimeSpan.FromSeconds(1);

    /// <summary>
    /// Leaves shopKey, isSeen, isClosed and slotTable as they are, so the receiving shop keeps its
    /// own key and slots.
    /// </summary>
    public void AbsorbForDB(ShopMainDBEntity other)
    {
        playerKey = other.playerKey;
        shopId = other.shopId;
        shopType = other.shopType;
        startDate = other.startDate;
        endDate = other.endDate;
        sequnce = other.sequnce;
        totalBuyableCount = other.totalBuyableCount;
        totalBoughtCount = other.totalBoughtCount;
    }

    public ShopMainDBEntity DeepClone()
    {
        var clone = new ShopMainDBEntity();
        clone.AbsorbForDB(this);
        foreach (var (index, slot) in slotTable)
        {
            var copy = slot.DeepClone();
            // AbsorbForDB doesn't copy shopKey, so this is 0 here; a key given to the clone later
            // doesn't reach its slots.
            copy.shopMainKey = clone.shopKey;
            clone.slotTable[index] = copy;
        }
        return clone;
    }

    public override string ToString() =>
        $"\n[Start-Shop] key={shopKey},shopId={shopId}, type={shopType},date={startDate} ~ {endDate} \n\n{string.Concat(slotTable.Values)}[End-Shop]";
}

/*
 * Describes one offer in a player's shop: its items, its payment, its purchase limit and its
 * bonuses. A slot is built from a row of the slot table or from a gift row, and excelGroupId
 * records which, as gifts carry a fixed marker instead of a row id. The constructors leave price
 * and items open; SetPrice, in the other part of the class, fills in the price. That part also
 * works out the current price and bonus from the values stored here. The comparisons share
 * HasSamePrice, and each adds conditions of its own.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A slot of a player's shop: what lies in it and what it costs.</summary>
[ProtoContract]
public partial class ShopSlotDBEntity
{
    /// <summary>
    /// Marks a gift, so that IsDiscontinued can tell a slot that never had a row from one whose row
    /// is gone.
    /// </summary>
    private const string NoGroup = "N/A";

    /// <summary>
    /// Filled on the first successful read of excel, so excelGroupId has to be set before that.
    /// </summary>
    private ShopSlotContentExcelEntity? m_excel;

    [ProtoMember(10)] public int slotKey { get; set; }
    [ProtoMember(20)] public int shopMainKey { get; set; }
    /// <summary>The slot's index in its shop.</summary>
    [ProtoMember(30)] public int sequence { get; set; }
    /// <summary>The id of its row in the table of slots; gifts have none there.</summary>
    [ProtoMember(40)] public string excelGroupId { get; set; } = "";
    /// <summary>Negative for no limit.</summary>
    [ProtoMember(50)] public int buyAbleCount { get; set; }
    [ProtoMember(60)] public int boughtCount { get; set; }
    [ProtoMember(70)] public EShopPayment paymentType { get; set; }
    /// <summary>
    /// SetPrice leaves this alone for cash and advertisements, where paymentStrParam names what is
    /// needed. CurrentPrice replaces it while a discount runs.
    /// </summary>
    [ProtoMember(80)] public int priceQuantity { get; set; }
    /// <summary>The product for cash, the token for an advertisement.</summary>
    [ProtoMember(90)] public string paymentStrParam { get; set; } = "";
    /// <summary>Only shown; the price has it already.</summary>
    [ProtoMember(100)] public float discountValue { get; set; }
    /// <summary>Known on this device alone.</summary>
    public bool isClosed { get; set; }
    [ProtoMember(110)] public int firstBonusPercentage { get; set; }
    /// <summary>
    /// While this is true, BonusPercentage includes firstBonusPercentage: 100 here and a running
    /// newbie bonus of 50 make 150.
    /// </summary>
    [ProtoMember(120)] public bool firstBonusAvalible { get; set; }
    [ProtoMember(130)] public bool HasSeen { get; set; }
    [ProtoMember(140)] public bool newbieBonusAvalible { get; set; }
    [ProtoMember(145), EndTime] public DateTime newbieBonusEndTime { get; set; }
    [ProtoMember(150)] public string timeLimitPaymentStrParam { get; set; } = "";
    /// <summary>
    /// The discount still holds at this very moment, as the comparisons with it are inclusive.
    /// </summary>
    [ProtoMember(155), EndTime] public DateTime timeLimitDiscountEndTime { get; set; }
    [ProtoMember(160)] public int giftGroupSequence { get; set; }
    [ProtoMember(1000)] public List<ShopSlotItemDBEntity> itemList { get; set; } = [];
    [ProtoMember(1010)] public int adSerialNumber { get; set; }
    /// <summary>The shop's id, set by the screens that list its slots.</summary>
    public string shopMainId { get; set; } = "";

    public ShopSlotDBEntity() { }

    public ShopSlotDBEntity(ShopSlotContentExcelEntity row)
    {
        sequence = row.slotIndex;
        excelGroupId = row.ID;
        buyAbleCount = row.purchaseTime;
        firstBonusPercentage = row.firstBonusPercentage;
        firstBonusAvalible = row.firstBonusPercentage > 0;
        discountValue = row.discountValue;
        // The bonus doesn't run yet: newbieBonusEndTime still has its default, which is long past,
        // until someone sets it.
        newbieBonusAvalible = row.newbieBonusPercentage > 0;
    }

    /// <summary>
    /// Both bonuses stay off, since nothing is copied for them from a gift row.
    /// </summary>
    public ShopSlotDBEntity(GiftSlotExcelEntity row)
    {
        sequence = row.sequence;
        excelGroupId = NoGroup;
        buyAbleCount = row.buyAbleCount;
        discountValue = row.discountValue;
    }

    /// <summary>
    /// A failed lookup isn't remembered, so a slot without a row searches again at each read.
    /// </summary>
    public ShopSlotContentExcelEntity? excel => m_excel ??= ShopSlotContentExcelManager.Instance.GetDataByID(excelGroupId);

    /// <summary>Its row has left the tables.</summary>
    public bool IsDiscontinued => excel == null && excelGroupId != NoGroup;

    /// <summary>
    /// With a limit of 3, two purchases leave one more and three leave none; a limit of 0 allows no
    /// purchase.
    /// </summary>
    public bool AbleToBuy => buyAbleCount < 0 || boughtCount < buyAbleCount;

    /// <summary>
    /// Looks at the time alone. An end that was never set is long past, so the regular parameter is
    /// returned.
    /// </summary>
    public string GetPaymentStrParam() =>
        TimeControl.GetNowTime() <= timeLimitDiscountEndTime ? timeLimitPaymentStrParam : paymentStrParam;

    /// <summary>
    /// Unlike isSame, this also compares the purchase limit and the closed state, but not the
    /// shop's key.
    /// </summary>
    public bool CheckClientDataConsistantWithServer(ShopSlotDBEntity clientData) =>
        HasSamePrice(clientData) && buyAbleCount == clientData.buyAbleCount && isClosed == clientData.isClosed;

    public bool isSame(ShopSlotDBEntity data) => shopMainKey == data.shopMainKey && HasSamePrice(data);

    /// <summary>
    /// Order matters: A, B differs from B, A. The counts are compared first because Zip stops at
    /// the shorter list, which would let A, B match A.
    /// </summary>
    public bool AreItemsTheSame(ShopSlotDBEntity data) =>
        itemList.Count == data.itemList.Count && itemList.Zip(data.itemList).All(static pair => pair.First.isSame(pair.Second));

    /// <summary>Takes what it sells from another slot, the items themselves included.</summary>
    public void AbsorbData(ShopSlotDBEntity copy)
    {
        excelGroupId = copy.excelGroupId;
        paymentType = copy.paymentType;
        priceQuantity = copy.priceQuantity;
        paymentStrParam = copy.paymentStrParam;
        firstBonusAvalible = copy.firstBonusAvalible;
        newbieBonusAvalible = copy.newbieBonusAvalible;
        firstBonusPercentage = copy.firstBonusPercentage;
        // The list is new but its items are shared: adding an item here doesn't affect the other
        // slot, while changing an item shows in both.
        itemList = [.. copy.itemList];
    }

    /// <summary>
    /// In contrast to AbsorbData, this takes the purchase count and leaves the items alone.
    /// </summary>
    public void AbsorbForDB(ShopSlotDBEntity other)
    {
        sequence = other.sequence;
        excelGroupId = other.excelGroupId;
        buyAbleCount = other.buyAbleCount;
        paymentType = other.paymentType;
        boughtCount = other.boughtCount;
        discountValue = other.discountValue;
        paymentStrParam = other.paymentStrParam;
        firstBonusAvalible = other.firstBonusAvalible;
        newbieBonusAvalible = other.newbieBonusAvalible;
        firstBonusPercentage = other.firstBonusPercentage;
    }

    public ShopSlotDBEntity DeepClone()
    {
        var clone = new ShopSlotDBEntity();
        clone.AbsorbForDB(this);
        foreach (var item in itemList)
        {
            var copy = item.DeepClone();
            copy.slotKey = slotKey;
            clone.itemList.Add(copy);
        }
        return clone;
    }

    /// <summary>The copy has the same items.</summary>
    public ShopSlotDBEntity DeepCopy() => (ShopSlotDBEntity)MemberwiseClone();

    /// <summary>
    /// Ascending by slot index, in the form that List.Sort accepts.
    /// </summary>
    public static int SortBySlotSequence(ShopSlotDBEntity x, ShopSlotDBEntity y) => x.sequence.CompareTo(y.sequence);

    /// <summary>The ladder of rewards that the slot gives access to.</summary>
    public EMissionChainType GetMissionChainTypeInSlot()
    {
        foreach (var item in itemList)
        {
            // An item whose name doesn't parse is skipped and the search goes on, so the first
            // valid chain wins.
            if (item.rewardType == EShopItemType.MissionChain && Enum.TryParse<EMissionChainType>(item.itemName, out var chain)) return chain;
        }
        return EMissionChainType.None;
    }

    public override string ToString()
    {
        var items = itemList.Count == 0 ? "------ itemList = EMPTY \n" : string.Concat(itemList.Select(static item => $"------ {item}\n"));
        return $"-- [Start-slot] shopKey={shopMainKey}, sequence={sequence}, groupId={excelGroupId}, buyAbleCount={buyAbleCount}, boughtCount={boughtCount}"
            + $" ,payment={paymentType}, price={priceQuantity}, paymentStr={paymentStrParam}, isClosed={isClosed}, "
            + $"first={firstBonusAvalible}\n{items}-- [End-Slot]\n\n";
    }

    /// <summary>
    /// Compares the regular offer only; bonuses and the time-limited discount have no influence on
    /// the result.
    /// </summary>
    private bool HasSamePrice(ShopSlotDBEntity other) =>
        sequence == other.sequence
        && excelGroupId == other.excelGroupId
        && paymentType == other.paymentType
        && priceQuantity == other.priceQuantity
        && paymentStrParam == other.paymentStrParam;
}

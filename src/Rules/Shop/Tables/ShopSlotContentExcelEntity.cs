/*
 * Describes one candidate for a slot of a shop and decides whether a player may be offered it. The
 * conditions are stored as lists of texts, which GetSlotConstarin parses on first use and keeps.
 * IsShopAvailableForPlayer and NeededToUpdate both work on that parsed list, the first needing all
 * conditions to hold, the second a single one that asks for a refresh. ShopSlotContentExcelManager
 * adds the checks of weekday and amount.
 */
using Morvia.Core.Data;
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A slot of a shop: what may lie in it, when, and for whom.</summary>
[ProtoContract]
public class ShopSlotContentExcelEntity : DataWithID<string>
{
    public const string TitleCategory = "ShopSlotTitleCategory";
    public const string InfoCategory = "ShopSlotInfoCategory";

    /// <summary>
    /// Derived from slotConstrainType and not serialised; a change to that list after the first use
    /// has no effect.
    /// </summary>
    private List<SlotConstarin>? _slotConstarin;

    [ProtoMember(1)] public string shopId { get; init; } = "";
    [ProtoMember(10)] public string groupId { get; init; } = "";
    [ProtoMember(20)] public int slotIndex { get; init; }
    [ProtoMember(35)] public List<StringList> slotConstrainType { get; init; } = [];
    [ProtoMember(60)] public int itemAmount { get; init; }
    /// <summary>
    /// Numbers of System.DayOfWeek, where Sunday is 0 and Saturday 6. With an empty list the row is
    /// offered on no day.
    /// </summary>
    [ProtoMember(70)] public List<int> dayOfWeek { get; init; } = [];
    [ProtoMember(80)] public int purchaseTime { get; init; }
    [ProtoMember(90)] public float discountValue { get; init; }
    [ProtoMember(100)] public bool allowFree { get; init; }
    [ProtoMember(110)] public string timeTableId { get; init; } = "";
    [ProtoMember(120)] public int firstBonusPercentage { get; init; }
    [ProtoMember(130)] public string slotContentIcon { get; init; } = "";
    [ProtoMember(135)] public string slotContentPrefab { get; init; } = "";
    [ProtoMember(137)] public string slotContentPrefabParam { get; init; } = "";
    [ProtoMember(140)] public int newbieBonusDuration { get; init; }
    [ProtoMember(145)] public int newbieBonusPercentage { get; init; }
    [ProtoMember(150)] public int timeLimitBonusDuration { get; init; }
    [ProtoMember(155)] public string timeLimitPriceID { get; init; } = "";
    [ProtoMember(160)] public string FocusShopItemID { get; init; } = "";
    /// <summary>
    /// A row that leaves this unset gets 0, which is ShopSlot_Packages and not ShopSlot_Empty.
    /// </summary>
    [ProtoMember(170)] public EShopSlotSpecialUIType slotSpecialUIType { get; init; }

    /// <summary>
    /// GetCertainSlotExcelByFullID compares with this text.
    /// </summary>
    public override string ID => $"{shopId}_{groupId}";

    /// <summary>Empty for most rows: only packages have texts of their own. A method, because the content check expects a text for every property.</summary>
    public string slotTitle() => Localizer.GetLocalization(TitleCategory, groupId);

    public string slotInfo() => Localizer.GetLocalization(InfoCategory, groupId);

    public string slotPromoteTitle() => Localizer.GetLocalization("ShopSlotPromoteTitleCategory", groupId);

    /// <summary>
    /// Zero if the token table has no row for timeTableId.
    /// </summary>
    public TimeSpan availableTime => AdTokenExcelManager.Instance.GetDataByID(timeTableId)?.availableTime ?? TimeSpan.Zero;

    /// <summary>
    /// Parse returns null for a cell without a known constraint name, and OfType drops those.
    /// </summary>
    public List<SlotConstarin> GetSlotConstarin() => _slotConstarin ??= [.. slotConstrainType.Select(SlotConstarin.Parse).OfType<SlotConstarin>()];

    /// <summary>
    /// Without conditions the slot is open to everyone. shopId goes along because a
    /// ShopMainBuyCount condition counts the purchases in this shop.
    /// </summary>
    public bool IsShopAvailableForPlayer(PlayerData playerData) => GetSlotConstarin().TrueForAll(rule => rule.IsMatchConstarin(playerData, shopId));

    /// <summary>
    /// Without conditions this is false.
    /// </summary>
    public bool NeededToUpdate(PlayerDBEntity player) => GetSlotConstarin().Exists(rule => rule.IsNeedUpdate(player));
}

public enum EShopSlotSpecialUIType
{
    ShopSlot_Empty = -1,
    ShopSlot_Packages = 0,
    ShopSlot_RegularSingle = 1,
    ShopSlot_RegularBigSingle = 2,
    ShopSlot_MonthlyReceiveDiamond = 3,
    ShopSlot_EloGrowingUp = 4,
    ShopSlot_Subscriptions = 5,
    ShopSlot_Gacha = 6,
    ShopSlot_RegularGachaTicket = 7,
}

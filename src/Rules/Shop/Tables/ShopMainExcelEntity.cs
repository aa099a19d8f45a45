/*
 * Works out from a shop's row whether the shop is open, and looks up its texts by shopId. For a
 * looping shop, GetIsOpen compares the latest start with the latest end, both of which
 * LatestRepeatOf moves to their last repeat; otherwise it checks the clock of TimeControl against
 * the two dates. Event shops have a test of their own, isEventOpen, which takes the time from its
 * caller and serves ShopMainExcelManager.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A shop: its kind, opening times and slots.</summary>
[ProtoContract]
public class ShopMainExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string shopId { get; init; } = "";
    [ProtoMember(20)] public EShopType shopType { get; init; }
    [ProtoMember(21)] public string shopMainGroupId { get; init; } = "";
    [ProtoMember(22)] public int intParam { get; init; }
    [ProtoMember(30)] public TimeSpan updateTimeSpan { get; init; }
    [ProtoMember(35)] public bool isActive { get; init; }
    [ProtoMember(40)] public DateTime startDate { get; init; }
    [ProtoMember(50)] public bool isLooping { get; init; }
    [ProtoMember(51)] public TimeSpan loopingTime { get; init; }
    [ProtoMember(52)] public DateTime endDate { get; init; }
    [ProtoMember(60)] public int sequence { get; init; }
    [ProtoMember(70)] public int totalBuyableCount { get; init; }
    [ProtoMember(80)] public string giftExcelId { get; init; } = "";
    [ProtoMember(90)] public string shopMainColorId { get; init; } = "";
    [ProtoMember(100)] public EShopShowItemsType showItemsType { get; init; }
    [ProtoMember(110)] public bool needShowTimeCounting { get; init; }

    public override string ID => shopId;

    public string shopMainTitle => Localizer.GetLocalization("ShopTitleCategory", shopId);

    /// <summary>A text can name when a weekly shop opens and closes.</summary>
    public string infoDescription => Localizer.GetLocalization("ShopInfoCategory", shopId).WithWeeklyTimes(startDate, endDate.AddSeconds(1));

    /// <summary>
    /// The end itself is excluded here, whereas GetIsOpen still counts it as open for a shop that
    /// doesn't loop. isActive and isLooping play no part.
    /// </summary>
    public bool isEventOpen(DateTime time) => shopType == EShopType.Event && startDate <= time && time < endDate;

    /// <summary>
    /// Without looping this is startDate itself, even while that lies in the future.
    /// </summary>
    public DateTime GetPrevStartTime() => LatestRepeatOf(startDate);

    /// <summary>The shop stays open through the second that its end names, so that it can begin anew without a gap.</summary>
    public DateTime GetPrevEndTime() => LatestRepeatOf(endDate.AddSeconds(1)).AddSeconds(-1);

    /// <summary>A looping shop is open if the last boundary that passed was a start, so its end must come before its next start.</summary>
    public bool GetIsOpen()
    {
        if (!isActive) return false;
        var now = TimeControl.GetNowTime();
        // Take a loop of 7 days that starts on Monday at 00:00 and ends on Wednesday at 23:59:59.
        // On Tuesday the last start is one day old and the last end six, so the shop is open; on
        // Thursday the end is the later one, so it is closed.
        return isLooping ? GetPrevStartTime() > GetPrevEndTime() : startDate < endDate && startDate <= now && now <= endDate;
    }

    private DateTime LatestRepeatOf(DateTime first)
    {
        // A loop of zero length would make the division below throw.
        if (!isLooping || loopingTime <= TimeSpan.Zero) return first;
        var (loops, rest) = Math.DivRem((TimeControl.GetNowTime() - first).Ticks, loopingTime.Ticks);
        // DivRem rounds towards zero, so a negative rest needs one loop less to reach a repeat
        // that has passed. With a loop of 7 days and a first time 3 days ahead, loops is 0 and
        // becomes -1, which gives 4 days ago.
        return first.AddTicks((rest < 0 ? loops - 1 : loops) * loopingTime.Ticks);
    }
}

/// <summary>
/// Rows store the number, so renumbering a value changes what existing rows mean.
/// </summary>
public enum EShopType
{
    Event = 0,
    DailyRefresh = 1,
    RegularChest = 2,
    RegularDiamond = 3,
    RegularCash = 4,
    Gift = 5,
    SharedGift = 6,
    RegularSoul = 7,
    DailyEmoji = 8,
    RegularPlayerItem = 9,
    ArenaUp = 10,
    BattleFail = 11,
    TopFortuneChest = 12,
    RookieGift = 13,
    MonthlyRestrict = 14,
    SelfReceiveReward = 15,
    Subscriptions = 16,
    CharacterSkin = 20,
    DiceSkin = 21,
    GuildShare = 22,
    DailyProtrait = 23,
    GiftGroup = 30,
    ReOpenShop = 31,
    Gacha = 32,
    RegularGachaTicket = 33,
    MultiplayerGacha = 34,
    MultiplayerGachaTicket = 35,
    CycleChest = 41,
}

public enum EShopShowItemsType
{
    None = 0,
    NormalHorizon = 1,
    NormalGrid = 2,
    NormalEvent = 3,
    ArenaLevelUp = 11,
    Weekend = 21,
    TopFortuneChest = 31,
}

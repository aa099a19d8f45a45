using Engine;

namespace ZarnGame.Client;

/// <summary>A rarity in the guide: the size of its requests, how much one member may give, and what a copy earns.</summary>
[NeedsRect]
public class GuideForUnionCard_SingleDonateReward : Component
{
    [Part] public Text rarityText = null!;
    [Part] public Text amountsText = null!;
    [Part] public Text gainMoneyText = null!;
    [Part] public Text gainExpText = null!;
    [Part] public Text gainDonationPointText = null!;

    public void Init(DonationRewardExcelEntity reward, int arenaLevel, DonationLimits limits)
    {
        var rarity = reward.donateCardRarityType;
        rarityText.Content = rarity.GetDisplayString();
        amountsText.Content = UnionTexts.Of("UIGuildForUnionCard", "Amounts", rarity.RequestLimit(arenaLevel), limits.CardsPerRequest(rarity),
            AvailabilityOf(rarity));
        gainMoneyText.Content = Counts.Times(reward.gainMoney);
        gainExpText.Content = Counts.Times(reward.gainExp);
        gainDonationPointText.Content = Counts.Times(reward.gainDonationPoint);
    }

    /// <summary>The days are the server's, so the player sees when they begin and end by their own clock.</summary>
    private static string AvailabilityOf(CardRarityType rarity)
    {
        const int Week = 7;
        HashSet<int> days = [.. DonationEventExcelManager.Instance.EventDic.Where(day => day.Value.ContainsKey(rarity)).Select(static day => (int)day.Key)];
        if (days.Count == Week) return UnionTexts.Of("UIGuildForUnionCard", "AvailableDailyText");
        return string.Join('\n',
            from first in days
            where !days.Contains((first + Week - 1) % Week)
            let end = Enumerable.Range(first + 1, Week).First(day => !days.Contains(day % Week))
            select UnionTexts.Of("UIGuildForUnionCard", "AvailableOnSundayText", TimeOf(first), TimeOf(end)));

        static string TimeOf(int day) => DateTimeExtension.InAnyWeek(day).GetWeeklyTime();
    }
}

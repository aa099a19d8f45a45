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
        bool isDaily = DonationEventExcelManager.Instance.EventDic.Values.All(day => day.ContainsKey(rarity));
        rarityText.Content = rarity.GetDisplayString();
        amountsText.Content = UnionTexts.Of("UIGuildForUnionCard", "Amounts", rarity.RequestLimit(arenaLevel), limits.CardsPerRequest(rarity),
            UnionTexts.Of("UIGuildForUnionCard", isDaily ? "AvailableDailyText" : "AvailableOnSundayText"));
        gainMoneyText.Content = $"x{reward.gainMoney}";
        gainExpText.Content = $"x{reward.gainExp}";
        gainDonationPointText.Content = $"x{reward.gainDonationPoint}";
    }
}

/*
 * Builds one text from the reward for the card's rarity and the player's use of two limits, copies
 * per request and points per day, then hands it to the description popup.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Says what a donation to a request earns, and how far the player's limits are used.</summary>
public class RequestedCardDescriptionBar : DescriptionPopup
{
    private const string LocalizeCate = "UIRequestCardDesBar";

    public void Init(RectTransform targetTransform, UnionAskingCardDBEntity targetAsking)
    {
        var player = Player;
        var (rarity, limits) = (CardRequestRules.RarityOf(targetAsking.CardID), DonationLimits.Of(player));
        // Without a reward row for the rarity, an empty one supplies the numbers.
        var reward = DonationRewardExcelManager.Instance.GetEntityByRarity(rarity) ?? new();
        var given = UnionPanel.unionData.DonatedCount(targetAsking.Key, player.playerDBEntity!.PlayerKey);
        // The pieces are joined without a separator, so any line break must come from the texts
        // themselves.
        var text = Line("GainTitle") + Line("GainMoney", reward.gainMoney) + Line("GainExp", reward.gainExp)
            + Line("GainDonatePoint", reward.gainDonationPoint) + Line("SingleDonateTime", given, limits.CardsPerRequest(rarity))
            + Line("DonatePointDaily", player.unionMemberData?.memberDBEntity?.DonationPointAcquiredDaily ?? 0, limits.DailyPoints);
        Init(targetTransform, text, EShowDirection.Vertical);
    }

    private static string Line(string id, params object[] values) => UnionTexts.Of(LocalizeCate, id, values);
}

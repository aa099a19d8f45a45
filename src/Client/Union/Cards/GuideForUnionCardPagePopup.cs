/*
 * Fills the guide each time it is shown, so that its numbers follow the player's present arena
 * level and limits. The general texts come first, then one block for each donation reward.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Explains requests and donations with the player's own limits and rewards.</summary>
public class GuideForUnionCardPagePopup : UIPopupBase
{
    private const string Category = "UIGuildForUnionCard";

    [Part] public Text RequestMadeTimeText = null!;
    [Part] public Text DonationLimitContentText = null!;
    [Part] public GuideForUnionCard_SingleDonateReward rewardPattern = null!;

    [NotCopied] private readonly List<GuideForUnionCard_SingleDonateReward> rewards = [];

    public override void OnShow()
    {
        base.OnShow();
        var player = Player;
        // Read once and passed to each block, so the general text and the rarities rest on the
        // same level and limits. The player's data must be loaded by now.
        var (arena, limits) = (player.playerDBEntity!.ArenaLV, DonationLimits.Of(player));
        RequestMadeTimeText.Content = UnionTexts.Of(Category, "Requests", GameDefinitions.Instance.UNION_ASKTIME_SPAN_IN_HOUR);
        DonationLimitContentText.Content = UnionTexts.Of(Category, "DailyLimit", arena, limits.DailyPoints);
        rewards.Fill(rewardPattern, DonationRewardExcelManager.Instance.GetAvailableDonation(), (block, row) => block.Init(row, arena, limits));
    }

    public void OnClick_ClosePopup() => Screens.ClosePopupDirectly<GuideForUnionCardPagePopup>();
}

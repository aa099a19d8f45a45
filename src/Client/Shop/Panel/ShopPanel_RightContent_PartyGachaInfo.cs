/*
 * Shows two ticket counts and explains the diamonds given back for them. The header calls
 * RefreshGachaNum when it fills the tab, without the jump, and again with it when tickets change.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The party tickets that the player holds and has bought, and what they get back for them.</summary>
[NeedsRect]
public class ShopPanel_RightContent_PartyGachaInfo : Component
{
    private const string Category = "MultiplayerShop";

    [Part] private RectTransform detailPanel = null!;
    [Part] private Image ticketImage = null!;
    [Part] private UI_ScrollingNumber currentTicketNum = null!;
    [Part] private UI_ScrollingNumber totalBoughtTicketNum = null!;

    /// <summary>
    /// Needs both the season and the player's own record in it; if either is missing the text is
    /// empty.
    /// </summary>
    public static string GetGiveBackDiamondText() => Player is { ffaMainData: { } season, ffaPlayerData: { } own }
        ? $"{Localizer.GetLocalization(Category, "DiamondGiveback")} {season.GetGivebackDiamondAmount(own)}"
        : "";

    public Transform GetTicketImageTrans() => ticketImage.Transform;

    public void RefreshGachaNum(bool shouldJumpNumberText)
    {
        // A player without the item or without a season record sees 0.
        Show(currentTicketNum, Player.playerItems.GetValueOrDefault(GameDefinitions.Instance.MULTI_PVP_REWARD_ITEM)?.itemNum ?? 0);
        Show(totalBoughtTicketNum, Player.ffaPlayerData?.boughtTicketCount ?? 0);

        void Show(UI_ScrollingNumber number, int value)
        {
            if (shouldJumpNumberText) number.SetNumber(value, shouldJump: true);
            else number.SetNumberForce(value);
        }
    }

    /// <summary>
    /// TrimEnd removes the two line breaks that would be left dangling when there is no giveback
    /// text.
    /// </summary>
    public void OnClick_TicketGivebackDiamondDescription() =>
        ShopPanel.Explain(detailPanel, $"{Localizer.GetLocalization(Category, "GachaGivebackText")}\n\n{GetGiveBackDiamondText()}".TrimEnd());
}

/*
 * Fills the card and then starts the share without a click. Open shows the popup and calls SetData
 * on it at once; OnShowOver follows when the card has appeared, and starts the screenshot tool.
 * The texts and the icon must be in place by then, for they are part of the picture.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A card with the player's rank, which shares a picture of itself as soon as it has appeared.</summary>
public class SingleBattle_ShareRankingPopup : UIPopupBase
{
    private const string Texts = "SingleBattleShareRanking";

    [Part] private SingleBattle_ShareRanking_ReferenceGroup worldRanking = null!;
    [Part] private SingleBattle_ShareRanking_ReferenceGroup friendRanking = null!;
    [Part] private Text rankingText = null!;
    [Part] private Text scoreText = null!;
    [Part] private Image rankIcon = null!;
    [Part] private ScreenShotAndShare screenShotAndShareTool = null!;

    public static void Open(string boardId, ELeaderBoardTarget target, int rank, long score)
    {
        if (Screens.PopupDirectly<SingleBattle_ShareRankingPopup>() is { } popup) popup.SetData(boardId, target, rank, score);
    }

    public void SetData(string boardId, ELeaderBoardTarget target, int rank, long score)
    {
        rankingText.Content = $"{rank}";
        scoreText.Content = $"{score}";
        var range = LeaderboardRangeExcelManager.Instance.GetExcelByRank(boardId, rank, -1);
        // If no range is found for the rank, or it names no icon, the fixed icon is used.
        rankIcon.Sprite = StaticDataGetter.LoadLeaderboardRankIconSprte(range?.PopupLargeIconName ?? "EventRankLargeNone");

        // Only the board of top players has a card of its own; the others share the second one and
        // differ in the banner text.
        var isWorld = target == ELeaderBoardTarget.TopPlayers;
        worldRanking.SetActive(isWorld);
        friendRanking.SetActive(!isWorld);
        (isWorld ? worldRanking : friendRanking).SetBannerText(Localizer.GetLocalization(Texts, target switch
        {
            ELeaderBoardTarget.TopPlayers => "BannerWorldDown",
            ELeaderBoardTarget.Guild => "BannerGuildDown",
            ELeaderBoardTarget.SocialNetFriends => "BannerSNFriendDown",
            _ => "BannerFriendDown",
        }));
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        // The popup may have been closed while it was still appearing.
        if (IsShow) OnPressedShareButton();
    }

    public void OnPressedShareButton() => screenShotAndShareTool.Onclick_Share();

    public void ClosePanel() => Screens.ClosePopupDirectly<SingleBattle_ShareRankingPopup>();
}

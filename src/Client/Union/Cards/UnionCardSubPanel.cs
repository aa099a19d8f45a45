using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The card tab: the player's own request, the union's open requests, and today's donation points.</summary>
public partial class UnionCardSubPanel : UnionSubPanel
{
    private const int NewsPriority = 10;
    private const int OwnRequestPriority = 5;

    /// <summary>The arrow to the top shows once the list is scrolled down this far.</summary>
    private const float ArrowDistance = 100;

    [Part] public ScrollView scrollRect = null!;
    [Part] public NewCardRequestObject requestPattern = null!;
    [Part] public SceneObject noRequests = null!;
    [Part] public SceneObject toBottomObject = null!;
    [Part] public NotFilledImgProgressBarPanel donatePtBar = null!;
    [Part] public Transform donatePtIcon = null!;

    [NotCopied] private readonly List<NewCardRequestObject> entries = [];

    /// <summary>
    /// The requests that were open at some time since the tab was opened. A finished one keeps its place, for otherwise the next would
    /// move under the pointer and get the copy.
    /// </summary>
    [NotCopied] private List<UnionAskingCardDBEntity> listed = [];

    /// <summary>The points that the bar shows.</summary>
    [NotCopied] private int rememberDonationPoint;

    /// <summary>The open requests that others have made since the player last looked.</summary>
    public static int NonSeenDonateRecord => OpenRequests.Count(static request =>
        request.AskTime > Player.playerDBEntity!.LastReadUnionCardMsgTime && !UnionUIHelper.Instance.IsSelf(request.AskingPlayerKey));

    /// <summary>The requests that the player can give to now.</summary>
    public static int CanDonateCardNumber => OpenRequests.Count(static request => new UnionCard_DonateCardGOP(request.Key).check(Player).IsGeneralSuccsess());

    private static IEnumerable<UnionAskingCardDBEntity> OpenRequests => UnionPanel.unionData.askingCards.Values.Where(static request => request.IsOpen);

    private static int PointsToday => Player.unionMemberData?.memberDBEntity?.DonationPointAcquiredDaily ?? 0;

    public override void Show()
    {
        base.Show();
        listed = [];
        MarkAsRead();
    }

    public override void RefreshData()
    {
        RefreshContent();
        RefreshTitle();
        UpdateDonationPointDirectly();
    }

    public override void UpdateCardRequestObject()
    {
        if (!isShow) return;
        RefreshContent();
        RefreshTitle();
        // Points that rose are on their way to the bar; they only fall at midnight.
        if (PointsToday < rememberDonationPoint) UpdateDonationPointDirectly();
        MarkAsRead();
    }

    public override void UpdateCardRequestTitle()
    {
        if (isShow) RefreshTitle();
    }

    public override void UpdateOwnHint(out bool ShowHint, out string stringToShowInHint, out Sprite? spriteToShow, out int priority)
    {
        base.UpdateOwnHint(out ShowHint, out stringToShowInHint, out spriteToShow, out priority);
        if (!UnionPanel.unionData.hasUnionData) return;
        if (NonSeenDonateRecord is > 0 and var unseen)
        {
            ShowHint = true;
            stringToShowInHint = $"{unseen}";
            spriteToShow = StaticDataGetter.LoadHintIcon("RedHintCircle");
            priority = NewsPriority;
        }
        else if (StateNow() is AskCardState.CanRequest or AskCardState.CanReceive)
        {
            ShowHint = true;
            stringToShowInHint = "1";
            spriteToShow = StaticDataGetter.LoadHintIcon("GreenHintCircle");
            priority = OwnRequestPriority;
        }
    }

    public void UpdateDonationPointDirectly()
    {
        var limit = DonationLimits.Of(Player).DailyPoints;
        donatePtBar.UpdateBar(rememberDonationPoint = Math.Min(PointsToday, limit), limit);
        if (rememberDonationPoint == 0) donatePtBar.SetText(UnionTexts.Get("DonationYet"));
        else if (PointsToday >= limit) donatePtBar.SetText(UnionTexts.Get("DonationLimit"));
    }

    /// <summary>Lets the points that the bar doesn't show yet fly to it.</summary>
    public void UpdateDonationPointSmoothly(Vector3 startPosition)
    {
        var gain = Math.Abs(PointsToday - rememberDonationPoint);
        if (gain == 0 || DisplayerHandler.Instance.CreateConvergenceEffect2(
            gain, startPosition, donatePtIcon.Position, FinalRewardType.DonationPoint, subCallback: Arrived, endCallback: Arrived) == null)
            UpdateDonationPointDirectly();

        void Arrived()
        {
            if (this != null && Player.playerDBEntity is not null) UpdateDonationPointDirectly();
        }
    }

    public void OnClick_ToTop()
    {
        scrollRect.Velocity = Vector2.Zero;
        scrollRect.VerticalPosition = 1;
        Onscroll();
    }

    public void Onscroll() => toBottomObject.Active = scrollRect.Content!.AnchoredPosition.Y > ArrowDistance;

    public void Onclick_ShowInfoPanel() => Screens.PopupDirectly<GuideForUnionCardPagePopup>();

    private static void MarkAsRead()
    {
        if (NonSeenDonateRecord > 0) ConnectionController.Instance.SendReadUnionCardMsgRequest();
    }

    private void RefreshContent()
    {
        var known = UnionPanel.unionData.askingCards;
        listed =
        [
            .. listed.Select(request => known.GetValueOrDefault(request.Key, request)),
            .. OpenRequests.ExceptBy(listed.Select(static request => request.Key), static request => request.Key).OrderBy(static request => request.Key),
        ];
        entries.Fill(requestPattern, listed, static (entry, request) => entry.SetData(request));
        noRequests.Active = listed.Count == 0;
        Onscroll();
    }
}

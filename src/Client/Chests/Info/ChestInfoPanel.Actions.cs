/*
 * Decides which actions the chest popup offers, and carries them out. InitButton hides both
 * buttons and then, by display type and chest status, offers to collect, to start the countdown,
 * or to open for diamonds with queueing or shortening as a second action. ShowCountdown keeps a
 * running countdown current and swaps the paid opening for a free one when the time is up. Offer
 * and OfferSecond set a button's action and texts together, so later changes to its look must
 * follow them.
 */
using Engine;

namespace ZarnGame.Client;

public partial class ChestInfoPanel
{
    private const string Category = "UIChestCategory";
    private const float ErrorSeconds = 1.5f;
    /// <summary>
    /// Taken off the paper's height when no action or progress is shown.
    /// </summary>
    private const float ActionsHeight = 104;

    /// <summary>The main action: start the countdown, open for diamonds, or collect.</summary>
    [Part] public ButtonAnimationComponent OperateButton = null!;
    [Part] public Text topicText = null!;
    [Part] public Image diamondImage = null!;
    [Part] public Text requireResText = null!;

    /// <summary>The second action: queue the chest, or shorten its countdown.</summary>
    [Part] public ButtonAnimationComponent AdButton = null!;
    [Part] public Text adRequireResText = null!;

    /// <summary>Says whether the second action takes an ad.</summary>
    [Part] public Text adCostText = null!;
    [Part] public Text fullChestText = null!;

    [NotCopied] private Action? collectMission;
    /// <summary>
    /// The seconds last written, or null to make the next ShowCountdown write in any case.
    /// </summary>
    [NotCopied] private long? shownSeconds;
    /// <summary>
    /// The paper's height before any change. InitButton always starts from it, so repeated calls
    /// don't shrink the paper further.
    /// </summary>
    [NotCopied] private float fullHeight;

    protected override void OnCreated() => fullHeight = realInfoPanel.Height;

    public void Onclick_QueueChest() =>
        ConnectionController.Instance.SendReserveOpenChestRequest(myChest.Key, ReserveChestResourceType.Priviledge, AdRules.NoAdKey, isRewarded: false);

    public void Onclick_InsertSortByAd() => AfterAd((key, adKey, isRewarded) =>
        ConnectionController.Instance.SendReserveOpenChestRequest(key, ReserveChestResourceType.Ad, adKey, isRewarded));

    /// <summary>
    /// A reward is passed on only together with an ad record: with NoAdKey the request says false
    /// even if isRewarded is true.
    /// </summary>
    public void Onclick_ReduceTimeByAd()
    {
        // Checked before the ad starts, so that nobody watches one for a chest that was already
        // shortened.
        if (myChest.HasReduce) Screens.ShowErrorMessage(GameOPResultCode.ADToken_ChestHasReduced, ErrorSeconds);
        else AfterAd(
            (key, adKey, isRewarded) => new ReduceChestTimeRequestAndResponseHandler(
                key, ReduceChestTimeResourceType.Ad, null, adKey, isRewarded && adKey != AdRules.NoAdKey).Send());
    }

    private void AfterAd(Action<int, int, bool> send)
    {
        // Read before the ad runs, so the request is still for this chest if the popup has moved
        // on to another by then.
        var key = myChest.Key;
        AdKitIntegrator.Instance.ExecuteADFunction(
            AdPlacementType.reserveChest, Player, (_, record, isRewarded) => send(key, record?.key ?? AdRules.NoAdKey, isRewarded));
    }

    private void InitButton(EChestInfoDisplayType displayType)
    {
        // Both buttons start hidden, and the branches below switch on what they offer. An early
        // return therefore leaves no button from the chest shown before.
        OperateButton.Object.Active = AdButton.Object.Active = false;
        shownSeconds = null;
        // The paper ends with the words where no action or progress stands below them.
        realInfoPanel.Height = displayType is EChestInfoDisplayType.CrownHasNoData or EChestInfoDisplayType.MissionChestNotFinish
            ? fullHeight - ActionsHeight : fullHeight;
        fullChestText.Content = displayType switch
        {
            EChestInfoDisplayType.CrownHasNoData => Localizer.GetLocalization("UICrownChest", "HasNoMission"),
            EChestInfoDisplayType.MissionChestNotFinish => Localizer.GetLocalization("UIMissionChest", "MissionChest"),
            _ => "",
        };
        if (displayType == EChestInfoDisplayType.MissionChestFinish) Offer("Collect", null, "", CollectMission);
        if (displayType != EChestInfoDisplayType.Normal || myChest.ActiveStatus == EChestActiveStatus.IsOpening) return;

        var isIdle = myChest.ActiveStatus == EChestActiveStatus.Cycle_Idle;
        // An idle chest can start only while no other is counting. Otherwise it falls through to
        // the diamond price and the queue.
        if (isIdle && !MainChestPanel.CheckSomeChestIsCounting())
        {
            var time = TimeControl.GetTimeFormatShort(myChest.RemainingTime, showZero: false);
            Offer("StartUnlock", GameSprites.Get("Sprite/Reveal/Clock"), time, () => ConnectionController.Instance.SendCountDownRequest(myChest.Key));
            return;
        }
        Offer("OpenNow", StaticDataGetter.LoadRewardIconSmall("diamond"), $"{myChest.DiamondPrice}", ConfirmDiamonds);
        // Must follow Offer, which makes the button pressable. With 20 diamonds and a price of 30
        // it is greyed, unless the setting keeps it clickable; then ConfirmDiamonds reports the
        // failed check.
        OperateButton.SetInteractableAndGrey(
            Player.playerDBEntity!.AccountDiamond >= myChest.DiamondPrice || GameDefinitions.Instance.ALWAYS_CLICKABLE_WHEN_DIAMOND_NOT_ENOUGH);
        if (isIdle) OfferQueue();
        else OfferReduction();
    }

    /// <summary>Keeps the time left and the price of a running countdown up to date, and offers the chest once it is ready.</summary>
    private void ShowCountdown()
    {
        // A queued chest is left out even if its status is countdown.
        if (myChest.ActiveStatus != EChestActiveStatus.Cycle_Countdown || myChest.IsQueued) return;
        // Rounded up, so 0.2 seconds left still counts as 1 and 0 is reached only when no time is
        // left.
        var seconds = (long)Math.Ceiling(myChest.RemainingTime.TotalSeconds);
        // Texts and buttons are left alone until the second changes.
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        if (myChest.IsChestCountComplete)
        {
            fullChestText.Content = "";
            AdButton.Object.Active = false;
            // Replaces the button's action as well as its price, so a press no longer leads to
            // ConfirmDiamonds.
            Offer("OpenNow", null, Localizer.GetLocalization(Category, "Free"), OpenReadyChest);
            return;
        }
        fullChestText.Content = string.Format(
            Localizer.GetLocalization(Category, "OpensIn"), TimeControl.GetTimeFormatShort(TimeSpan.FromSeconds(seconds), showZero: false));
        requireResText.Content = $"{myChest.DiamondPrice}";
    }

    private void OpenReadyChest()
    {
        SetRewardStart();
        ConnectionController.Instance.SendOpenChestRequest(myChest.Key);
    }

    private void OfferQueue()
    {
        fullChestText.Content = Localizer.GetLocalization("ChestPopUp", "AnotherChestOpening");
        var caption = Localizer.GetLocalization(Category, "Reserve");
        // Queueing without an ad is offered if the player passes the subscription check. Otherwise
        // an ad can pay for it, but only while the queue is empty and ads are enabled. If neither
        // holds, just the text about the other chest remains.
        if (new Subscription_ReserveOpenChestGOP(myChest.Key).check(Player).IsGeneralSuccsess()) OfferSecond(caption, Onclick_QueueChest, needsAd: false);
        else if (MainChestPanel.CheckQueueChestNumber() == 0 && AdRules.IsAdKitEnable) OfferSecond(caption, Onclick_InsertSortByAd, NeedsAd());
    }

    private void OfferReduction()
    {
        // Nothing is offered for a queued chest, or for one that IsLongEnough turns down.
        if (myChest.IsQueued || !ReduceChestTimeGOP.IsLongEnough(myChest)) return;
        var cut = TimeControl.GetTimeFormatShort(GameDefinitions.Instance.CHEST_REDUCE_TIME_BY_AD, showZero: false);
        OfferSecond(string.Format(Localizer.GetLocalization(Category, "ReduceTimeText"), cut), Onclick_ReduceTimeByAd, NeedsAd());
        // A chest already shortened keeps a pressable button that looks disabled, so that a press
        // can show the reason. This and the "Used" text must come after OfferSecond, which resets
        // both.
        AdButton.SetInteractable(interactable: true, showInteractable: !myChest.HasReduce);
        if (myChest.HasReduce) adCostText.Content = Localizer.GetLocalization(Category, "Used");
    }

    private static bool NeedsAd() => AdKitIntegrator.Instance.WillShowAd(AdPlacementType.reserveChest, Player);

    private void Offer(string captionId, Sprite? costIcon, string cost, Action action)
    {
        OperateButton.Object.Active = true;
        OperateButton.SetInteractable(action, interactable: true, showInteractable: true);
        topicText.Content = Localizer.GetLocalization(Category, captionId);
        requireResText.Content = cost;
        // Without a cost icon the small chest icon is shown, as for a free opening or a
        // collection.
        diamondImage.Sprite = costIcon != null ? costIcon : StaticDataGetter.LoadRewardIconSmall("chest");
    }

    private void OfferSecond(string caption, Action action, bool needsAd)
    {
        AdButton.Object.Active = true;
        AdButton.SetInteractable(action, interactable: true, showInteractable: true);
        adRequireResText.Content = caption;
        adCostText.Content = Localizer.GetLocalization(Category, needsAd ? "WatchAd" : "Free");
    }

    private void ConfirmDiamonds()
    {
        var opening = new OpenChestByDiamondGOP(myChest.Key);
        // The check runs on the client first, so a refusal shows its error without a question or a
        // request.
        var result = opening.check(Player);
        if (!result.IsGeneralSuccsess())
        {
            Screens.ShowErrorMessage(result, ErrorSeconds);
            return;
        }
        // If the question can't be shown, nothing is sent and no diamonds are spent.
        if (Screens.PopupDirectly<TwoButtonPopUpPanel>() is not { } question) return;
        question.SetText(string.Format(Localizer.GetLocalization("ChestInfoUI", "OpenChestByDiamondWarning"), opening.requireDiamond));
        question.ButtonRightDel = () =>
        {
            SetRewardStart();
            // The countdown may have ended while the question was open.
            if (opening.chestToOpen.IsChestCountComplete) ConnectionController.Instance.SendOpenChestRequest(opening.chestKey);
            else ConnectionController.Instance.SendOpenChestByDiamondRequest(opening.chestKey);
        };
    }

    private void CollectMission()
    {
        SetRewardStart();
        collectMission?.Invoke();
    }

    /// <summary>
    /// Hands the saved click position to the lobby as the start position. Callers do this before
    /// they send or collect, so it is in place when the answer comes. Without a loaded lobby it
    /// does nothing.
    /// </summary>
    private void SetRewardStart()
    {
        if (MainPanel.Loaded is { } lobby) lobby.SetStartPos(savedClickPos);
    }
}

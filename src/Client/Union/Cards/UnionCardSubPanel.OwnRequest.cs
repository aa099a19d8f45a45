/*
 * Runs the section for the player's own card request. StateNow derives the state from the request
 * and the waiting time, and RefreshTitle stores it and switches the parts of the section to match.
 * OnFrame keeps the countdown current and refreshes the tab when the wait ends. The buttons send
 * requests to the server, whose answers may open the popup that reveals received copies.
 */
using Engine;
using static ZarnGame.Client.GetSingleCardPanel.ShowBeforeOrAfterDataUpdate;

namespace ZarnGame.Client;

// The player's own request: ask, wait for copies, collect them, wait for the next one.
public partial class UnionCardSubPanel
{
    /// <summary>The sections of the states <see cref="AskCardState.CanRequest"/> and <see cref="AskCardState.WaitingCD"/>.</summary>
    [Part] public SceneObject p1 = null!;
    [Part] public SceneObject p4 = null!;

    [Part] public CardRequestSubObject selfRequestingCard = null!;
    [Part] public SceneObject countDown = null!;
    [Part] public Text countDownText = null!;
    [Part] public SceneObject speedUpButton = null!;
    [Part] public Text diamondCount = null!;
    [Part] public SceneObject receiveButtonP3 = null!;

    /// <summary>Stands in for the receive button when nobody has given anything.</summary>
    [Part] public SceneObject completeButtonP3 = null!;

    /// <summary>
    /// The seconds last drawn, rounded up; OnFrame compares with them to redraw only on a change.
    /// </summary>
    [NotCopied] private int shownSeconds;

    public enum AskCardState
    {
        /// <summary>
        /// The value before the first RefreshTitle; StateNow does not return it.
        /// </summary>
        Init = 0,
        CanRequest = 1,
        IsRequestingNotFinish = 2,
        CanReceive = 3,
        WaitingCD = 4,
    }

    /// <summary>
    /// The state as last drawn, which can lag behind StateNow until the next refresh.
    /// </summary>
    [field: NotCopied]
    public AskCardState currentState { get; private set; }

    /// <summary>
    /// The wait counts from the request's own time, or from the player's last asking time if there
    /// is no request or it was sped up.
    /// </summary>
    private static WaitingTime CoolDown => CardRequestRules.WaitAfter(
        Player.unionAskingCard is { HasSpeedUp: false } own ? own.AskTime : Player.playerDBEntity!.LastAskCardTime);

    /// <summary>
    /// The order of the cases matters. A request made in another union is passed over first, even
    /// during the wait. An uncollected request with 3 of 10 copies is unfinished while the wait
    /// runs and can be received once it is over; with 10 of 10 it can be received at once. A
    /// collected, sped-up or missing request leaves only the wait to decide.
    /// </summary>
    public static AskCardState StateNow()
    {
        var isWaiting = !CoolDown.IsOver;
        return Player.unionAskingCard switch
        {
            { HasSpeedUp: false } own when own.UnionKey != Player.UnionKey => AskCardState.CanRequest,
            { HasSpeedUp: false, isAlreadyRecieve: false } own => isWaiting && !own.IsFull ? AskCardState.IsRequestingNotFinish : AskCardState.CanReceive,
            _ => isWaiting ? AskCardState.WaitingCD : AskCardState.CanRequest,
        };
    }

    public void OnClick_RequestCard() => SelectCardRequestPopup.Open();

    public void OnClick_ReceiveCard()
    {
        if (Player.unionAskingCard is { } own) ConnectionController.Instance.SendUnionReceiveRewardRequestNew(own.Key, static answer => Reveal(answer.reward));
    }

    public void OnClick_SpeedUp()
    {
        if (Screens.PopupDirectly<TwoButtonScalablePopUpPanel>() is not { } popup) return;
        var textId = currentState == AskCardState.WaitingCD ? "ResetNoRecordMessage" : "ResetMessage";
        // The price is worked out once, as the question opens, and its text does not count down.
        popup.SetText(UnionTexts.Of("UIUnionPanel", textId, CoolDown.DiamondPrice));
        popup.ButtonRightDel = static () =>
        {
            // A member's "Donate" lies behind the question.
            if (UnionPanel.Shown is { } panel) panel.IgnorePressesUntilPause();
            // Ending the wait can also bring copies; without a card reward Find gives null and
            // Reveal opens nothing.
            ConnectionController.Instance.SendUnionResetCoolDownRequestNew(static answer =>
                Reveal(answer.rewardDataToApply?.rewards.Find(static reward => reward.rewardType == FinalRewardType.SpecificCard)));
        };
    }

    protected override void OnFrame()
    {
        // Rounding up means 0.4 seconds still count as 1, so 0 is reached only when the wait is
        // over and the code goes on to the refresh below.
        if (!countDown.Active || Player.playerDBEntity is null || (int)Math.Ceiling(CoolDown.Remaining.TotalSeconds) == shownSeconds) return;
        if (!CoolDown.IsOver)
        {
            ShowCountDown();
            return;
        }
        RefreshData();
        ClientDataController.Instance.NotifyChanged(PlayerChange.Union);
    }

    /// <summary>Runs before the handler gives the player the copies.</summary>
    private static void Reveal(SingleFinalRewardData? copies)
    {
        if (copies is not { quantity: > 0 }) return;
        // Filled before it is shown, with the mode for player data that does not yet include the
        // copies.
        Screens.GetPopup<GetSingleCardPanel>().Init(copies, null, ShowBeforeDataUpdate);
        Screens.PopupDirectly<GetSingleCardPanel>();
    }

    private void RefreshTitle()
    {
        var (state, own) = (currentState = StateNow(), Player.unionAskingCard);
        p1.Active = state == AskCardState.CanRequest;
        p4.Active = state == AskCardState.WaitingCD;
        selfRequestingCard.Object.Active = state is AskCardState.IsRequestingNotFinish or AskCardState.CanReceive;
        countDown.Active = state is AskCardState.IsRequestingNotFinish or AskCardState.WaitingCD;
        // The request cannot be null here, as StateNow returns CanReceive only for an existing
        // one; the same holds for the unfinished state below.
        receiveButtonP3.Active = state == AskCardState.CanReceive && own!.ReceiveNumber > 0;
        completeButtonP3.Active = state == AskCardState.CanReceive && own!.ReceiveNumber == 0;
        if (selfRequestingCard.Object.Active) selfRequestingCard.SetData(own!.CardID, own.ReceiveNumber, own.TargetNumber);
        // After the day's last request, ending the wait would bring the player nothing.
        speedUpButton.Active = CardRequestRules.CanAskToday(Player);
        if (countDown.Active) ShowCountDown();
    }

    private void ShowCountDown()
    {
        // Read once, so the text, the stored seconds and the price belong to the same moment.
        var remaining = CoolDown.Remaining;
        shownSeconds = (int)Math.Ceiling(remaining.TotalSeconds);
        countDownText.Content = TimeControl.GetTimeFormatShort(remaining, showZero: true);
        diamondCount.Content = $"{WaitingTime.PriceOf(remaining)}";
    }
}

/*
 * Counts down the run's phases and starts its battle. A press on the button sends the start
 * request at once while free battles are left; otherwise it asks first and goes through the ad
 * kit, whose callback sends the request. The countdown runs each frame while the panel is shown,
 * but rewrites its texts only when the whole second differs from shownSeconds, which
 * RefreshChosenDeck clears to force a rewrite.
 */
using Engine;

namespace ZarnGame.Client;

// The countdown and the battle button.
public partial class SingleModeMatchMakingPanel
{
    [Part] private ButtonAnimationComponent battleButton = null!;
    [Part] private Text battleButtonText = null!;
    [Part] private Text remainParticipateTimeText = null!;
    [Part] private Text countDownText = null!;

    /// <summary>The texts are made again only when this changes.</summary>
    [NotCopied] private long? shownSeconds;

    private static int Fee => GameDefinitions.Instance.SINGLE_BATTLE_PARTICIPATE_FEE_DIAMOND;

    public void Onclick_U1S1()
    {
        if (nowEvent is null || InvalidObjects.Active) return;
        var start = new StartSingleModeBattleGOP(currentDeckKey, nowEvent);
        var isAllowed = start.check(Player).IsGeneralSuccsess();
        if (!start.exceedFreeTime)
        {
            StartBattle(adRecord: null, isRewarded: false);
            return;
        }

        var showsAd = AdKitIntegrator.Instance.WillShowAd(AdPlacementType.buySingleBattleTime, Player);
        Screens.Ask(Localizer.GetTextOrName("UISingleBattle", showsAd ? "ConfirmWatchAD" : "ConfirmFee", Fee), OnClick_WatchingAD);
        // A player who fails the check still sees the question, but its right button is greyed
        // out.
        if (Screens.currentPopup is TwoButtonPopUpPanel question) question.btnR.SetInteractableAndGrey(isAllowed);
    }

    public void OnClick_WatchingAD() => AdKitIntegrator.Instance.ExecuteADFunction(AdPlacementType.buySingleBattleTime, Player, callback_Ad);

    protected override void OnFrameWhileShown() => CountDownUpdateFunction();

    /// <summary>
    /// Only a successfully watched ad passes its record on. With any other result the request still
    /// goes out, with needAd false and AdRules.NoAdKey as its key.
    /// </summary>
    private void callback_Ad(EAdHandleResultType result, RewardedAdRecordDBEntity? adRecord, bool isRewarded) =>
        StartBattle(result == EAdHandleResultType.AdIsSuccessWatched ? adRecord : null, isRewarded);

    private void StartBattle(RewardedAdRecordDBEntity? adRecord, bool isRewarded)
    {
        if (nowEvent is null) return;
        new StartMatchmakingRequestAndResponseHandler(
            currentDeckKey, EGameMode.PvAISpecialSingleMode, [nowEvent.singleBattleId],
            needAd: adRecord is not null, adKey: adRecord?.key ?? AdRules.NoAdKey, isRewarded: adRecord is not null && isRewarded)
        {
            Fee = new StartSingleModeBattleGOP(currentDeckKey, nowEvent),
        }.Send();
    }

    private void CountDownUpdateFunction()
    {
        if (nowEvent is null)
        {
            battleButton.SetInteractableAndGrey(false);
            return;
        }

        var now = TimeControl.GetNowTime();
        var phase = nowEvent.GetState(now);
        var isOpen = phase == ESingleBattleState.OpeningTime;
        // Counts to the end of the opening time while the run is open, and to the end of the
        // reward time in any other phase.
        var left = (isOpen ? nowEvent.EndOfOpeningTime : nowEvent.EndOfRewardTime) - now;
        if (left < TimeSpan.Zero && Screens.currentPanel == this && IsShow)
        {
            Onclick_BackToMain();
            return;
        }
        // The cast drops the fraction, so 59.9 and 59.1 seconds both count as 59 and nothing below
        // runs again between them, the button's state included.
        if ((long)left.TotalSeconds == shownSeconds) return;

        shownSeconds = (long)left.TotalSeconds;
        countDownText.Content = Localizer.GetTextOrName(EventBoardRow.Texts, isOpen ? "CountingDown" : "Closing", TimeControl.GetTimeFormatShort(left, true));
        var free = StartSingleModeBattleGOP.FreeBattlesLeft(Player, nowEvent);
        remainParticipateTimeText.Object.Active = isOpen;
        remainParticipateTimeText.Content = Localizer.GetTextOrName(Texts, free > 0 ? "RemainFreeTrialText" : "FeeText", free > 0 ? free : Fee);
        // Outside the opening time, the name of the phase's refusal serves as the key of the
        // button's text.
        var caption = isOpen ? "SingleBattle_StartGame_OK" : $"{phase.RefusalOf(ESingleBattleState.ALLOW_StartGame)}";
        battleButtonText.Content = isOpen && free == 0
            ? Localizer.GetLocalization("UISingleBattle", "WatchAD")
            : Localizer.GetLocalization("UISingleModePreBattleGOP", caption);
        // Acts only when the state differs from the wanted one, so flipping it gives the wanted
        // one.
        if (battleButton.interactable != (isOpen && !InvalidObjects.Active)) battleButton.SetInteractableAndGrey(!battleButton.interactable);
    }
}

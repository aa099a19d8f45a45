/*
 * Keeps the state of the current run and draws the buttons and countdowns from it. SetData takes
 * the state from the run, and the base then calls ShowEndTime, which reads it. While the entry is
 * open, UpdateEndTime compares the stored state with the clock once a second: a change refreshes
 * everything, a run under way only moves its countdown, and otherwise the server is asked for
 * news.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The way to the solo event, with the time until its run ends or the next begins.</summary>
public class ChallengePrefab_SingleBattle : ChallengePrefabBase
{
    /// <summary>The leaderboard's button is grey until the player has this flag.</summary>
    private const string IntroducedFlag = "MentionSinglebattle";

    /// <summary>Between two requests while no run is under way.</summary>
    private const float AskingSeconds = 10;

    [Part] public ButtonAnimationComponent learderBoardBtn = null!;
    [NotCopied] private ESingleBattleState state = ESingleBattleState.BeforeStartTime;
    [NotCopied] private double nextRequestAt;
    /// <summary>
    /// The last whole second that was handled, which keeps the per-frame call from redoing its work
    /// within it.
    /// </summary>
    [NotCopied] private long shownSecond;

    public override int Order => 20;

    /// <summary>The tag comes back with each run.</summary>
    public override bool isShowNewTag =>
        Run is { canStartBattle: true } run && LocalData.clientFlagTable.GetValueOrDefault(ClientFlagKey) != $"{run.sequnceValue}";

    protected override string TextPrefix => "SingleBattle";

    private static SingleBattleMainDBEntity? Run => Player.SingleBattle_Current?.GetValueOrDefault(GameDefinitions.Instance.SINGLE_BATTLE_V1_ID);

    private static DateTime Now => TimeControl.GetNowTime();

    private bool IsUnderWay => state is ESingleBattleState.OpeningTime or ESingleBattleState.ClosingTime or ESingleBattleState.RewardTime;

    public override void SetData()
    {
        var run = Run;
        // Must be stored before the base call, which shows the times by it. No run counts as
        // BeforeStartTime, so ShowEndTime then doesn't touch the missing run.
        state = run?.GetState(Now) ?? ESingleBattleState.BeforeStartTime;
        base.SetData();
        learderBoardBtn.SetInteractableAndGrey(Player.HasFlag(IntroducedFlag) && run is not null);
        learderBoardBtn.Object.Active = GetIsOpen();
        // Without a run the button stays usable; with one, the run itself must allow a battle.
        startButton.SetInteractableAndGrey(run is null or { canStartBattle: true });
        if (run is { canReceiveReward: true }) startBtnText.Content = TextOf("BattleEndText");
    }

    public override void ShowEndTime()
    {
        endTimeObj.Active = state == ESingleBattleState.OpeningTime;
        // In the closing and reward times the countdown runs to the end of the reward time. At
        // most one of the two countdowns is shown.
        startTimeObj.Active = IsUnderWay && state != ESingleBattleState.OpeningTime;
        if (endTimeObj.Active) endTimeText.Content = Countdown("EndTimeFormat", Run!.EndOfOpeningTime);
        if (startTimeObj.Active) startTimeText.Content = Countdown("StartTimeText", Run!.EndOfRewardTime);
    }

    public override void UpdateEndTime()
    {
        var second = Now.Ticks / TimeSpan.TicksPerSecond;
        if (second == shownSecond || Run is not { } run) return;
        shownSecond = second;
        if (run.GetState(Now) != state)
        {
            SetData();
            // The lobby's button draws its hint from this entry's tag, which may have changed with
            // the state.
            UpdateMainRedHint();
        }
        else if (IsUnderWay) ShowEndTime();
        else AskForRun();
    }

    public override void SetNewTagObj()
    {
        if (Run is not { } run) return;
        // Overwrites the value where the base only adds a missing one: after run 7 is stored, run
        // 8 differs and shows the tag again.
        LocalData.clientFlagTable[ClientFlagKey] = $"{run.sequnceValue}";
        LocalData.ClientFlagsSetToPlayerPref();
    }

    public void OnClick_LeaderBoard() => Screens.PopupDirectly<SingleBattle_LeaderBoardPopup>();

    protected override void Open() => SingleModeMatchMakingPanel.Open();

    private static string Countdown(string textId, DateTime end) => string.Format(TextOf(textId), TimeControl.GetTimeFormatShort(end - Now, showZero: true));

    private void AskForRun()
    {
        // Asks at most once in ten seconds, and not while an answer is still due.
        if (Clock.RealTime < nextRequestAt || ConnectionController.Instance.IsAnswerDue<GetSingleBattleInfoRequest>()) return;
        nextRequestAt = Clock.RealTime + AskingSeconds;
        new GetSingleBattleInfoRequestAndResponseHandler(_ =>
        {
            // The answer comes later, when the entry may be gone.
            if (this != null) SetData();
        }).Send();
    }
}

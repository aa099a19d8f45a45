/*
 * Draws the lobby's tournament button from the held season data and the current time, and asks for
 * fresh data when the two no longer fit. OnFrame drives it: it compares the current second and
 * data with what was last drawn, redraws through UpdateAllState if they differ, and then decides
 * about a reload. UpdateAllState also stores the running phase in timeData, which the click
 * handler and IsOutdated read, so it has to run before them.
 */
using System.Globalization;
using Engine;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>The lobby's way into the tournament. It shows the phase with its deadline, and fetches the data that the passing of time has outdated.</summary>
[NeedsRect]
public class KnockoutMainButtonPanel : Component
{
    private static readonly TimeSpan ReloadInterval = TimeSpan.FromSeconds(10);

    [Part] private SceneObject areaRunning = null!;
    [Part] private Text knockout_desText = null!;
    [Part] private Text knockout_desTimeText = null!;
    [Part] private SceneObject FightEffect = null!;
    [Part] private SceneObject Normal_statePanel = null!;
    [Part] private Text txtNormalTab = null!;
    [Part] private SceneObject Match_statePanel = null!;
    [Part] private Text txtMatchTab = null!;
    [Part] private SceneObject areaReward = null!;

    [NotCopied] private KnockoutTimeDBEntity? timeData;
    /// <summary>
    /// Time of the last request this button sent, not of the last answer.
    /// </summary>
    [NotCopied] private DateTime lastReload;

    /// <summary>What the button was last drawn from; it changes at most once a second.</summary>
    [NotCopied] private (long Second, KnockoutForClientData? Data, KnockoutSignDBEntity? Sign) shown;

    /// <summary>
    /// Falls back to the next phase when none is running, so a round yet to come already shows the
    /// button. A sign-up counts just while it runs, and is not announced ahead.
    /// </summary>
    public void UpdateAllState()
    {
        var (fullData, now) = (Held, Now);
        timeData = fullData?.GetTimeRule(now);
        var phase = timeData ?? fullData?.GetNextTimeRule(now);
        areaReward.Active = phase?.FunctionRule == EKnockoutFunction.EndingReward;
        areaRunning.Active = phase?.FunctionRule == EKnockoutFunction.Fight || timeData?.FunctionRule == EKnockoutFunction.SignUp;
        if (!areaRunning.Active) return;

        // Past the check above, phase and the season data can't be null: one of the two conditions
        // held, and both read a phase that came from that data.
        var isSignUp = phase!.FunctionRule == EKnockoutFunction.SignUp;
        var isSignedUp = fullData!.playerSignUpData is { isSignUp: true };
        var own = NextMatch;
        knockout_desText.Content = TextOf(isSignUp ? "EndSignUpTime"
            : own is { IsWaiting: true } ? "StartMatchBy"
            : own is null && timeData is not null ? "MainBtn_EndBattleTime"
            : "NextBattleStartTimeTitle");
        // The player's own match comes first, then the end of the running phase, then the start of
        // the next one. With a round ending at 14:00 and an own match due until 13:30, the button
        // shows 13:30.
        knockout_desTimeText.Content = DateText(own?.Until ?? timeData?.finishTime ?? phase.startTime);
        // The effect calls for action, so it stops once the player has signed up during the
        // sign-up.
        FightEffect.Active = timeData is not null && !(isSignUp && isSignedUp);
        Normal_statePanel.Active = isSignUp && fullData.playerSignUpData is not null;
        txtNormalTab.Content = TextOf(isSignedUp ? "AlreadySignUp" : "StartSignUp");
        Match_statePanel.Active = own is not null;
        if (own is not null) txtMatchTab.Content = (own.Until - now).ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture);
    }

    public void OnClick_Running()
    {
        // Refreshes timeData first, because the phase may have changed since the last redraw.
        UpdateAllState();
        if (timeData?.FunctionRule == EKnockoutFunction.SignUp) Screens.PopupDirectly<NewKnockoutSignUpPopUp>();
        else if (NextMatch is { IsWaiting: true } own) GoToMatch(own.Fight);
        else if (Held is not null) Screens.ShowPanel<Knockout_SchedulePanel>();
    }

    public void OnClick_EndRecord() => Screens.ShowPanel<Knockout_RewardPanel>();

    protected override void OnFrame()
    {
        var state = (Now.Ticks / TimeSpan.TicksPerSecond, Held, Held?.playerSignUpData);
        if (state == shown) return;
        shown = state;
        UpdateAllState();
        // Duration makes the gap absolute: if the clock is set back by an hour, the gap counts as
        // an hour and does not block reloads until the clock catches up.
        if (Held is not { } data || !IsOutdated(data) || (Now - lastReload).Duration() < ReloadInterval) return;
        // Returning before lastReload is set keeps the request due, so it is tried again with the
        // next redraw once the lobby is free.
        if (MainPanel.Loaded is not { State: not LobbyState.Busy } || ConnectionController.IsInBattle) return;
        lastReload = Now;
        Reload();
    }

    /// <summary>No event tells of a new season, of the start of its sign-up, or of the draw.</summary>
    private bool IsOutdated(KnockoutForClientData data) => timeData?.FunctionRule == EKnockoutFunction.SignUp
        ? data.seasonData!.currentTimeStatus != timeData.sequence
        : Now > data.seasonData!.finishTime || data is { playerSignUpData.isSignUp: true, fightTable.Count: 0 };
}

/*
 * Compares the run's state with nowStatus on each frame while the popup is shown and has a run,
 * and restyles the board when the two differ. SetClock stores the state and sets balloons, tabs
 * and battle button from it; OnFrameWhileShown then writes the countdown to the end of that state.
 * The stored state also decides whether OnClick_GoBattle may start a battle, and is handed to the
 * rows of the board.
 */
using Engine;

namespace ZarnGame.Client;

// The run's phase: its clock, its look, and the way into a battle.
public partial class SingleBattle_LeaderBoardPopup
{
    [Part] private Text countDownText = null!;
    [Part] private ButtonAnimationComponent goBattleButton = null!;

    /// <summary>The look of a board whose ranks are final.</summary>
    [Part] private SceneObject balloons = null!;

    [NotCopied] private ESingleBattleState nowStatus = ESingleBattleState.OpeningTime;
    [NotCopied] private long? shownSeconds;

    public void SetClock()
    {
        if (battleDB is null) return;
        nowStatus = battleDB.GetState(TimeControl.GetNowTime());
        // Null equals no number of seconds, so the next frame rewrites the text even if the count
        // is unchanged while its word is not.
        shownSeconds = null;
        balloons.Active = nowStatus is not (ESingleBattleState.OpeningTime or ESingleBattleState.ClosingTime);
        foreach (var tab in tabs)
        {
            if (balloons.Active) tab.SwitchToPurple();
            else tab.SwitchToNormal();
        }
        ShowTabs(playSound: false);
        goBattleButton.SetInteractable(interactable: true, showInteractable: nowStatus == ESingleBattleState.OpeningTime);
    }

    public void OnClick_GoBattle()
    {
        if (nowStatus != ESingleBattleState.OpeningTime || battleDB is not { } run)
        {
            OnClick_NonGoBattle();
            return;
        }

        Screens.ClosePopupDirectly<SingleBattle_LeaderBoardPopup>(() =>
        {
            // The popup that this one was opened from would cover the panel.
            if (Screens.currentPopup is { } below) Screens.ClosePopupDirectly(below.GetType());
            if (Screens.currentPanel is SingleModeMatchMakingPanel panel) panel.Onclick_U1S1();
            else SingleModeMatchMakingPanel.Open(run);
        });
    }

    public void OnClick_NonGoBattle() => Toast("EventNotOpening");

    protected override void OnFrameWhileShown()
    {
        WatchSocialKit();
        if (battleDB is null) return;

        var now = TimeControl.GetNowTime();
        if (battleDB.GetState(now) != nowStatus) SetClock();
        var (word, end) = nowStatus switch
        {
            ESingleBattleState.OpeningTime => ("CountingDown", battleDB.EndOfOpeningTime),
            ESingleBattleState.ClosingTime => ("Calculating", battleDB.EndOfCloseTime),
            _ => ("Closing", battleDB.finishTime),
        };
        // Rounded down and held at -1: 0.4 seconds left give 0 and still show a time, while 0.1
        // seconds past the end give -1 and the out-of-date text. The limit also keeps the value
        // still afterwards, so the text isn't rewritten each second.
        var seconds = Math.Max(-1, (long)Math.Floor((end - now).TotalSeconds));
        if (seconds == shownSeconds) return;

        shownSeconds = seconds;
        countDownText.Content = seconds < 0 ? TextOf("OutOfDate") : TextOf(word, TimeControl.GetTimeFormatShort(TimeSpan.FromSeconds(seconds), true));
    }

    private static string TextOf(string id, params object[] values) => Localizer.GetTextOrName(EventBoardRow.Texts, id, values);

    private static void Toast(string id) => Screens.ShowLifeTimeMessage(TextOf(id));
}

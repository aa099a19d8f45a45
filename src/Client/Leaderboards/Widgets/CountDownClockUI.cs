/*
 * Shows the time left in an activity's current phase, or a detail text that its owner supplies.
 * SetActivity stores the activity and derives the phase, its wording and its end time; each frame
 * then checks for a new phase before it updates the clock. The texts are rebuilt only when the
 * whole second changes, so whatever alters them must first set shownSeconds to null.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Counts down to the end of an activity's current phase. Its picture changes in the last half hour of the open phase.</summary>
[NeedsRect]
public class CountDownClockUI : Component
{
    private const double ClosingSeconds = 1800;

    public Sprite? defaultClockSprite;
    public Sprite? closingClockSprite;

    /// <summary>Called when the activity enters another phase.</summary>
    [NotCopied] public Action? stateChangeNotify;
    [Part] private Text timeText = null!;
    [Part] private Text detailText = null!;
    [Part] private Image clockImage = null!;
    [NotCopied] private IActivityTimeState? storedDBEntity;
    /// <summary>
    /// The phase on display; CheckState compares the current one with it to notice a change.
    /// </summary>
    [NotCopied] private ESingleBattleState storedState;
    [NotCopied] private string countdownWord = "";
    /// <summary>
    /// The end of the stored phase, not always that of the whole activity.
    /// </summary>
    [NotCopied] private DateTime finishTime;
    [NotCopied] private Func<double, bool>? ShowDetailHideCountdownDelegate;
    [NotCopied] private Func<string?>? GetDetailTextDelegate;

    /// <summary>The texts are made again only when this changes.</summary>
    [NotCopied] private long? shownSeconds;

    public bool HasDelegate => ShowDetailHideCountdownDelegate is not null || GetDetailTextDelegate is not null;

    /// <summary>
    /// Takes over the current phase without calling stateChangeNotify, which reports only changes
    /// seen later by CheckState.
    /// </summary>
    public void SetActivity(IActivityTimeState? activity, bool hide = false)
    {
        storedDBEntity = activity;
        // Hiding by scale leaves the object active, so it can go on watching for phase changes.
        Transform.LocalScale = hide ? Vector3.Zero : Vector3.One;
        SetEventContent();
        ClockCountDown();
    }

    /// <param name="showDetail">Gets the seconds left, and says whether the detail text replaces the countdown.</param>
    public void SetDelegate(Func<double, bool>? showDetail, Func<string?>? getDetailText)
    {
        ShowDetailHideCountdownDelegate = showDetail;
        GetDetailTextDelegate = getDetailText;
        // Lets the new delegates take effect at once and not with the next second.
        shownSeconds = null;
        ClockCountDown();
    }

    protected override void OnFrame()
    {
        CheckState();
        ClockCountDown();
    }

    private void CheckState()
    {
        if (storedDBEntity is null || storedDBEntity.GetState(TimeControl.GetNowTime()) == storedState) return;
        // The new phase is stored before the callback runs, so the callback finds the clock up to
        // date and the change is reported once.
        SetEventContent();
        stateChangeNotify?.Invoke();
    }

    private void SetEventContent()
    {
        // Without an activity the former wording and end time stay.
        if (storedDBEntity is not { } activity) return;
        var now = TimeControl.GetNowTime();
        storedState = activity.GetState(now);
        // The new wording must appear even if the number of seconds happens to be the same.
        shownSeconds = null;
        (string wordId, finishTime) = storedState switch
        {
            ESingleBattleState.OpeningTime => ("CountingDown", activity.EndOfOpeningTime),
            ESingleBattleState.ClosingTime => ("Calculating", activity.EndOfCloseTime),
            _ => (activity.IsActivityLooping(now) ? "Closing" : "ClosingNotLooping", activity.EventFinishTime),
        };
        countdownWord = Localizer.GetLocalization("UISingleBattleLeaderBoard", wordId);
    }

    private void ClockCountDown()
    {
        var left = finishTime - TimeControl.GetNowTime();
        // Chosen before the early return below, so the picture does not wait for a new second.
        // Exactly 1800 seconds left already count as closing.
        clockImage.Sprite = storedState == ESingleBattleState.OpeningTime && left.TotalSeconds <= ClosingSeconds ? closingClockSprite : defaultClockSprite;
        // Floor and not a cast, which would turn -0.2 into 0: with 59.9 seconds left it shows 59,
        // and 0.2 seconds after the end it gives -1 and the out-of-date text.
        var seconds = (long)Math.Floor(left.TotalSeconds);
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        timeText.Content = seconds >= 0
            ? string.Format(countdownWord, TimeControl.GetTimeFormatShort(TimeSpan.FromSeconds(seconds), showZero: true))
            : Localizer.GetLocalization("UIGuildShoppingEvent", "OutOfDate");
        // Both delegates are asked at most once for each new second. Countdown and detail text are
        // never shown together.
        detailText.Object.Active = ShowDetailHideCountdownDelegate?.Invoke(left.TotalSeconds) == true;
        timeText.Object.Active = !detailText.Object.Active;
        if (GetDetailTextDelegate is not null) detailText.Content = GetDetailTextDelegate() ?? "";
    }
}

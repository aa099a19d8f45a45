/*
 * Derives an occurrence's state from the current time, and shows that state with the time left.
 * Show takes the occurrence and draws at once; after that each frame runs Tick, which rewrites the
 * display only when the state or the whole seconds differ.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Shows the state of an occurrence, and counts down to the next one while battles are still to come.</summary>
[NeedsRect]
public class FairFightClock : Component
{
    [Part] private Text countDownText = null!;
    [Part] private SceneObject clockImage = null!;

    /// <summary>Called when time has changed <see cref="nowState"/>.</summary>
    [NotCopied] public Action? StateChanged;
    [NotCopied] private PvPFairFightEventMainDBEntity? occurrence;
    [NotCopied] private long? shownSeconds;

    [field: NotCopied]
    public EPvPFairEventState nowState { get; private set; }

    public bool IsOpen => nowState == EPvPFairEventState.BattlePeriodEnable;

    public void Show(PvPFairFightEventMainDBEntity? shown)
    {
        occurrence = shown;
        // Null equals no number of seconds, so the next Tick redraws even if the new occurrence
        // has the same state and time left.
        shownSeconds = null;
        Tick();
    }

    protected override void OnFrame()
    {
        var before = nowState;
        Tick();
        // Show raises no event, so its caller must refresh whatever depends on the state.
        if (nowState != before) StateChanged?.Invoke();
    }

    private void Tick()
    {
        var (now, before) = (TimeControl.GetNowTime(), nowState);
        // Without an occurrence this stays equal to now, which makes the time left zero.
        var next = now;
        nowState = occurrence?.GetState(now, out next) ?? EPvPFairEventState.None;
        if (nowState == before && (long)(next - now).TotalSeconds == shownSeconds) return;

        shownSeconds = (long)(next - now).TotalSeconds;
        clockImage.Active = nowState is >= EPvPFairEventState.BeforeEventBegin and <= EPvPFairEventState.BattlePeriodEnable;
        countDownText.Content = Localizer.GetTextOrName("PvPFairFightStateCate", $"{nowState}", TimeControl.GetTimeFormatShort(next - now, showZero: true));
    }
}

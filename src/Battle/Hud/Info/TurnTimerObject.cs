using Engine;

namespace ZarnGame.Battle;

/// <summary>Counts a turn's time down, and notices when nobody does anything for a while.</summary>
public class TurnTimerObject : Component
{
    private const float TickingSeconds = 5;

    [Part] public SceneObject timerObject = null!;
    [Part] public Text turnTimeText = null!;

    /// <summary>Shows how much is left: its "Time" runs from 1 to 0.</summary>
    [Part] public Animator anim_Ctrl = null!;

    /// <summary>The time is over.</summary>
    [NotCopied] public Action? Del_WhenTimesUp;

    /// <summary>Called each time that <see cref="thresholdTime1"/> passes without an action.</summary>
    [NotCopied] public Action? Del_AfterTimeThreshold1;

    /// <summary>Seconds.</summary>
    public float thresholdTime1 = 10;

    /// <summary>The last seconds are heard.</summary>
    public bool ticks = true;

    [NotCopied] private float turnTime;
    [NotCopied] private float counter;

    /// <summary>The time that was left at the last activity.</summary>
    [NotCopied] private float actionTime;
    [NotCopied] private bool startCountdown;

    /// <summary>Seconds; 0 if the clock stands still.</summary>
    public float TimeLeft => startCountdown ? counter : 0;

    /// <param name="turnTime">Seconds; without any, the clock stands still.</param>
    public void StartCountdown(float turnTime)
    {
        this.turnTime = counter = actionTime = Math.Max(turnTime, 0);
        startCountdown = turnTime > 0;
        ShowTime();
    }

    /// <param name="seconds">Until the battle goes on by itself; 0 hides the clock.</param>
    public void Show(float seconds)
    {
        StartCountdown(seconds);
        DisplayClock(seconds > 0);
    }

    public void StopCountdown()
    {
        counter = 0;
        startCountdown = false;
    }

    /// <summary>Restarts the idle detection.</summary>
    public void ResetActionTime() => actionTime = counter;

    public void DisplayClock(bool isDisplay) => timerObject.Active = isDisplay;

    public void SetAnim() => anim_Ctrl.SetFloat("Time", turnTime > 0 ? Math.Max(counter / turnTime, 0) : 0);

    protected override void OnFrame()
    {
        if (!startCountdown) return;
        var before = counter;
        counter -= Object.World.Clock.FrameTime;
        if (ticks && counter is > 0 and < TickingSeconds && MathF.Floor(counter) != MathF.Floor(before)) AudioManager.Instance.PlaySound("Countdown");
        ShowTime();
        if (actionTime - counter >= thresholdTime1)
        {
            actionTime = counter;
            Del_AfterTimeThreshold1?.Invoke();
        }
        if (counter >= 0) return;
        StopCountdown();
        Del_WhenTimesUp?.Invoke();
    }

    private void ShowTime()
    {
        turnTimeText.Content = $"{Math.Max(MathF.Floor(counter), 0):00}";
        if (anim_Ctrl.IsActiveAndEnabled) SetAnim();
    }
}

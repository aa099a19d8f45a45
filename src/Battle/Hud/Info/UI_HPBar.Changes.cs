/*
 * Animates a change of life. SetHPValue reads the player, moves the upper bar at once and starts
 * two separate timers, one for the flash and one for the lower bar. In each frame OnFrame runs
 * Shine and then ChangeLife, which goes from WaitThenChange through Changing to Idle. targetHealth
 * is the player's life, while currentHealth trails behind it for the lower bar. InitHPBar has to
 * come first, since it measures the full width and sets the flash colour.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

// A change of life: number and upper bar jump, the old life flashes, and later the lower bar follows.
public partial class UI_HPBar
{
    public enum BarState
    {
        Idle = 0,
        WaitThenChange = 2,
        Changing = 3,
    }

    public const bool ShowSmallStep = true;

    public float alphaOfWhite = 0.8f;

    /// <summary>Seconds from the upper bar's jump until the lower one moves.</summary>
    public float delayTimeWhenBloodChange = 1.5f;

    /// <summary>Seconds of the flash.</summary>
    public float showWhiteTime = 0.5f;

    /// <summary>Seconds in which the lower bar moves.</summary>
    public float easeTime = 1;

    /// <summary>With more marks than this they are thin.</summary>
    public int highHealthStepThreshold = 50;

    /// <summary>Above this many marks they get thinner.</summary>
    public int middleHealthStepThreshold = 25;
    public float highHealthThickBorderWidth = 25;
    public float highHealthThinBorderWidth = 10;
    public float middleHealthThickBorderWidth = 25;
    public float middleHealthThinBorderWidth = 15;
    public float lowHealthThickBorderWidth = 40;
    public float lowHealthThinBorderWidth = 25;
    [Part] public Material selfDotMat = null!;
    [Part] public Material enemyDotMat = null!;

    [NotCopied] private BarState nowState;
    [NotCopied] private float targetHealth;

    /// <summary>What the lower bar shows.</summary>
    [NotCopied] private float currentHealth;
    [NotCopied] private float maxHealthOfPlayer;
    [NotCopied] private SKColor shiningOriginColor;
    [NotCopied] private float timer;
    [NotCopied] private float timerForShine;
    /// <summary>
    /// Created on first use from the material that fits isSelf at that moment, then kept; InitHPBar
    /// therefore sets isSelf before it calls SetBarCode.
    /// </summary>
    [NotCopied] private Material? barcodeMat;

    /// <summary>This bar's own marks.</summary>
    public Material BarcodeMat => barcodeMat == null ? barcodeMat = barCodeImage.Material = new Material(isSelf ? selfDotMat : enemyDotMat) : barcodeMat;

    public virtual void SetHPValue(PlayerBase player)
    {
        gotAttackWhiteBar.Object.Active = true;
        // Has to happen before the upper bar gets its new width below, or the flash would cover
        // the new life instead of the old.
        gotAttackWhiteBar.Rect.Size = hpBar.Rect.Size;
        gotAttackWhiteBar.Color = shiningOriginColor;
        timerForShine = showWhiteTime;
        // A further change during the animation starts the wait anew, and the lower bar stays
        // where it has got to.
        Enter(BarState.WaitThenChange, delayTimeWhenBloodChange);
        maxHealthOfPlayer = player.info.maxLife;
        targetHealth = player.currentLife;
        hpBar.Rect.Width = WidthOf(targetHealth);
        SetBarCode();
        ShowLife();
        ShowDanger();
    }

    private void Enter(BarState state, float seconds)
    {
        nowState = state;
        timer = seconds;
    }

    private void ChangeLife()
    {
        var passed = Object.World.Clock.FrameTime;
        switch (nowState)
        {
            case BarState.WaitThenChange when timer > 0:
                timer -= passed;
                break;
            // The frame that finds the wait over just switches the state; the lower bar starts
            // moving in the next one.
            case BarState.WaitThenChange:
                Enter(BarState.Changing, easeTime);
                break;
            case BarState.Changing:
                timer -= passed;
                Ease(easeTime > 0 ? Math.Clamp(1 - (timer / easeTime), 0, 1) : 1);
                break;
        }
    }

    private void Ease(float share)
    {
        // A gain is shown at once, a loss gradually. The share applies to what is left, not to the
        // starting value, so the bar runs ahead of a linear move: from 100 to 50, a share of 0.5
        // gives 75, and 0.6 in the next step gives 60.
        currentHealth = targetHealth > currentHealth ? targetHealth : currentHealth + ((targetHealth - currentHealth) * share);
        // Above the maximum, the scale of the marks depends on currentHealth, so they are redrawn
        // while it sinks.
        if (currentHealth > maxHealthOfPlayer) SetBarCode();
        ShowLife();
        if (share >= 1) nowState = BarState.Idle;
    }

    /// <summary>The flash goes to white and back.</summary>
    private void Shine()
    {
        if (timerForShine <= 0) return;
        timerForShine -= Object.World.Clock.FrameTime;
        if (timerForShine <= 0) gotAttackWhiteBar.Object.Active = false;
        var passed = (showWhiteTime - timerForShine) / showWhiteTime;
        // Rises to 1 at half time and falls back: with a quarter of the time left, passed is 0.75
        // and white 0.5. The clamp catches the last frame, where the timer drops below zero.
        var white = Math.Clamp(passed <= 0.5f ? 2 * passed : 2 - (2 * passed), 0, 1);
        gotAttackWhiteBar.Color = shiningOriginColor.Mix(SKColors.White, white).Opacity(alphaOfWhite);
    }

    private void ShowLife()
    {
        // The lower bar uses the trailing value, but the number uses the target and so jumps at
        // once.
        underHpBar.Rect.Width = WidthOf(currentHealth);
        lifeText.Content = $"{targetHealth:0}";
    }

    /// <summary>Even the last bit of life is seen.</summary>
    private float WidthOf(float life) => life <= 0 || maxHealthOfPlayer <= 0 ? 0 : maxSizeDelta * Math.Clamp(life / maxHealthOfPlayer, 0.01f, 1);

    private void ShowDanger() =>
        indangerFrame.Active = GameDefinitions.Instance.SHOW_DANGER_RATIO >= targetHealth / maxHealthOfPlayer;

    /// <summary>The marks stand for fixed amounts of life, so a long life has many.</summary>
    private void SetBarCode()
    {
        var settings = GameDefinitions.Instance;
        // Life above the maximum stretches the scale: with 150 of 100, the marks cover 150.
        var life = (int)Math.Max(currentHealth, maxHealthOfPlayer);
        var steps = (float)life / settings.SMALL_BAR_EVERY_HEALTH;
        var (thin, thick) = (lowHealthThinBorderWidth, lowHealthThickBorderWidth);
        if (steps > highHealthStepThreshold)
        {
            thin = highHealthThinBorderWidth;
            thick = highHealthThickBorderWidth;
        }
        else if (steps >= middleHealthStepThreshold)
        {
            // Runs from 0 at 25 marks to 1 at 50, because the high threshold is twice the middle
            // one. 40 marks give 0.6, hence a thin width of 19 and a thick one of 31.
            var share = (steps - middleHealthStepThreshold) / middleHealthStepThreshold;
            thin = float.Lerp(thin, middleHealthThinBorderWidth, share);
            thick = float.Lerp(thick, middleHealthThickBorderWidth, share);
        }
        var marks = BarcodeMat;
        marks.SetFloat("_BorderWidth", thin);
        marks.SetFloat("_BigBorderWidth", thick);
        marks.SetFloat("_Percent", life > 0 ? Math.Clamp(targetHealth / life, 0, 1) : 0);
        marks.SetFloat("_Steps", steps);
        marks.SetFloat("_BigStepEverySmallSteps", settings.BIG_BAR_EVERY_HEALTH / settings.SMALL_BAR_EVERY_HEALTH);
        marks.SetFloat("_ShowSmallStep", ShowSmallStep ? 1 : 0);
    }
}

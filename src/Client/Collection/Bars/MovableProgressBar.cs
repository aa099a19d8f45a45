/*
 * Shows a count as a filled bar with a text and animates it from an old count to a new one.
 * InitWithoutStart sets the bar to the count before the gain; the owner then runs StartMoving,
 * which refills it step by step and plays the arrival. ShowFullLook and PlayArrival read IsFull
 * from the fill that ShowCount sets, so ShowCount has to run before them.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>A piece bar that shows the count before a gain and then moves to the count after it.</summary>
[NeedsRect]
public class MovableProgressBar : Component
{
    /// <summary>The denominator of a bar that shows a plain amount and is always full.</summary>
    public const int NoTotal = -1;

    public float animationTime = 0.5f;
    [Part] public Image scrollImage = null!;
    [Part] public Text pieceText = null!;
    public SceneObject? arrowImage;
    public SceneObject? updagradeAvaiText;
    public SceneObject? movingBarCover;
    public SceneObject? staticCover;

    [NotCopied] private Animator? anim;
    /// <summary>
    /// Whether the full look is already on, so that StartMoving applies it once and not at every
    /// step.
    /// </summary>
    [NotCopied] private bool hasShowUpdate;

    public int numerator { get; private set; }
    public int denominator { get; private set; }
    public int increaseAmount { get; private set; }

    /// <summary>
    /// The exact comparison holds because ShareOf clamps the share: a count at or above the total
    /// gives exactly 1.
    /// </summary>
    private bool IsFull => scrollImage.FillAmount == 1;

    public void SetAnimTime(float seconds) => animationTime = seconds;

    /// <summary>
    /// The increase is only stored for readers; the movement takes its start and end from
    /// StartMoving's arguments.
    /// </summary>
    public void InitWithoutStart(int numerator, int denominator, int increaseAmount)
    {
        this.numerator = numerator;
        this.denominator = denominator;
        this.increaseAmount = increaseAmount;
        CardLooks.Show(movingBarCover, false);
        CardLooks.Show(staticCover, false);
        Object.Active = true;
        if (anim != null && anim.IsActiveAndEnabled) anim.Play("Idle");
        ShowCount(numerator, denominator);
        ShowFullLook(denominator);
    }

    /// <summary>The owner starts it as a routine.</summary>
    public IEnumerator StartMoving(int start, int end, int denominator, Action? callBack = null, float delaySec = 0)
    {
        yield return Wait.Seconds(delaySec);
        for (float elapsed = 0; elapsed < animationTime;)
        {
            // Cutting the last step to animationTime makes the final ratio exactly 1, so the bar
            // stops on the end value. Moving from 8 to 12 of 10, it is full at half time and the
            // text runs on to 12/10.
            elapsed = Math.Min(elapsed + Clock.FrameTime, animationTime);
            ShowCount(elapsed / animationTime * (end - start) + start, denominator);
            if (IsFull)
            {
                if (!hasShowUpdate) ShowFullLook(denominator);
                PlayArrival();
            }
            yield return Wait.FixedStep;
        }
        PlayArrival();
        callBack?.Invoke();
    }

    protected virtual void PaintFill(bool isFull) => scrollImage.Sprite = StaticDataGetter.LoadScrollBarImage(isFull ? "Green" : "Blue");

    protected override void OnCreated() => anim = GetComponent<Animator>();

    private void ShowCount(float value, int total)
    {
        // NoTotal is below 0, for which ShareOf returns 1. The casts below drop the fraction, so
        // 9.7 reads as 9.
        scrollImage.FillAmount = PieceProgressBarPanel.ShareOf(value, total);
        pieceText.Content = total == NoTotal ? $"{(int)value}" : $"{(int)value}/{total}";
    }

    private void ShowFullLook(int total)
    {
        hasShowUpdate = IsFull;
        PaintFill(IsFull);
        CardLooks.Show(arrowImage, IsFull && total != NoTotal);
        CardLooks.Show(updagradeAvaiText, IsFull && total != NoTotal);
    }

    private void PlayArrival()
    {
        // StartMoving calls this at each step while the bar is full and once more at the end; the
        // state check keeps the animation from being triggered again while it plays.
        if (anim != null && anim.IsInState("ReachMaxExp")) return;
        CardLooks.Show(movingBarCover, IsFull);
        CardLooks.Show(staticCover, true);
        if (anim != null && anim.IsActiveAndEnabled) anim.SetTrigger("Max");
    }
}

/*
 * Moves a ball along a widening spiral and then in a straight line to a target, while the
 * background fades. A caller shows the bar, then calls InitMoveMode, ShowBall and StartMove;
 * StartMove needs the target that InitMoveMode stores. From then on OnFrame drives everything from
 * passTime, and at the end it sets animFinish and hides the bar. Ball positions are all in the
 * space of parentOfBall.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Unseen;

/// <summary>A ball of light that spirals outwards and then flies straight to whoever moves first. No screen uses it.</summary>
public class PreBattleLightBallBar : UIBarBase
{
    private const float FullSpiral = 360;

    [Part] public RectTransform lightBallObject = null!;
    [Part] public RectTransform parentOfBall = null!;
    [Part] public Image bgImage = null!;
    public SKColor bgStartColor = Palette.Night9.Opacity(.8f);
    public SKColor bgFinishColor = Palette.Night9.Opacity(0);
    public float FlyTimeRight = 0.5f;
    public float FlyTimeLeft = 1;
    public float FlyTimeMultiPlayer = 1.5f;
    public float DelayTime = 0.5f;
    /// <summary>
    /// The share of the flying time spent on the spiral. It must stay below 1, because the straight
    /// part divides by what is left.
    /// </summary>
    public float ratioOfTimeForGyro = 0.7f;

    /// <summary>How much the spiral widens per step of <see cref="FullSpiral"/>.</summary>
    public float radius = 5;
    public float rotateSpeed = 0.01f;

    [NotCopied] private Vector2 targetPos;
    [NotCopied] private float FlyTime_RealValue = 1.5f;
    [NotCopied] private float passTime;
    [NotCopied] private bool startMove;

    /// <summary>Radians; turns the spiral so that it ends towards the target.</summary>
    [NotCopied] private float offsetAngle;

    public enum EndPositionRule
    {
        Left = 0,
        Right = 1,
        MultiPlayer = 2,
    }

    /// <summary>
    /// Stays true after the bar is hidden, until OnShow resets it.
    /// </summary>
    [field: NotCopied]
    public bool animFinish { get; private set; }

    /// <param name="target">A point of the stage.</param>
    public void InitMoveMode(EndPositionRule rule, Vector2 start, Vector3 target)
    {
        parentOfBall.AnchoredPosition = start;
        // The parent has to be moved before this line, since the target is converted into its
        // space. A target that can't be found on the canvas is converted as it is.
        targetPos = parentOfBall.InverseTransformPoint(StagePlaces.TryGetOnCanvas(target, out var seen) ? seen : target).AsVector2();
        FlyTime_RealValue = rule switch { EndPositionRule.Left => FlyTimeLeft, EndPositionRule.Right => FlyTimeRight, _ => FlyTimeMultiPlayer };
    }

    /// <summary>
    /// Needed at each showing: OnHide switches the ball off and OnShow does not switch it on again.
    /// </summary>
    public void ShowBall()
    {
        lightBallObject.AnchoredPosition = Vector2.Zero;
        lightBallObject.Object.Active = true;
    }

    public void StartMove()
    {
        // Spiral adds offsetAngle itself, so it must be zero while the unturned end of the spiral
        // is measured below.
        offsetAngle = 0;
        // The Min keeps Acos within its range when the target is nearer than radius; the last term
        // is then 0.
        offsetAngle = AngleOf(targetPos) - AngleOf(Spiral(FullSpiral)) - MathF.Acos(Math.Min(radius / targetPos.Length(), 1));
        var (beforeEnd, end) = (Spiral(FullSpiral - 1), Spiral(FullSpiral));
        // Adds the angle between the spiral's last step and the line from there to the target. The
        // clamp catches rounding beyond 1, for which Acos would give NaN.
        offsetAngle += MathF.Acos(Math.Clamp(Vector2.Dot(Vector2.Normalize(targetPos - beforeEnd), Vector2.Normalize(end - beforeEnd)), -1, 1));
        startMove = true;
        passTime = 0;
    }

    public override void OnShow()
    {
        bgImage.Color = bgStartColor;
        startMove = false;
        animFinish = false;
    }

    public override void OnHide() => lightBallObject.Object.Active = false;

    protected override void OnFrame()
    {
        if (!startMove) return;
        passTime += Clock.FrameTime;
        var share = Math.Min(passTime / FlyTime_RealValue, 1);
        bgImage.Color = bgStartColor.Mix(bgFinishColor, share);
        // With a ratio of 0.7, a share of 0.35 is step 180 of the spiral, and a share of 0.85 is
        // halfway along the straight line.
        lightBallObject.AnchoredPosition = share < ratioOfTimeForGyro
            ? Spiral(share * FullSpiral / ratioOfTimeForGyro)
            : Vector2.Lerp(Spiral(FullSpiral), targetPos, (share - ratioOfTimeForGyro) / (1 - ratioOfTimeForGyro));
        // The ball rests on the target for DelayTime: a flight of 1.5 seconds ends the animation
        // after 2 seconds.
        if (passTime <= FlyTime_RealValue + DelayTime) return;
        startMove = false;
        animFinish = true;
        Screens.HideBar<PreBattleLightBallBar>();
    }

    private static float AngleOf(Vector2 way) => MathF.Atan2(way.Y, way.X);

    /// <summary>
    /// Distance and angle both grow with progress. With the default values, step 360 lies 1800
    /// units out, after 1.8 turns.
    /// </summary>
    private Vector2 Spiral(float progress)
    {
        var (sin, cos) = MathF.SinCos(rotateSpeed * progress * MathF.PI + offsetAngle);
        return radius * progress * new Vector2(cos, sin);
    }
}

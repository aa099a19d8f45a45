/*
 * Launches one particle stream whose direction and speed are set so that it heads from the start
 * to the end point. Both Initial overloads pick an icon and hand over to Start, which stores the
 * points, aims, plays and schedules the object's destruction. While the particles play, OnFrame
 * aims again from the stored points; only stage places are converted to the canvas first, as
 * isInBattle tells.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A stream of icons from a place to a counter, made of particles. Screens use <see cref="VundoConvergenceEffect"/> instead.</summary>
public class ConvergenceEffect : Component
{
    private const float SpeedPerDistance = 1.56f;
    private const float Seconds = 5;

    [Part] public ParticleSystem PS = null!;
    public Sprite? manaIcon;
    public Sprite? HPIcon;
    public Sprite? CashIcon;
    public Sprite? DiamondIcon;
    public Sprite? ExpIcon;
    public Sprite? missionIcon;

    [NotCopied] private Vector3 startPoint;
    [NotCopied] private Vector3 endPoint;
    [NotCopied] private bool isInBattle;

    /// <summary>From a place of the stage.</summary>
    /// <param name="type">An <see cref="EWordType"/>.</param>
    public void Initial(int particleNum, Vector3 startPoint, Vector3 endPoint, int type) =>
        Start(particleNum, startPoint, endPoint, isInBattle: true, (EWordType)type switch
        {
            EWordType.Mana_Add => manaIcon,
            EWordType.HP_Add => HPIcon,
            _ => null,
        });

    /// <summary>From a place of the interface.</summary>
    public void Initial(int particleNum, Vector3 startPoint, Vector3 endPoint, FinalRewardType type) =>
        Start(particleNum, startPoint, endPoint, isInBattle: false, type switch
        {
            FinalRewardType.Money => CashIcon,
            FinalRewardType.Diamond => DiamondIcon,
            FinalRewardType.MissionPoint => missionIcon,
            FinalRewardType.Experience => ExpIcon,
            _ => null,
        });

    /// <summary>The stream keeps starting at its place when the camera moves.</summary>
    protected override void OnFrame()
    {
        if (PS.IsPlaying) Aim();
    }

    private void Start(int particleNum, Vector3 startPoint, Vector3 endPoint, bool isInBattle, Sprite? icon)
    {
        this.startPoint = startPoint;
        this.endPoint = endPoint;
        this.isInBattle = isInBattle;
        PS.Sprite = icon;
        // The rate grows with the square root of the amount: 150 gives about 12, while amounts up
        // to 25 give 5 and those from 400 give 20.
        PS.Rate = Math.Clamp(MathF.Sqrt(Math.Max(0, particleNum)), 5, 20);
        Aim();
        PS.Play();
        Destroy(Object, Seconds);
    }

    private void Aim()
    {
        var start = startPoint;
        // A stage place without a canvas point leaves the previous aim untouched.
        if (isInBattle && !StagePlaces.TryGetOnCanvas(startPoint, out start)) return;

        Transform.Position = start;
        // Direction and speed are worked out in the particle system's own space: a way of (30, 40)
        // has length 50 and gives speed 78.
        var way = PS.Transform.InverseTransformPoint(endPoint);
        PS.Direction = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        PS.StartSpeed = new Vector2(way.X, way.Y).Length() * SpeedPerDistance;
    }
}

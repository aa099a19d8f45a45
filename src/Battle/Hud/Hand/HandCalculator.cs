using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>How the step between neighbouring cards is chosen.</summary>
public enum EHandArrangeType
{
    FixedGap = 1,
    FixedHandAngle = 2,
    /// <summary>The gap, until the hand would become too wide.</summary>
    GapThenHandAngle = 3,
}

/// <summary>
/// Says where the cards of a hand stand: on an arc, each turned a little more than its left neighbour.
/// </summary>
public class HandCalculator : Component
{
    private const float Radians = 3.1415927f / 180;

    /// <summary>A point of the arc, and the middle of its circle.</summary>
    public Transform? _center;
    public Transform? _origin;
    public float adjustCoefficient = 2;

    /// <summary>Degrees between neighbours.</summary>
    public float gapAngle = 12.5f;

    /// <summary>Degrees that the whole hand may span.</summary>
    public float handAngle = 90;
    public EHandArrangeType _arrangeType = EHandArrangeType.FixedGap;
    [NotCopied] public int handCount;
    [NotCopied] private readonly List<(Vector3 Position, Vector3 Angles)> places = [];

    public virtual void CalculateHand(int count)
    {
        handCount = count;
        CalculateHand();
    }

    /// <returns>A point of the world; zero for a card that the last computation didn't know.</returns>
    public virtual Vector3 GetPosition(int index) => At(index).Position;

    /// <returns>Euler angles.</returns>
    public virtual Vector3 GetAngle(int index) => At(index).Angles;

    public void CalculateHand()
    {
        places.Clear();
        if (handCount < 1) return;
        var origin = _origin!.Position;
        var radius = Vector3.Distance(_center!.Position, origin);
        var step = StepAngle() * Radians;
        var tilt = gapAngle / (adjustCoefficient > 0 ? adjustCoefficient : 1);
        var half = (handCount - 1) * 0.5f;
        for (var i = 0; i < handCount; i++)
        {
            var (sin, cos) = MathF.SinCos(step * (i - half));
            places.Add((origin + radius * new Vector3(sin, cos, 0), new(0, 0, tilt * (half - i))));
        }
    }

    private float StepAngle()
    {
        var shared = handCount >= 2 ? handAngle / (handCount - 1) : 0;
        return _arrangeType switch
        {
            EHandArrangeType.FixedGap => gapAngle,
            EHandArrangeType.FixedHandAngle => shared,
            EHandArrangeType.GapThenHandAngle => MathF.Min(gapAngle, shared),
            _ => 0,
        };
    }

    private (Vector3 Position, Vector3 Angles) At(int index) => index >= 0 && index < places.Count ? places[index] : default;
}

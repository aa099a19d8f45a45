using System.Numerics;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>Lays the cards in a straight row, from the left of a room for a few. </summary>
[NeedsRect]
public class HandLineCalculator : HandCalculator
{
    public Vector2 _cardSize;
    public float _spaceing = 10;

    /// <summary>How many cards the row has room for.</summary>
    public int _maxCardCount = 5;
    [NotCopied] private readonly List<Vector3> row = [];

    public override void CalculateHand(int count)
    {
        handCount = count;
        var left = -0.5f * (_cardSize.X * _maxCardCount + _spaceing * (_maxCardCount - 1));
        var (min, size) = Object.Rect.LocalRect;
        for (var i = 0; i < count; i++)
        {
            Vector3 place = new(left + _cardSize.X / 2 + i * (_cardSize.X + _spaceing), min.Y + size.Y / 2, 0);
            if (i < row.Count) row[i] = place;
            else row.Add(place);
        }
    }

    public override Vector3 GetPosition(int index) => index >= 0 && index < row.Count ? Transform.TransformPoint(row[index]) : default;

    public override Vector3 GetAngle(int index) => default;
}

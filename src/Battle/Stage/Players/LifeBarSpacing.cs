using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>Pushes life bars apart sideways where they would cover each other or the face of a figure behind.</summary>
public sealed class LifeBarSpacing
{
    /// <summary>Bars whose heights differ by more than this don't touch.</summary>
    private const float RowHeight = 44;
    private const float Gap = 6;

    /// <summary>A bar that is less than this below another one lies at the height of that player's face.</summary>
    private const float FaceDepth = 125;
    private const float FaceWidth = 76;

    /// <summary>Interface units per second.</summary>
    private const float Speed = 500;

    /// <summary>A push moves a bar into its other neighbour, so rows of several need more than one pass.</summary>
    private const int Passes = 12;

    private readonly List<(UI_HPBar Bar, float X)> row = [];

    public void Step(Dictionary<int, UI_HPBar> bars, float seconds)
    {
        row.Clear();
        foreach (var bar in bars.Values)
        {
            if (bar != null && bar.Home is { } home) row.Add((bar, ClearOfFaces(bar, home, bars)));
        }

        row.Sort(static (one, other) => one.X.CompareTo(other.X));
        for (var pass = 0; pass < Passes; pass++)
        {
            if (!PushApart()) break;
        }

        var most = Speed * seconds;
        foreach (var (bar, x) in row) bar.Aside += Math.Clamp(x - bar.Home!.Value.X - bar.Aside, -most, most);
    }

    private static float ClearOfFaces(UI_HPBar bar, Vector2 home, Dictionary<int, UI_HPBar> bars)
    {
        var (x, distance) = (home.X, (bar.Width + FaceWidth) / 2);
        foreach (var other in bars.Values)
        {
            if (other == null || other.Home is not { } head || head.Y - home.Y is <= RowHeight or >= FaceDepth || Math.Abs(x - head.X) >= distance) continue;
            // Straight below the face, it gives way towards the edge of the screen.
            var side = Math.Abs(x - head.X) > Gap ? x - head.X : head.X;
            x = head.X + MathF.CopySign(distance, side);
        }

        return x;
    }

    /// <returns>Whether any bars overlapped.</returns>
    private bool PushApart()
    {
        var hasPushed = false;
        for (var left = 0; left < row.Count; left++)
        {
            for (var right = left + 1; right < row.Count; right++)
            {
                var (one, other) = (row[left], row[right]);
                if (Math.Abs(one.Bar.Home!.Value.Y - other.Bar.Home!.Value.Y) > RowHeight) continue;

                var overlap = (one.Bar.Width + other.Bar.Width) / 2 + Gap - (other.X - one.X);
                if (overlap < 1) continue;
                row[left] = (one.Bar, one.X - overlap / 2);
                row[right] = (other.Bar, other.X + overlap / 2);
                hasPushed = true;
            }
        }

        return hasPushed;
    }
}

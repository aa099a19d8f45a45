using System.Numerics;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A place at one side of an area. Areas are in units of the canvas, from its middle, with y upwards.</summary>
/// <param name="Side">The direction from the area to the place.</param>
/// <param name="Along">How far it is moved along that edge: 0 is its middle, 1 and -1 are its ends.</param>
internal readonly record struct PlaceBeside(Vector2 Side, float Along = 0)
{
    private static readonly float[] Shifts = [0, 0.4f, -0.4f, 0.8f, -0.8f];

    private Vector2 Edge => new(Math.Abs(Side.Y), -Side.X);

    /// <summary>Several places at this side, then at the opposite one.</summary>
    private IEnumerable<PlaceBeside> OnBothSides =>
        new[] { Side, -Side }.SelectMany(static side => Shifts, static (side, shift) => new PlaceBeside(side, shift));

    public IEnumerable<PlaceBeside> OnAllSides => [.. OnBothSides, .. new PlaceBeside(Edge).OnBothSides];

    public Vector2 PointAt(SKRect area) => new Vector2(area.MidX, area.MidY) + (Side + (Along * Edge)) * new Vector2(area.Width, area.Height) / 2;

    /// <summary>Turns a direction that was meant for a place above the area.</summary>
    public Vector2 Turn(Vector2 direction) => (direction.Y * Side) + (direction.X * Edge);
}

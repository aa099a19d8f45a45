using System.Numerics;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Something that stands on the board and is drawn from art data: a wonder, a tree, a lamp.</summary>
public sealed class BoardThing(string name)
{
    private readonly List<ThingStep> steps = [];

    public string Name => name;

    /// <summary>Draws the thing with its foot on a place of the stage.</summary>
    /// <param name="owner">The colour of whoever it belongs to.</param>
    /// <param name="level">Higher levels of a wonder have more to show.</param>
    public void Draw(SKCanvas canvas, Vector3 place = default, float size = 1, SKColor? owner = null, int level = 1)
    {
        var foot = BoardSpace.At(place);
        using var placed = canvas.Placed(foot.X, foot.Y, size);
        ThingBrush brush = new(canvas, owner ?? Palette.Lilac, level);
        foreach (var step in steps)
        {
            if (level >= step.FirstLevel && level <= step.LastLevel) step.Draw(brush);
        }
        brush.Finish(ThingBrush.UsualOutline);
    }

    internal void Add(ThingStep step) => steps.Add(step);
}

/// <summary>One line of a thing's data, and the levels that show it.</summary>
internal sealed record ThingStep(Action<ThingBrush> Draw, int FirstLevel, int LastLevel);

/// <summary>Collects solids until another kind of step follows, because only then is their common outline known.</summary>
internal sealed class ThingBrush(SKCanvas canvas, SKColor owner, int level)
{
    public const float UsualOutline = 3.4f;

    public SKColor Owner => owner;

    public int Level => level;

    public SolidGroup Solids { get; private set; } = new();

    /// <summary>For what lies on the solids so far.</summary>
    public SKCanvas Canvas
    {
        get
        {
            Finish(UsualOutline);
            return canvas;
        }
    }

    public void Finish(float outline)
    {
        Solids.Draw(canvas, outline);
        Solids = new();
    }
}

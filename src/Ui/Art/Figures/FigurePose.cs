using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A moment of a movement, for pictures of figures that stand still.</summary>
public sealed class FigurePose
{
    public static readonly FigurePose Rest = new([]);

    private readonly Dictionary<string, Vector4> values;

    private FigurePose(Dictionary<string, Vector4> values) => this.values = values;

    /// <summary>A pose of its own: what turns, in degrees, and which face shows: ("armLeft.rotation", -20), ("face.active", 0).</summary>
    public static FigurePose Of(params ReadOnlySpan<(string Of, float Value)> values)
    {
        Dictionary<string, Vector4> pose = [];
        foreach (var (of, value) in values) pose[of] = new(value, 0, 0, 0);
        return new(pose);
    }

    /// <summary>The pose that a clip shows at a time.</summary>
    public static FigurePose At(AnimationClip clip, float time) =>
        new(clip.Curves.ToDictionary(curve => curve.Of, curve => curve.Curve.VectorAt(time)));

    /// <summary>How the movement of that name looks after so many seconds.</summary>
    public static FigurePose At(string clip, float time) => At(FigureClips.Find(clip), time);

    internal bool Shows(FigureSlot slot) => Value(slot, "active", slot.Hidden ? default : Vector4.One).X > 0;

    internal float OrderOf(FigureSlot slot) => slot.Order + Value(slot, "order", default).X;

    /// <summary>Where the slot's pictures go, which are drawn in their place at rest.</summary>
    internal SKMatrix MatrixOf(FigureSlot slot, Func<FigureSlot, SKPoint> jointOf)
    {
        var (joint, moved) = (jointOf(slot), Value(slot, "position", default) * FigureSkeletons.UnitsPerStage);
        var scale = Value(slot, "scale", Vector4.One);
        var own = SKMatrix.CreateTranslation(joint.X + moved.X, joint.Y - moved.Y)
            .PreConcat(SKMatrix.CreateRotationDegrees(-Value(slot, "rotation", default).X))
            .PreConcat(SKMatrix.CreateScale(scale.X, scale.Y))
            .PreConcat(SKMatrix.CreateTranslation(-joint.X, -joint.Y));
        return slot.On is null ? own : MatrixOf(FigureSlot.Find(slot.On), jointOf).PreConcat(own);
    }

    private Vector4 Value(FigureSlot slot, string what, Vector4 rest) => values.GetValueOrDefault($"{slot.Name}.{what}", rest);
}

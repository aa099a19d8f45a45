using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>
/// How a material draws: what its named properties do to colours, or a routine of its own. Looks are found by
/// name, and the game can add more.
/// </summary>
public abstract class Look(string name)
{
    private static readonly ConcurrentDictionary<string, Look> Known = new();

    static Look()
    {
        foreach (var look in CommonLooks.All) Add(look);
    }

    /// <summary>Draws everything as it is.</summary>
    public static Look Plain => CommonLooks.Plain;

    public string Name { get; } = name;

    public static void Add(Look look) => Known[look.Name] = look;

    /// <summary>The look of that name; logs a warning and returns <c>null</c> if it isn't registered.</summary>
    public static Look? Find(string name)
    {
        if (Known.TryGetValue(name, out var look)) return look;
        Log.Warning($"No look is called '{name}'");
        return null;
    }

    /// <summary>The blend mode.</summary>
    protected internal virtual SKBlendMode Blend => SKBlendMode.SrcOver;

    /// <summary>The colour matrix that the properties ask for (see <see cref="ColorMatrices"/>), or <c>null</c> for none.</summary>
    protected internal virtual float[]? Colors(in LookValues values) => null;

    /// <summary>Whether the look changes with time although no property does.</summary>
    protected internal virtual bool MovesByItself(in LookValues values) => false;

    /// <summary>A clip rectangle in world space (left, bottom, right, top), or <c>null</c> for none.</summary>
    protected internal virtual System.Numerics.Vector4? ClipInWorld(in LookValues values) => null;

    /// <summary>What a visual covers at most with this look, from what it covers without.</summary>
    protected internal virtual SKRect Reach(SKRect area, in LookValues values) => area;

    /// <summary>Draws a part of a picture; a look that bends, splits or adds to pictures does it here.</summary>
    protected internal virtual void DrawImage(Brush brush, SKImage image, SKRect from, SKRect to) =>
        brush.Canvas.DrawImage(image, from, to, brush.Sampling, brush.Paint);

    /// <summary>Fills a rectangle where there is no picture.</summary>
    protected internal virtual void DrawRect(Brush brush, SKRect to) => brush.Canvas.DrawRect(to, brush.Paint);

    /// <summary>Draws a finished picture over an area, see <see cref="DrawingSystem.Copy"/>.</summary>
    protected internal virtual void Copy(SKCanvas canvas, Texture from, SKRect to, int pass, in LookValues values) =>
        canvas.DrawImage(from.Image, to, Brush.Smooth);
}

/// <summary>The properties in force for one renderer: its own overrides, then the material's.</summary>
public readonly struct LookValues(MaterialProperties? overrides, MaterialProperties? material, double time)
{
    /// <summary>Seconds of game time.</summary>
    public double Time => time;

    public float Float(string name, float fallback = 0) =>
        (overrides is not null && overrides.TryGetFloat(name, out var value)) || (material is not null && material.TryGetFloat(name, out value))
            ? value
            : fallback;

    public System.Numerics.Vector4 Vector(string name) =>
        (overrides is not null && overrides.TryGetVector(name, out var value)) || (material is not null && material.TryGetVector(name, out value))
            ? value
            : default;

    public SKColor Color(string name, SKColor fallback) =>
        (overrides is not null && overrides.TryGetColor(name, out var value)) || (material is not null && material.TryGetColor(name, out value))
            ? value
            : fallback;

    public Texture? Texture(string name) =>
        (overrides is not null && overrides.TryGetTexture(name, out var value)) || (material is not null && material.TryGetTexture(name, out value))
            ? value
            : null;
}

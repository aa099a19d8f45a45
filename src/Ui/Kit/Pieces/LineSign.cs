using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A sign made of thick white strokes with an ink outline: arrows, cross, plus, check mark.</summary>
/// <param name="Strokes">Lines in a box from -1 to 1.</param>
public sealed record LineSign(string Name, string Strokes)
{
    public static readonly LineSign Close = new("close", "M-1,-1L1,1M-1,1L1,-1");
    public static readonly LineSign Plus = new("plus", "M-1.2,0L1.2,0M0,-1.2L0,1.2");
    public static readonly LineSign Next = new("next", "M-.5,-1L.6,0L-.5,1");
    public static readonly LineSign Previous = new("previous", "M.5,-1L-.6,0L.5,1");
    public static readonly LineSign First = new("first", "M-.1,-1L-1.1,0L-.1,1M1,-1L0,0L1,1");
    public static readonly LineSign Last = new("last", "M.1,-1L1.1,0L.1,1M-1,-1L0,0L-1,1");
    public static readonly LineSign Back = new("back", "M1.1,0L-1.1,0M-.1,-1.1L-1.1,0L-.1,1.1");
    public static readonly LineSign Check = new("check", "M-1.2,.1L-.35,.9L1.2,-.9");

    public static readonly IReadOnlyList<LineSign> All = [Close, Plus, Next, Previous, First, Last, Back, Check];

    public static LineSign Find(string name) =>
        All.FirstOrDefault(sign => sign.Name == name) ?? throw new ArgumentException($"there is no sign \"{name}\"");

    /// <param name="size">Half of the sign's width.</param>
    /// <param name="thickness">Width of the white stroke.</param>
    /// <param name="outline">Width of the ink around it.</param>
    /// <param name="shadow">How far the ink is drawn again below.</param>
    public void Draw(SKCanvas canvas, float x, float y, float size, float thickness, float outline, float shadow = 0)
    {
        using var lines = new SKPath(SvgPaths.Get(Strokes));
        lines.Transform(SKMatrix.CreateScaleTranslation(size, size, x, y));
        if (shadow > 0)
        {
            using var lowered = new SKPath(lines);
            lowered.Transform(SKMatrix.CreateTranslation(0, shadow));
            canvas.OutlinePath(lowered, Palette.Ink, thickness + 2 * outline);
        }
        canvas.OutlinePath(lines, Palette.Ink, thickness + 2 * outline);
        canvas.OutlinePath(lines, Palette.White, thickness);
    }
}

using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A drawing routine as part of the interface, for art that has no component of its own.</summary>
public sealed class DrawnGraphic : Graphic
{
    public Action<SKCanvas>? Drawing { get; init; }

    protected override BrushUse BrushUse => BrushUse.OwnPaints;

    protected override void Draw(Brush brush) => Drawing?.Invoke(brush.Canvas);
}

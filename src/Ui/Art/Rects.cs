using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Rectangles by place and size, grown and moved.</summary>
public static class Rects
{
    public static SKRect At(float x, float y, float width, float height) => new(x, y, x + width, y + height);

    public static SKRect Around(float centerX, float centerY, float width, float height) =>
        At(centerX - width / 2, centerY - height / 2, width, height);

    public static SKRect Around(float centerX, float centerY, float size) => Around(centerX, centerY, size, size);

    /// <summary>Larger by the margin on all four sides; a negative margin shrinks it.</summary>
    public static SKRect Grow(this SKRect area, float margin) =>
        new(area.Left - margin, area.Top - margin, area.Right + margin, area.Bottom + margin);

    public static SKRect Move(this SKRect area, float x, float y) =>
        new(area.Left + x, area.Top + y, area.Right + x, area.Bottom + y);

    /// <summary>The same rectangle without a strip at its bottom, where the lip shows.</summary>
    public static SKRect Above(this SKRect area, float lip) => new(area.Left, area.Top, area.Right, area.Bottom - lip);
}

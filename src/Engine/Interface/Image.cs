using System.Numerics;
using SkiaSharp;

namespace Engine;

public enum ImageKind
{
    /// <summary>Stretched to the rectangle.</summary>
    Simple,

    /// <summary>Corners keep their size, edges and middle are stretched; see <see cref="Sprite.Border"/>.</summary>
    Sliced,

    /// <summary>Repeated from the lower left corner.</summary>
    Tiled,

    /// <summary>Only a part is seen, see <see cref="Image.FillAmount"/>.</summary>
    Filled,
}

public enum ImageFill
{
    LeftToRight,
    RightToLeft,
    BottomToTop,
    TopToBottom,

    /// <summary>Around the middle, clockwise from the top.</summary>
    Radial,

    /// <summary>Around the middle, counter-clockwise from the top.</summary>
    RadialBack,
}

/// <summary>Shows a sprite, or a plain rectangle in its colour when it has none.</summary>
public class Image : Graphic
{
    private Sprite? sprite;
    private ImageKind kind;
    private ImageFill fill;
    private float fillAmount = 1;
    private bool keepsAspect;
    private bool covers;
    [NotCopied] private SKPath? wedge;
    [NotCopied] private (SKRect, ImageFill, float) wedgeFor;
    [NotCopied] private SlicedPicture? slices;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            if (ReferenceEquals(sprite, value)) return;
            sprite = value;
            slices = null;
            Redraw();
            WishChanged();
        }
    }

    public ImageKind Kind
    {
        get => kind;
        set
        {
            Set(ref kind, value);
            WishChanged();
        }
    }

    public ImageFill Fill
    {
        get => fill;
        set => Set(ref fill, value);
    }

    /// <summary>The share that a filled image shows, from 0 to 1.</summary>
    public float FillAmount
    {
        get => fillAmount;
        set => Set(ref fillAmount, Math.Clamp(value, 0, 1));
    }

    /// <summary>The sprite keeps its proportions, in the middle of the rectangle.</summary>
    public bool KeepsAspect
    {
        get => keepsAspect;
        set => Set(ref keepsAspect, value);
    }

    /// <summary>The sprite keeps its proportions and fills the rectangle. What juts out is cut off, at the bottom more than at the top.</summary>
    public bool Covers
    {
        get => covers;
        set => Set(ref covers, value);
    }

    /// <summary>The sprite's own size in units of the interface.</summary>
    public override Vector2 PreferredSize => sprite == null ? Vector2.Zero : sprite.Size * 100;

    /// <summary>A sprite that is stretched or repeated asks only for room for its border.</summary>
    public override SizeWish Wish(Axis axis)
    {
        if (kind is not (ImageKind.Sliced or ImageKind.Tiled) || sprite == null) return base.Wish(axis);
        var border = sprite.Border;
        return new SizeWish(0, (axis == Axis.Horizontal ? border.Left + border.Right : border.Top + border.Bottom) * 100 / sprite.PixelsPerUnit);
    }

    internal override long Stamp => sprite == null ? base.Stamp : Math.Max(base.Stamp, sprite.Texture.Stamp);

    public void SetNativeSize()
    {
        if (sprite != null) Rect.Size = PreferredSize;
    }

    internal override void ReadAhead(in SKMatrix plane)
    {
        if (sprite != null) sprite.Texture.ReadAhead(plane, Shown(Area), keepsAspect ? Fitted(Area) : Area);
    }

    protected internal override void Draw(Brush brush)
    {
        var area = Area;
        if (sprite == null || sprite.Texture == null)
        {
            if (!ClipToFill(brush.Canvas, area)) return;
            if (brush.Values.Texture("_MainTex") is { } plain) brush.DrawImage(plain, area);
            else brush.DrawRect(area);
            return;
        }
        brush.Paint.IsAntialias = !sprite.HasClearEdges;
        switch (kind)
        {
            case ImageKind.Sliced when !sprite.Border.IsEmpty:
                (slices ??= new SlicedPicture(sprite)).Draw(brush, sprite.Texture.Image, area);
                break;
            case ImageKind.Tiled:
                DrawTiles(brush, area);
                break;
            default:
                if (keepsAspect) area = Fitted(area);
                if (ClipToFill(brush.Canvas, area)) brush.DrawImage(sprite.Texture, Shown(area), area);
                break;
        }
    }

    /// <summary>The part of the texture that fills the area.</summary>
    private SKRect Shown(SKRect area)
    {
        const float CutAtTop = .25f;
        var whole = sprite!.Area;
        if (!covers || area.Width <= 0 || area.Height <= 0) return whole;
        var scale = Math.Max(area.Width / whole.Width, area.Height / whole.Height);
        var (width, height) = (area.Width / scale, area.Height / scale);
        return SKRect.Create(whole.MidX - (width / 2), whole.Top + ((whole.Height - height) * CutAtTop), width, height);
    }

    private SKRect Fitted(SKRect area)
    {
        var scale = Math.Min(area.Width / sprite!.Area.Width, area.Height / sprite.Area.Height);
        var (width, height) = (sprite.Area.Width * scale, sprite.Area.Height * scale);
        return SKRect.Create(area.MidX - (width / 2), area.MidY - (height / 2), width, height);
    }

    private void DrawTiles(Brush brush, SKRect area)
    {
        var (width, height) = (PreferredSize.X, PreferredSize.Y);
        // Tiles smaller than a pixel would be slow and show nothing.
        if (width < 1 || height < 1) return;
        for (var bottom = area.Bottom; bottom > area.Top; bottom -= height)
        {
            for (var left = area.Left; left < area.Right; left += width)
            {
                var across = Math.Min(1, (area.Right - left) / width);
                var up = Math.Min(1, (bottom - area.Top) / height);
                var from = sprite!.Area;
                from = new SKRect(from.Left, from.Bottom - (from.Height * up), from.Left + (from.Width * across), from.Bottom);
                brush.DrawImage(sprite.Texture, from, new SKRect(left, bottom - (height * up), left + (width * across), bottom));
            }
        }
    }

    /// <summary>Narrows the canvas to the part that is filled; false when nothing is.</summary>
    private bool ClipToFill(SKCanvas canvas, SKRect area)
    {
        if (kind != ImageKind.Filled || fillAmount >= 1) return true;
        if (fillAmount <= 0) return false;
        var (width, height) = (area.Width * fillAmount, area.Height * fillAmount);
        switch (fill)
        {
            case ImageFill.LeftToRight:
                canvas.ClipRect(new SKRect(area.Left, area.Top, area.Left + width, area.Bottom), antialias: true);
                break;
            case ImageFill.RightToLeft:
                canvas.ClipRect(new SKRect(area.Right - width, area.Top, area.Right, area.Bottom), antialias: true);
                break;
            case ImageFill.BottomToTop:
                canvas.ClipRect(new SKRect(area.Left, area.Bottom - height, area.Right, area.Bottom), antialias: true);
                break;
            case ImageFill.TopToBottom:
                canvas.ClipRect(new SKRect(area.Left, area.Top, area.Right, area.Top + height), antialias: true);
                break;
            default:
                canvas.ClipPath(Wedge(area), antialias: true);
                break;
        }
        return true;
    }

    private SKPath Wedge(SKRect area)
    {
        // Large enough to reach the corners from the middle.
        var reach = area.Width + area.Height;
        var circle = new SKRect(area.MidX - reach, area.MidY - reach, area.MidX + reach, area.MidY + reach);
        var key = (area, fill, fillAmount);
        if (wedge is not null && wedgeFor == key) return wedge;
        wedgeFor = key;
        wedge?.Dispose();
        using var builder = new SKPathBuilder();
        builder.MoveTo(area.MidX, area.MidY);
        builder.ArcTo(circle, -90, 360 * fillAmount * (fill == ImageFill.Radial ? 1 : -1), false);
        builder.Close();
        return wedge = builder.Detach();
    }
}

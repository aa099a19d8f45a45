/*
 * Places the sprite's part of its texture in one rectangle around the pivot, shared by reading
 * ahead and drawing; without a sprite it is empty and nothing is drawn.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Draws a sprite on the stage with its pivot at the object's position.</summary>
public class SpriteRenderer : Renderer
{
    private Sprite? sprite;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            if (ReferenceEquals(sprite, value)) return;
            sprite = value;
            Redraw();
        }
    }

    /// <summary>
    /// Takes the later stamp, so a redrawn render texture counts as a change though the sprite
    /// stays the same.
    /// </summary>
    internal override long Stamp => sprite == null ? base.Stamp : Math.Max(base.Stamp, sprite.Texture.Stamp);

    protected internal override SKRect DrawnArea
    {
        get
        {
            if (sprite == null) return SKRect.Empty;
            var size = sprite.Size;
            // The pivot counts from below but y goes down, hence 1 - Y: size 2 by 3 with pivot
            // (0.5, 0) spans y from -3 to 0.
            return SKRect.Create(-size.X * sprite.Pivot.X, -size.Y * (1 - sprite.Pivot.Y), size.X, size.Y);
        }
    }

    internal override void ReadAhead(in SKMatrix plane)
    {
        if (sprite != null) sprite.Texture.ReadAhead(plane, sprite.Area, DrawnArea);
    }

    protected internal override void Draw(Brush brush)
    {
        if (sprite == null || sprite.Texture == null) return;
        // A different "_MainTex" is drawn whole, without the sprite's area.
        if (brush.Values.Texture("_MainTex") is { } other && other != sprite.Texture)
        {
            brush.DrawImage(other, DrawnArea);
            return;
        }
        brush.Paint.IsAntialias = !sprite.HasClearEdges;
        brush.DrawImage(sprite.Texture, sprite.Area, DrawnArea);
    }
}

/*
 * Stretches a chosen part of a texture over the object's rectangle; without a texture of its own
 * it takes the brush's "_MainTex", and failing that fills the rectangle.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Shows any texture, also one that a camera draws into.</summary>
public class RawImage : Graphic
{
    private Texture? texture;
    private SKRect part = new(0, 0, 1, 1);

    public Texture? Texture
    {
        get => texture;
        set
        {
            if (ReferenceEquals(texture, value)) return;
            texture = value;
            Redraw();
            // The preferred size follows the texture, so a redraw alone would not be enough.
            WishChanged();
        }
    }

    /// <summary>The part of the texture that is shown, from 0 to 1, y down.</summary>
    public SKRect Part
    {
        get => part;
        set => Set(ref part, value);
    }

    /// <summary>
    /// Counts only the own texture, so it is zero even when Draw falls back to "_MainTex".
    /// </summary>
    public override Vector2 PreferredSize => texture == null ? Vector2.Zero : new Vector2(texture.Width, texture.Height);

    /// <summary>
    /// The larger stamp wins, so a newer one on the texture shows here without the setter being
    /// called.
    /// </summary>
    internal override long Stamp => texture == null ? base.Stamp : Math.Max(base.Stamp, texture.Stamp);

    public void SetNativeSize()
    {
        if (texture != null) Rect.Size = PreferredSize;
    }

    internal override void ReadAhead(in SKMatrix plane)
    {
        if (texture != null) texture.ReadAhead(plane, new SKRect(0, 0, texture.Width, texture.Height), Area);
    }

    protected internal override void Draw(Brush brush)
    {
        var shown = texture == null ? brush.Values.Texture("_MainTex") : texture;
        if (shown == null)
        {
            brush.DrawRect(Area);
            return;
        }
        // Shares become pixels: 0.5 to 1 across a texture 200 wide gives 100 to 200.
        var from = new SKRect(part.Left * shown.Width, part.Top * shown.Height, part.Right * shown.Width, part.Bottom * shown.Height);
        brush.DrawImage(shown, from, Area);
    }
}

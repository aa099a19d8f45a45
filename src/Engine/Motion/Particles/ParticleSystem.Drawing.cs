/*
 * Draws all live particles with a single DrawAtlas call and reports the area they cover. Each
 * frame Draw refills the places and colours from the particles' current state, while the arrays
 * themselves are kept between frames. Particles have y up and the canvas has y down, so both
 * members negate y and the angle turns the other way.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

public sealed partial class ParticleSystem
{
    /// <summary>The draw call needs arrays of equal length: they are resized in steps of this size, and unused entries have zero size.</summary>
    private const int Step = 32;

    /// <summary>No mipmaps: for small moving pictures they cost more than they show.</summary>
    private static readonly SKSamplingOptions Flat = new(SKFilterMode.Linear);

    [NotCopied] private SKRect[] cuts = [];
    [NotCopied] private SKRotationScaleMatrix[] places = [];
    [NotCopied] private SKColor[] colors = [];

    protected internal override SKRect DrawnArea
    {
        get
        {
            // Without particles the bounds would stay infinite.
            if (live.Count == 0) return SKRect.Empty;
            var min = new Vector2(float.PositiveInfinity);
            var max = new Vector2(float.NegativeInfinity);
            var widest = 0f;
            foreach (ref var particle in Particles)
            {
                min = Vector2.Min(min, particle.Position);
                max = Vector2.Max(max, particle.Position);
                widest = Math.Max(widest, particle.Size);
            }
            // Turned and swollen by the size over life it may reach further.
            widest *= SizeOverLife is null ? 0.75f : 1.5f;
            // Negating y swaps the ends: the highest particle gives the top. Size 10 without a
            // curve adds 7.5, enough for a turned square's half diagonal of 7.07.
            return new SKRect(min.X - widest, -max.Y - widest, max.X + widest, -min.Y + widest);
        }
    }

    protected internal override void Draw(Brush brush)
    {
        if (live.Count == 0) return;
        var image = Sprite == null ? ParticlePictures.Of(Drawn) : Sprite.Texture.Image;
        var cut = Sprite == null ? new SKRect(0, 0, image.Width, image.Height) : Sprite.Area;
        // Rounds up to whole steps: 33 particles need 64 entries.
        var length = (live.Count + Step - 1) / Step * Step;
        if (places.Length != length)
        {
            places = new SKRotationScaleMatrix[length];
            colors = new SKColor[length];
            cuts = new SKRect[length];
        }
        // All entries hold the same cut, so the first tells whether the sprite's area changed or
        // the array is new.
        if (cuts[0] != cut) Array.Fill(cuts, cut);

        var all = Particles;
        for (var i = 0; i < all.Length; i++)
        {
            ref var particle = ref all[i];
            var share = particle.Age / particle.Life;
            // Size is a width, so size 16 with a cut 64 wide gives scale 0.25.
            var scale = particle.Size * (SizeOverLife is null ? 1 : SizeOverLife.At(share)) / cut.Width;
            var (sin, cos) = MathF.SinCos(-particle.Angle * MathF.PI / 180);
            sin = sin * scale;
            cos = cos * scale;
            var (x, y) = (cut.Width / 2, cut.Height / 2);
            // The matrix turns about the cut's corner; the offset puts its centre on the particle
            // instead.
            places[i] = new SKRotationScaleMatrix(cos, sin, particle.Position.X - cos * x + sin * y, -particle.Position.Y - sin * x - cos * y);
            colors[i] = ColorOverLife is null ? SKColors.White : NumberKinds.ToColor(ColorOverLife.VectorAt(share));
        }
        // Clears what a fuller frame left behind, or particles that are gone would be drawn again.
        Array.Clear(places, all.Length, length - all.Length);
        brush.Paint.IsAntialias = false;
        brush.Canvas.DrawAtlas(image, cuts, places, colors, SKBlendMode.Modulate, Flat, brush.Paint);
        brush.Paint.IsAntialias = true;
    }
}

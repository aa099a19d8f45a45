/*
 * Paints a square sticker from back to front: an ink disc, a tinted disc with the hero's face
 * clipped to it, and the badge last, so that it lies over the face.
 */
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A hero's face on a round sticker, with an icon that underlines the mood.</summary>
internal sealed record HeroEmojiPiece(float Side, string Hero, HeroMood Mood, SKColor Tint, ArtIcon Badge) : KitPiece(Side, Side)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        var disc = Area.Grow(-Side * .07f);
        // The ink radius exceeds the disc's by 3.5% of the side, so a ring stays visible as an
        // outline: 3.5 units at a side of 100.
        canvas.FillCircle(disc.MidX, disc.MidY, disc.Width / 2 + Side * .035f, Palette.Ink);
        using (canvas.Within(disc, disc.Width / 2))
        {
            using (var light = Paints.Vertical(disc, Tint.Lighter(.55f), Tint)) canvas.DrawRect(disc, light);
            canvas.DrawPiece(new HeroPiece(disc.Width, disc.Height, Hero, HeroCrop.Face, Mood), disc.Left, disc.Top);
        }
        canvas.DrawToy(Badge, Side * .79f, Side * .21f, Side * .36f);
    }
}

/*
 * Turns sprite recipes into drawn pieces. Each method marked with SpritePlate reads sizes, colours
 * or names from its recipe and returns a piece that holds just those values; the piece's Draw then
 * paints it on a canvas.
 */
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The drawn backgrounds of the info and level-up popups, and the heroes' emojis.</summary>
internal static class CardInfoPlates
{
    [SpritePlate("showcase")]
    private static KitPiece Showcase(RecipeValues recipe)
    {
        var size = recipe.Size(400);
        return new ShowcasePiece(size.Width, size.Height, recipe.Color("tint", KitColor.Violet.Bottom));
    }

    [SpritePlate("cardburst")]
    private static KitPiece Burst(RecipeValues recipe)
    {
        var size = recipe.Size(960);
        return new BurstPiece(size.Width, size.Height, recipe.Named("frame", CardFrame.Find));
    }

    [SpritePlate("cardrays")]
    private static KitPiece Rays(RecipeValues recipe) => new RaysPiece(recipe.Size(500).Width);

    /// <summary>
    /// The recipe's values aren't used: this piece is 120 by 168 whatever the recipe says.
    /// </summary>
    [SpritePlate("cardlight")]
    private static KitPiece Light(RecipeValues recipe) => new CardLightPiece();

    [SpritePlate("heroemoji")]
    private static KitPiece HeroEmoji(RecipeValues recipe) => new HeroEmojiPiece(
        recipe.Size(128).Width, recipe.Text(SpriteRecipe.HeroKey), recipe.Member<HeroMood>("mood"), recipe.Color("tint", Palette.Gold), recipe.Icon("icon"));

    private sealed record ShowcasePiece(float Width, float Height, SKColor Tint) : KitPiece(Width, Height)
    {
        public override float Reach => 0;

        public override void Draw(SKCanvas canvas)
        {
            canvas.FillRound(Area, 32, Palette.Ink);
            // The light's centre lies above the middle of the plate: at a height of 400 it is at
            // 168, not 200.
            var middle = new SKPoint(Width / 2, Height * .42f);
            // Light and rays stay 4 units inside the ink shape, which leaves a dark rim. The inner
            // radius is 32 - 4 = 28, so the rim keeps its width around the corners.
            using (canvas.Within(Area.Grow(-4), 28))
            {
                // Runs from a lighter tint through the plain tint to a darkened one. At a height
                // of 400 the radius is 264, and the plain tint is reached at 60% of it, about 158
                // units out.
                using (var light = Paints.Radial(middle, Height * .66f, [Tint.Lighter(.5f), Tint, Tint.Mix(Palette.Ink, .55f)], [0, .6f, 1]))
                    canvas.DrawRect(Area, light);
                using var ray = Paints.Fill(Palette.White.Opacity(.1f));
                canvas.Rays(middle, 12, Height, .24f, ray);
            }
        }
    }

    private sealed record RaysPiece(float Side) : KitPiece(Side, Side)
    {
        public override float Reach => 0;

        public override void Draw(SKCanvas canvas)
        {
            var (middle, gold) = (new SKPoint(Side / 2, Side / 2), new SKColor(0xFFFFF0B0));
            // The colour is fully transparent at half the side, so the rays fade out before the
            // square ends. With a side of 500, opacity is 60% at 125 units and 0 at 250.
            using var ray = Paints.Radial(middle, Side / 2, [gold, gold.Opacity(.6f), gold.Opacity(0)], [0, .5f, 1]);
            canvas.Rays(middle, 12, Side / 2, .24f, ray);
        }
    }

    private sealed record CardLightPiece() : KitPiece(120, 168)
    {
        public override float Reach => 0;

        public override void Draw(SKCanvas canvas) => canvas.FillRound(Area, 13, new SKColor(0xFFFFFBE6));
    }
}

/*
 * Turns the values of a sprite recipe into the piece that draws it. SpriteRecipe.TryBuild hands
 * Build the plate name and itself, Build looks up the function for that name, and the function
 * reads its keys and creates the piece. Reading also marks a key as asked for, and TryBuild
 * rejects a sprite whose own line has a key that stayed unread, so a function has to read each key
 * it supports. A bad value is reported by a FormatException, which TryBuild turns into a fault
 * with file and line.
 */
using SkiaSharp;

namespace ZarnGame;

/// <summary>The kinds of sprites that recipes can ask for. Everything a plate draws lies inside the sprite's rectangle.</summary>
internal static class SpritePlates
{
    private static readonly Dictionary<string, Func<RecipeValues, KitPiece>> Known = new()
    {
        ["icon"] = recipe => new IconPiece(recipe.Icon("icon"), Side(recipe, 100))
        {
            Behind = recipe.OptionalIcon("behind"),
            Badge = recipe.OptionalIcon("badge"),
            Degrees = recipe.Number("turn", 0),
            Locked = recipe.Flag("locked"),
        },
        ["sign"] = recipe => new SignPiece(recipe.Icon("icon"), Side(recipe, 64)),
        ["tile"] = recipe => new TilePiece(recipe.Icon("icon"), recipe.Color("tint", KitColor.Violet.Bottom), Side(recipe, 92)),
        ["medal"] = recipe => new MedalPiece(recipe.Icon("icon"), recipe.Color("tint", KitColor.Violet.Bottom), Side(recipe, 92)),
        ["card"] = recipe =>
        {
            var size = recipe.Size(208);
            // A hero's card returns before family, icon, behind, turn and scale are read, so a
            // sprite line that gives both hero and turn ends in the fault that "turn" means
            // nothing here. The same keys among the shared values do no harm.
            if (recipe.Has(SpriteRecipe.HeroKey)) return new CardArtPiece(size.Width, size.Height, recipe.Named(SpriteRecipe.HeroKey, CardArt.OfHero));
            return new CardArtPiece(size.Width, size.Height, new(recipe.Named("family", CardFamily.Find), recipe.Icon("icon"), recipe.OptionalIcon("behind"))
            {
                Degrees = recipe.Number("turn", 0),
                Scale = recipe.Number("scale", 1),
            });
        },
        ["hero"] = recipe =>
        {
            var size = recipe.Size(128);
            // Calm stands in for a missing mood; the crop has no such fallback here.
            var mood = recipe.Has("mood") ? recipe.Member<HeroMood>("mood") : HeroMood.Calm;
            return new HeroPiece(size.Width, size.Height, Hero(recipe), recipe.Member<HeroCrop>("crop"), mood);
        },
        ["family"] = recipe => new FamilyPiece(recipe.Named("family", CardFamily.Find), Side(recipe, 48)),
        ["frame"] = recipe => new CardFramePiece(recipe.Named("frame", CardFrame.Find), recipe.Flag("locked")),
        ["back"] = recipe => new InsetPiece(new CardBackPiece(), recipe.Number("margin", 8)),
        ["chest"] = recipe => new ChestPiece(recipe.Named("chest", ChestKind.Find), recipe.Flag("open"), Side(recipe, 160)),
        ["currency"] = recipe => new CurrencyPiece(recipe.Member<Currency>("currency"), Side(recipe, 64)),
        ["word"] = recipe => new WordPiece(recipe.Text("word"), recipe.Named("style", TextStyles.Get), recipe.Size(64)),
        ["button"] = recipe =>
        {
            var size = recipe.Size(76);
            return new InsetPiece(new ButtonPiece(size.Width, size.Height, recipe.Named("color", KitColor.Find)), recipe.Number("margin", 8));
        },
        ["ribbon"] = recipe =>
        {
            var size = recipe.Size(76);
            // Read before the lip, because its own Lip is the fallback. The inset follows the
            // height: the default 76 gives 76 * 0.6 + 8 = 53.6.
            var color = recipe.Named("color", KitColor.Find);
            // The tails need room.
            return new InsetPiece(new RibbonPiece(size.Width, size.Height, color with { Lip = recipe.Color("lip", color.Lip) }), size.Height * .6f + 8);
        },
        ["band"] = recipe =>
        {
            var size = recipe.Size(400);
            return new CutInBandPiece(size.Width, size.Height, recipe.Named("color", KitColor.Find));
        },
        ["bar"] = recipe =>
        {
            // The tint has no default here, so a bar without one is a fault.
            var size = recipe.Size(28);
            return new InsetPiece(new BarPiece(size.Width, size.Height, recipe.Color("tint")), 4);
        },
        ["scene"] = recipe =>
        {
            var size = recipe.Size(1920);
            return new BackdropPiece(size.Width, size.Height, new([.. recipe.Colors("sky", 5)])
            {
                Clouds = recipe.Color("clouds", Palette.White),
                Light = recipe.Color("light", new(0xFFD9CCFF)),
                Disc = recipe.Color("disc", SKColors.Transparent),
                HasStars = recipe.Flag("stars"),
            });
        },
        ["dimming"] = recipe =>
        {
            // The size is the only value read, so another key on the sprite's own line, apart from
            // plate, is a fault.
            var size = recipe.Size(480);
            return new DimmingPiece(size.Width, size.Height);
        },
        ["title"] = recipe =>
        {
            var size = recipe.Size(1920);
            return new TitlePiece(size.Width, size.Height);
        },
        ["slot"] = BoardPlates.Slot,
        ["thing"] = BoardPlates.Thing,
        ["island"] = BoardPlates.Island,
        ["die"] = BoardPlates.Die,
        ["bit"] = EffectPlates.Bit,
        ["night"] = HudPlates.Night,
        ["portrait"] = HudPlates.Portrait,
        ["dot"] = recipe => new DotPiece(recipe.Color("tint", Palette.Bad), Side(recipe, 36)),
    };

    /// <summary>
    /// An unknown name has to throw a FormatException, because TryBuild catches no other kind.
    /// </summary>
    public static KitPiece Build(string plate, RecipeValues recipe) => Known.TryGetValue(plate, out var build)
        ? build(recipe)
        : throw new FormatException($"there is no plate \"{plate}\"; there are {string.Join(", ", Known.Keys)}");

    /// <summary>
    /// Returns the name itself, not the figure found. Looking it up here turns a misspelt hero into
    /// a fault of the recipe's line.
    /// </summary>
    private static string Hero(RecipeValues recipe)
    {
        var name = recipe.Text(SpriteRecipe.HeroKey);
        return FigureArt.Shared.Find(name) != null ? name : throw new FormatException($"there is no hero \"{name}\"");
    }

    /// <summary>
    /// One number fills both sides, so "104" gives 104, while "208x206" throws. The fallback counts
    /// when the recipe has no size.
    /// </summary>
    private static float Side(RecipeValues recipe, float otherwise)
    {
        var size = recipe.Size(otherwise);
        return size.Width == size.Height ? size.Width : throw new FormatException("this plate is square");
    }
}

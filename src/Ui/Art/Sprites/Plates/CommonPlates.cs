/*
 * Turns the values of a recipe into the piece that draws it, one method for each name given in a
 * SpritePlate attribute. A method reads its keys from RecipeValues and puts them into a KitPiece;
 * nothing is drawn until that piece's Draw is called. Reading a key also marks it as understood,
 * so RefuseRest complains about keys that the chosen method or branch didn't ask for. Bad values
 * end in a FormatException, either from RecipeValues or from the helpers Hero and Side at the end.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The kinds of sprites that all features use.</summary>
internal static class CommonPlates
{
    /// <summary>
    /// Only "icon" is required. An absent "behind" or "badge" gives null, but one that is present
    /// must name an existing icon.
    /// </summary>
    [SpritePlate("icon")]
    private static KitPiece Icon(RecipeValues recipe) => new IconPiece(recipe.Icon("icon"), Side(recipe, 100))
    {
        Behind = recipe.OptionalIcon("behind"),
        Badge = recipe.OptionalIcon("badge"),
        Degrees = recipe.Number("turn", 0),
        Locked = recipe.Flag("locked"),
    };

    [SpritePlate("sign")]
    private static KitPiece Sign(RecipeValues recipe) => new SignPiece(recipe.Icon("icon"), Side(recipe, 64));

    [SpritePlate("tile")]
    private static KitPiece Tile(RecipeValues recipe) => new TilePiece(recipe.Icon("icon"), recipe.Color("tint", KitColor.Violet.Bottom), Side(recipe, 92));

    [SpritePlate("medal")]
    private static KitPiece Medal(RecipeValues recipe) => new MedalPiece(recipe.Icon("icon"), recipe.Color("tint", KitColor.Violet.Bottom), Side(recipe, 92));

    /// <summary>
    /// Makes only the picture in the window; the frame is a sprite of its own, see Frame.
    /// </summary>
    [SpritePlate("card")]
    private static KitPiece Card(RecipeValues recipe)
    {
        var size = recipe.Size(208);
        // Has doesn't mark the key as read, but Named does. With a hero, "family", "icon" and the
        // others stay unread, so a recipe that sets them as well is refused.
        if (recipe.Has(SpriteRecipe.HeroKey)) return new CardArtPiece(size.Width, size.Height, recipe.Named(SpriteRecipe.HeroKey, CardArt.OfHero));
        return new CardArtPiece(size.Width, size.Height, new(recipe.Named("family", CardFamily.Find), recipe.Icon("icon"), recipe.OptionalIcon("behind"))
        {
            Degrees = recipe.Number("turn", 0),
            Scale = recipe.Number("scale", 1),
        });
    }

    /// <summary>
    /// "hero" and "crop" must be given, as neither has a default.
    /// </summary>
    [SpritePlate("hero")]
    private static KitPiece HeroPicture(RecipeValues recipe)
    {
        var size = recipe.Size(128);
        // Member throws on a missing key, so Has must come first to make the mood optional.
        var mood = recipe.Has("mood") ? recipe.Member<HeroMood>("mood") : HeroMood.Calm;
        return new HeroPiece(size.Width, size.Height, Hero(recipe), recipe.Member<HeroCrop>("crop"), mood);
    }

    [SpritePlate("family")]
    private static KitPiece Family(RecipeValues recipe) => new FamilyPiece(recipe.Named("family", CardFamily.Find), Side(recipe, 48));

    /// <summary>
    /// The piece takes its size from CardPiece. "size" is therefore never read, and a recipe that
    /// sets it is refused.
    /// </summary>
    [SpritePlate("frame")]
    private static KitPiece Frame(RecipeValues recipe) => new CardFramePiece(recipe.Named("frame", CardFrame.Find), recipe.Flag("locked"));

    [SpritePlate("back")]
    private static KitPiece Back(RecipeValues recipe) => new InsetPiece(new CardBackPiece(), recipe.Number("margin", 8));

    [SpritePlate("chest")]
    private static KitPiece Chest(RecipeValues recipe) => new ChestPiece(recipe.Named("chest", ChestKind.Find), recipe.Flag("open"), Side(recipe, 160));

    [SpritePlate("currency")]
    private static KitPiece Money(RecipeValues recipe) => new CurrencyPiece(recipe.Member<Currency>("currency"), Side(recipe, 64));

    /// <summary>
    /// The default of 64 is a square, so longer words need a size such as "300x64"; the text is
    /// shrunk or enlarged by WordPiece according to that rectangle.
    /// </summary>
    [SpritePlate("word")]
    private static KitPiece Word(RecipeValues recipe) => new WordPiece(recipe.Text("word"), recipe.Named("style", TextStyles.Get), recipe.Size(64));

    [SpritePlate("button")]
    private static KitPiece Button(RecipeValues recipe)
    {
        // This is the button's size without its margin: "200x76" with the default margin of 8
        // makes a sprite of 216 by 92.
        var size = recipe.Size(76);
        return new InsetPiece(new ButtonPiece(size.Width, size.Height, recipe.Named("color", KitColor.Find)), recipe.Number("margin", 8));
    }

    [SpritePlate("ribbon")]
    private static KitPiece Ribbon(RecipeValues recipe)
    {
        var size = recipe.Size(76);
        // "lip" replaces just that one shade of the named colour; without it the colour stays as
        // found.
        var color = recipe.Named("color", KitColor.Find);
        // The tails need room.
        return new InsetPiece(new RibbonPiece(size.Width, size.Height, color with { Lip = recipe.Color("lip", color.Lip) }), size.Height * .6f + 8);
    }

    [SpritePlate("band")]
    private static KitPiece Band(RecipeValues recipe)
    {
        var size = recipe.Size(400);
        return new CutInBandPiece(size.Width, size.Height, recipe.Named("color", KitColor.Find));
    }

    /// <summary>
    /// The fixed margin of 4 comes on top of the size, so "200x28" gives 208 by 36.
    /// </summary>
    [SpritePlate("bar")]
    private static KitPiece Bar(RecipeValues recipe)
    {
        var size = recipe.Size(28);
        return new InsetPiece(new BarPiece(size.Width, size.Height, recipe.Color("tint")), 4);
    }

    /// <summary>
    /// "sky" must hold exactly five colours. The other keys are optional, and the disc is
    /// transparent unless it gets a colour.
    /// </summary>
    [SpritePlate("scene")]
    private static KitPiece Sky(RecipeValues recipe)
    {
        var size = recipe.Size(1920);
        return new BackdropPiece(size.Width, size.Height, new([.. recipe.Colors("sky", 5)])
        {
            Clouds = recipe.Color("clouds", Palette.White),
            Light = recipe.Color("light", new(0xFFD9CCFF)),
            Disc = recipe.Color("disc", SKColors.Transparent),
            HasStars = recipe.Flag("stars"),
        });
    }

    [SpritePlate("dimming")]
    private static KitPiece Dimming(RecipeValues recipe)
    {
        var size = recipe.Size(480);
        return new DimmingPiece(size.Width, size.Height);
    }

    [SpritePlate("title")]
    private static KitPiece Title(RecipeValues recipe)
    {
        var size = recipe.Size(1920);
        return new TitlePiece(size.Width, size.Height);
    }

    [SpritePlate("dot")]
    private static KitPiece Dot(RecipeValues recipe) => new DotPiece(recipe.Color("tint", Palette.Bad), Side(recipe, 36));

    /// <summary>
    /// Checks the name while the recipe is read, so that a wrong one is reported with its name
    /// before a piece is made.
    /// </summary>
    private static string Hero(RecipeValues recipe)
    {
        var name = recipe.Text(SpriteRecipe.HeroKey);
        return FigureArt.Shared.Find(name) != null ? name : throw new FormatException($"there is no hero \"{name}\"");
    }

    /// <summary>
    /// Accepts "104" and "104x104", which both give 104, and throws for "104x90" instead of
    /// silently dropping one side.
    /// </summary>
    private static float Side(RecipeValues recipe, float otherwise)
    {
        var size = recipe.Size(otherwise);
        return size.Width == size.Height ? size.Width : throw new FormatException("this plate is square");
    }
}

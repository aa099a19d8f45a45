using SkiaSharp;

namespace ZarnGame;

/// <summary>The kinds of sprites that recipes can ask for. Everything a plate draws lies inside the sprite's rectangle.</summary>
internal static class SpritePlates
{
    private static readonly Dictionary<string, Func<SpriteRecipe, KitPiece>> Known = new()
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
            return new CardArtPiece(size.Width, size.Height, new(Named(CardFamily.Find, recipe.Text("family")), recipe.Icon("icon"), recipe.OptionalIcon("behind"))
            {
                Degrees = recipe.Number("turn", 0),
                Scale = recipe.Number("scale", 1),
            });
        },
        ["frame"] = recipe => new CardFramePiece(Named(CardFrame.Find, recipe.Text("frame")), recipe.Flag("locked")),
        ["back"] = recipe => new InsetPiece(new CardBackPiece(), recipe.Number("margin", 8)),
        ["chest"] = recipe => new ChestPiece(Named(ChestKind.Find, recipe.Text("chest")), recipe.Flag("open"), Side(recipe, 160)),
        ["currency"] = recipe => new CurrencyPiece(Enumeration<Currency>(recipe.Text("currency")), Side(recipe, 64)),
        ["word"] = recipe => new WordPiece(recipe.Text("word"), recipe.Text("style"), recipe.Size(64)),
        ["button"] = recipe =>
        {
            var size = recipe.Size(76);
            return new InsetPiece(new ButtonPiece(size.Width, size.Height, Named(KitColor.Find, recipe.Text("color"))), recipe.Number("margin", 8));
        },
        ["bar"] = recipe =>
        {
            var size = recipe.Size(28);
            return new InsetPiece(new BarPiece(size.Width, size.Height, recipe.Color("tint")), 4);
        },
        ["dot"] = recipe => new DotPiece(recipe.Color("tint", Palette.Bad), Side(recipe, 36)),
    };

    public static KitPiece Build(string plate, SpriteRecipe recipe) => Known.TryGetValue(plate, out var build)
        ? build(recipe)
        : throw new FormatException($"there is no plate \"{plate}\"; there are {string.Join(", ", Known.Keys)}");

    private static float Side(SpriteRecipe recipe, float otherwise)
    {
        var size = recipe.Size(otherwise);
        return size.Width == size.Height ? size.Width : throw new FormatException("this plate is square");
    }

    private static T Named<T>(Func<string, T> find, string name)
    {
        try
        {
            return find(name);
        }
        catch (ArgumentException fault)
        {
            throw new FormatException(fault.Message);
        }
    }

    private static T Enumeration<T>(string name) where T : struct, Enum =>
        Enum.TryParse<T>(name, ignoreCase: true, out var value) ? value : throw new FormatException($"there is no {typeof(T).Name} \"{name}\"");
}

/*
 * Turns a "bit" recipe into a BitPiece, with defaults for what the recipe leaves out.
 */
namespace ZarnGame.Ui;

/// <summary>The plates of what effects consist of.</summary>
internal static class EffectPlates
{
    /// <summary>
    /// Two half circles, because one arc can't end where it starts; {0} is the radius.
    /// </summary>
    private const string Circle = "M-{0},0A{0},{0},0,0,1,{0},0A{0},{0},0,0,1,-{0},0Z";

    [SpritePlate("bit")]
    public static KitPiece Bit(RecipeValues recipe)
    {
        var size = recipe.Size(96);
        var tint = recipe.Color("tint");
        return new BitPiece(size.Width, size.Height, Shape(recipe), recipe.Has("fill") ? recipe.Member<BitFill>("fill") : BitFill.Fall,
            tint, recipe.Color("second", tint))
        {
            Outline = recipe.Number("outline", 0),
            Line = recipe.Number("line", 0),
            Blur = recipe.Number("blur", 0),
        };
    }

    /// <summary>A circle's radius, or a path.</summary>
    private static string Shape(RecipeValues recipe)
    {
        // The invariant culture keeps a decimal point in the radius, where a comma would split the
        // number in path data.
        if (recipe.Has("circle")) return string.Format(System.Globalization.CultureInfo.InvariantCulture, Circle, recipe.Number("circle", 0));
        var path = recipe.Text("path");
        // Looks the path up while the recipe is read, before BitPiece.Draw needs it.
        SvgPaths.Get(path);
        return path;
    }
}

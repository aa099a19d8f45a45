/*
 * Turns recipes into pieces: the methods marked with SpritePlate read sizes, colours and flags
 * from the recipe and hand them to a KitPiece that does the drawing. Names of things and maps are
 * looked up here as well, so that an unknown one throws a FormatException while the piece is made
 * and not when it is drawn.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// The plates of sprites that stand on the stage. Their recipes say with "foot" how far the place that they stand on
/// lies above the picture's lower edge, and their sizes are those on the board.
/// </summary>
public static class BoardPlates
{
    [SpritePlate("slot")]
    public static KitPiece Slot(RecipeValues recipe)
    {
        var size = recipe.Size(140);
        return new SlotPiece(size.Width, size.Height, Foot(recipe), recipe.Color("tint"))
        {
            Sign = recipe.OptionalIcon("icon"),
            HasStar = recipe.Flag("star"),
        };
    }

    [SpritePlate("thing")]
    public static KitPiece Thing(RecipeValues recipe)
    {
        var size = recipe.Size(140);
        var name = recipe.Text("thing");
        // Called for its check alone: the piece keeps the name, and Get throws when there is no
        // such thing.
        BoardThings.Get(name);
        return new ThingPiece(size.Width, size.Height, Foot(recipe), name, recipe.Color("owner", Palette.Lilac),
            (int)recipe.Number("level", 1)) { Size = recipe.Number("scale", 1) };
    }

    [SpritePlate("die")]
    public static KitPiece Die(RecipeValues recipe)
    {
        var size = recipe.Size(120);
        // A missing tint stays null instead of becoming ivory, because DieDrawing shades a die
        // without a colour more strongly (.55) than one with a given colour (.25).
        return new DiePiece(size.Width, recipe.Has("tint") ? recipe.Color("tint") : null, recipe.Color("pips", SKColors.Transparent));
    }

    [SpritePlate("island")]
    public static KitPiece Island(RecipeValues recipe)
    {
        var size = recipe.Size(1920);
        var map = recipe.Text("map");
        BoardPlan.OfMap(map);
        Foot(recipe);
        return new IslandPiece(size.Width, size.Height, map, ThemeOf(recipe))
        {
            Size = recipe.Number("scale", 1),
            HasSlots = recipe.Flag("slots"),
        };
    }

    /// <summary>
    /// Keys that a recipe leaves out fall back to the meadow's values. The key "pond" does two
    /// jobs: its presence makes the pond and its colour tints the water.
    /// </summary>
    public static IslandTheme ThemeOf(RecipeValues recipe)
    {
        var usual = IslandTheme.Meadow;
        return new()
        {
            Turf = recipe.Has("turf") ? [.. recipe.Colors("turf", 3)] : usual.Turf,
            Edge = recipe.Color("edge", usual.Edge),
            Earth = recipe.Color("earth", usual.Earth),
            Rock = recipe.Color("rock", usual.Rock),
            Road = recipe.Color("road", usual.Road),
            Tall = Things(recipe, "tall", usual.Tall),
            Low = Things(recipe, "low", usual.Low),
            Flowers = recipe.Has("flowers") ? [.. recipe.Colors("flowers", 3)] : usual.Flowers,
            HasPond = recipe.Has("pond"),
            Water = recipe.Color("pond", usual.Water),
        };
    }

    private static float Foot(RecipeValues recipe) => recipe.Number(SpriteRecipe.FootKey, 0);

    private static IReadOnlyList<string> Things(RecipeValues recipe, string key, IReadOnlyList<string> otherwise)
    {
        if (!recipe.Has(key)) return otherwise;
        // Names are split at commas and not trimmed, so a space after a comma would become part of
        // the name and fail the lookup.
        var names = recipe.Text(key).Split(',');
        foreach (var name in names) BoardThings.Get(name);
        return names;
    }
}

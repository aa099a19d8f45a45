/*
 * Parses one line of drawing data, already split into words, in two stages. Read looks up the
 * first word in Kinds, and the function found there takes its values from the line at once and
 * returns an action that draws later with a ThingBrush. So a malformed number or an unknown kind
 * is refused on reading, while the owner's colour and the level come from the brush on drawing.
 * ThingColor follows the same split: it is parsed once and resolved for an owner each time it is
 * drawn.
 */
using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Turns a line of a thing's data into a step of its drawing.</summary>
internal static class ThingReader
{
    private const string PlaceKey = "at";
    private const string ColorKey = "color";

    /// <summary>
    /// Each entry reads its values outside the action it returns. A value read inside that action
    /// would be asked for only on drawing, after Read has called RefuseRest, and its format errors
    /// would appear just as late.
    /// </summary>
    private static readonly Dictionary<string, Func<RecipeValues, Action<ThingBrush>>> Kinds = new()
    {
        ["box"] = line =>
        {
            var (at, size, color, radius) = (Place(line), Vector(line, "size"), ThingColor.Read(line, ColorKey), line.Number("round", .4f));
            // Without "top" the null is passed on, so the solid's own method decides about the
            // upper face.
            var top = line.Has("top") ? ThingColor.Read(line, "top") : null;
            return brush => brush.Solids.Box(at, size, color.For(brush.Owner), radius, top is null ? null : top.For(brush.Owner));
        },
        ["cylinder"] = line =>
        {
            var (at, color, radius, height) = (Place(line), ThingColor.Read(line, ColorKey), line.Number("radius", 1), line.Number("height", 1));
            // Falls back to the radius read just before: "radius=2" alone passes 2 for both, and
            // "upper" is needed only where they differ.
            var upper = line.Number("upper", radius);
            var top = line.Has("top") ? ThingColor.Read(line, "top") : null;
            return brush => brush.Solids.Cylinder(at, radius, height, color.For(brush.Owner), upper, top is null ? null : top.For(brush.Owner));
        },
        ["cone"] = line =>
        {
            var (at, color, radius, height) = (Place(line), ThingColor.Read(line, ColorKey), line.Number("radius", 1), line.Number("height", 1));
            return brush => brush.Solids.Cone(at, radius, height, color.For(brush.Owner));
        },
        ["ball"] = line =>
        {
            var (at, color, radius, half) = (Place(line), ThingColor.Read(line, ColorKey), line.Number("radius", 1), line.Flag("half"));
            return brush => brush.Solids.Ball(at, radius, color.For(brush.Owner), half);
        },
        ["gable"] = line =>
        {
            var (at, size, color, wall, alongX) = (Place(line), Vector(line, "size"), ThingColor.Read(line, ColorKey),
                ThingColor.Read(line, "wall"), line.Flag("alongX"));
            return brush => brush.Solids.Gable(at, size, color.For(brush.Owner), wall.For(brush.Owner), alongX);
        },
        ["flag"] = line =>
        {
            var (at, color, height, size) = (Place(line), ThingColor.Read(line, ColorKey), line.Number("height", 3), line.Number("size", 2.5f));
            return brush => brush.Solids.Flag(at, height, color.For(brush.Owner), size);
        },
        ["panel"] = line =>
        {
            var (at, color, path) = (Place(line), ThingColor.Read(line, ColorKey), Path(line));
            return brush => brush.Solids.Panel(at, path, color.For(brush.Owner));
        },
        ["paint"] = line =>
        {
            var (at, color, path, width) = (Place(line), ThingColor.Read(line, ColorKey), Path(line), line.Number("width", 0));
            return brush => brush.Solids.Paint(at, path, color.For(brush.Owner), width);
        },
        ["outline"] = line =>
        {
            // Reads neither place nor colour, since it finishes what the brush holds and adds no
            // shape of its own.
            var width = line.Number("width", ThingBrush.UsualOutline);
            return brush => brush.Finish(width);
        },
        ["frame"] = line =>
        {
            var (at, color, size, radius, width) = (Place(line), ThingColor.Read(line, ColorKey),
                line.Number("size", 8), line.Number("round", 1.3f), line.Number("width", .9f));
            return brush =>
            {
                // Stays in force until the action ends, so the square below is drawn around (0, 0)
                // and not around the place a second time.
                using var ground = brush.Canvas.OnGround(at);
                using var paint = Paints.Line(color.For(brush.Owner), width);
                brush.Canvas.Round(Rects.Around(0, 0, size), radius, paint);
            };
        },
        ["ground"] = line =>
        {
            var (at, color, path) = (Place(line), ThingColor.Read(line, ColorKey), Path(line));
            return brush =>
            {
                using var ground = brush.Canvas.OnGround(at);
                brush.Canvas.FillPath(path, color.For(brush.Owner));
            };
        },
        ["icon"] = line =>
        {
            var (at, icon, size, turn, mirrored) = (Place(line), line.Icon("icon"), line.Number("size", 4), line.Number("turn", 0), line.Flag("mirrored"));
            // DrawToy works in canvas units, so the place goes through BoardSpace.At and the size
            // is multiplied by UnitLength.
            return brush =>
                brush.Canvas.DrawToy(icon, BoardSpace.At(at).X, BoardSpace.At(at).Y, size * BoardSpace.UnitLength, degrees: turn, mirrored: mirrored);
        },
        ["sign"] = line =>
        {
            var (at, icon, size) = (Place(line), line.Icon("icon"), line.Number("size", 5));
            return brush =>
            {
                using var flat = brush.Canvas.FlatAt(at);
                icon.Draw(brush.Canvas, 0, 0, size);
            };
        },
        ["glow"] = line =>
        {
            var (at, color, radius, opacity) = (Place(line), ThingColor.Read(line, ColorKey), line.Number("radius", 3), line.Number("opacity", .5f));
            return brush => brush.Canvas.Glow(BoardSpace.At(at).X, BoardSpace.At(at).Y, radius * BoardSpace.UnitLength, color.For(brush.Owner), opacity);
        },
        ["shadow"] = line =>
        {
            var (at, radius, opacity) = (Place(line), line.Number("radius", 2), line.Number("opacity", .3f));
            return brush => brush.Canvas.DrawShadow(at, radius, opacity);
        },
        ["stars"] = line =>
        {
            var at = Place(line);
            // The number of stars is the level of the drawing, not a value of the line.
            return brush => DrawStars(brush.Canvas, BoardSpace.At(at), brush.Owner, brush.Level);
        },
        ["thing"] = line =>
        {
            // Named gives a function that is called on each drawing, so the step does not hold the
            // other thing itself. Owner and level are handed on to it.
            var (at, thing, size) = (Place(line), BoardThings.Named(line.Text("name")), line.Number("size", 1));
            return brush => thing().Draw(brush.Canvas, at, size, brush.Owner, brush.Level);
        },
    };

    /// <summary>Reads "box at=0,1,0 size=7,4,7 color=stone level=2-3".</summary>
    public static ThingStep Read(ReadOnlySpan<string> words)
    {
        // There must be at least one word, as the first is read unchecked. Kinds are matched
        // exactly, including case, and the error lists the known ones.
        if (!Kinds.TryGetValue(words[0], out var read)) throw new FormatException($"there is no \"{words[0]}\", but {string.Join(", ", Kinds.Keys)}");
        RecipeValues line = new(RecipeValues.Parse(words[1..]));
        // "2-3" splits into 2 and 3. "2" gives a single part that is both first and last, so the
        // step covers level 2 alone. Without the key it covers 1 to 99. An open end such as "2-"
        // leaves an empty part, which Whole refuses.
        var levels = line.Text("level", "1-99").Split('-');
        ThingStep step = new(read(line), Whole(levels[0]), Whole(levels[^1]));
        // Must come after the kind's reader and the level, because it deals with what they have
        // left unread.
        line.RefuseRest();
        return step;
    }

    /// <summary>
    /// A missing place means the origin (0, 0, 0), but a place that is given must have all three
    /// numbers.
    /// </summary>
    private static Vector3 Place(RecipeValues line) => line.Has(PlaceKey) ? Vector(line, PlaceKey) : default;

    /// <summary>
    /// The comma parts the numbers, so decimals need a point: "0,1.5,0" is three numbers, "0,1,5,0"
    /// is four and is refused.
    /// </summary>
    private static Vector3 Vector(RecipeValues line, string key)
    {
        var numbers = line.Text(key).Split(',');
        return numbers.Length == 3
            ? new(Number(numbers[0]), Number(numbers[1]), Number(numbers[2]))
            : throw new FormatException($"\"{key}\" wants three numbers");
    }

    /// <summary>
    /// The step keeps this path and draws it again each time, so the drawing actions must not
    /// dispose it.
    /// </summary>
    private static SKPath Path(RecipeValues line) => SvgPaths.Get(line.Text("path"));

    /// <summary>
    /// The invariant culture makes "0.5" read the same whatever the language of the machine.
    /// </summary>
    private static float Number(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : throw new FormatException($"\"{text}\" is no number");

    private static int Whole(string text) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : throw new FormatException($"\"{text}\" is no level");

    /// <summary>
    /// Centres a plate with a row of stars on the point. For 3 stars the plate is 3 * 17 + 16 = 67
    /// wide and the stars stand at -17, 0 and 17 from the middle.
    /// </summary>
    private static void DrawStars(SKCanvas canvas, SKPoint at, SKColor owner, int count)
    {
        const float Distance = 17;
        var plate = Rects.At(at.X - (count * Distance + 16) / 2, at.Y - 13, count * Distance + 16, 22);
        canvas.FillRound(plate.Grow(2.5f), 13, Palette.Ink);
        using (var fill = Paints.Vertical(plate, owner.Lighter(.1f), owner.Darker(.2f))) canvas.Round(plate, 11, fill);
        // The float division keeps even counts centred: 2 stars stand at -8.5 and 8.5.
        // Whole-number division would shift them by half a step.
        for (var i = 0; i < count; i++) canvas.Star(at.X + (i - (count - 1) / 2f) * Distance, at.Y - 1.5f, 5.6f, new(0xFFFFE873));
    }
}

/// <summary>A colour of a thing's data: the owner's or a fixed one, then lighter or darker by some percent: "owner+20".</summary>
internal sealed record ThingColor(SKColor? Fixed, float Change)
{
    private const string OwnerWord = "owner";

    public static ThingColor Read(RecipeValues line, string key)
    {
        var word = line.Text(key);
        // Finds where the name ends. In "owner+20" the mark is at 5, and the sign stays with the
        // number, so "+20" becomes .2 and "-20" becomes -.2. A sign at the very start does not
        // count as a mark, and the whole word is then taken as a colour name.
        var mark = word.IndexOfAny(['+', '-']);
        var change = 0f;
        if (mark > 0 && !float.TryParse(word.AsSpan(mark), CultureInfo.InvariantCulture, out change)) throw new FormatException($"\"{word}\" is no colour");
        var name = mark > 0 ? word[..mark] : word;
        // Null stands for the owner's colour, which is not known until drawing.
        return new(name == OwnerWord ? null : Palette.Parse(name), change / 100);
    }

    public SKColor For(SKColor owner)
    {
        var color = Fixed ?? owner;
        // Darker is given a positive share, hence the turned sign: a change of -.2 calls
        // Darker(.2).
        return Change < 0 ? color.Darker(-Change) : color.Lighter(Change);
    }
}

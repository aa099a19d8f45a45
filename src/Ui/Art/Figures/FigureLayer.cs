using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>What a line of art data puts onto a figure.</summary>
internal enum FigureLayerKind
{
    /// <summary>A solid thing with outline, light and shade.</summary>
    Shape,

    /// <summary>Paint on the shape before it, cut off at that shape's edge.</summary>
    Fill,
    Line,
    Text,
}

/// <summary>One drawing step of a part, as its line describes it. Colours are names until a hero wears the part.</summary>
/// <param name="Slots">It is drawn on each of these slots.</param>
/// <param name="View">The side on which it is visible; <c>null</c> for both.</param>
/// <param name="Shape">Relative to the slot's origin.</param>
/// <param name="Width">The width of the line, or of the thin line around a shape.</param>
/// <param name="Depth">Shapes with a lower depth lie behind the slot's earlier shapes.</param>
internal sealed record FigureLayer(string[] Slots, FigureLayerKind Kind, FigureView? View, string Color, SKPath Shape, float Width, int Depth, string Word)
{
    private const float ShapeLine = 2.6f;

    /// <summary>Reads "head fill color=main view=front path=M0,0...".</summary>
    public static FigureLayer Parse(string[] words)
    {
        if (words.Length < 2 || !Enum.TryParse<FigureLayerKind>(words[1], ignoreCase: true, out var kind))
        {
            throw new FormatException("a layer begins with its slot and \"shape\", \"fill\", \"line\" or \"text\"");
        }
        var slots = words[0].Split(',');
        foreach (var slot in slots) FigureSlot.Find(slot);
        RecipeValues values = new(RecipeValues.Parse(words.AsSpan(2)));
        var layer = new FigureLayer(
            slots, kind,
            values.Has("view") ? values.Member<FigureView>("view") : null,
            values.Text("color", "main"),
            ShapeOf(values),
            kind switch
            {
                FigureLayerKind.Shape => values.Number("line", ShapeLine),
                FigureLayerKind.Line => values.Number("width", ShapeLine),
                FigureLayerKind.Text => values.Number("size", 40),
                _ => 0,
            },
            (int)values.Number("z", 0),
            kind == FigureLayerKind.Text ? values.Text("word") : "");
        values.RefuseRest();
        return layer;
    }

    private static SKPath ShapeOf(RecipeValues values)
    {
        using var edge = new SKPathBuilder();
        if (values.Has("path")) edge.AddPath(SvgPaths.Get(values.Text("path")));
        else if (values.Has("oval"))
        {
            var oval = Numbers(values, "oval", 3, 4);
            edge.AddOval(Rects.Around(oval[0], oval[1], 2 * oval[2], 2 * oval[^1]));
        }
        else if (values.Has("rect"))
        {
            var rect = Numbers(values, "rect", 4, 5);
            var radius = rect.Length > 4 ? rect[4] : 0;
            edge.AddRoundRect(new SKRoundRect(Rects.At(rect[0], rect[1], rect[2], rect[3]), radius));
        }
        else if (values.Has("star"))
        {
            var star = Numbers(values, "star", 3, 3);
            using var points = CanvasShapes.StarShape(star[0], star[1], star[2]);
            edge.AddPath(points);
        }
        else if (values.Has("at"))
        {
            var middle = Numbers(values, "at", 2, 2);
            edge.AddRect(Rects.Around(middle[0], middle[1], 40));
        }
        else throw new FormatException("a layer needs path, oval, rect, star or at");

        using var drawn = edge.Detach();
        var whole = values.Has("join") ? drawn.Op(SvgPaths.Get(values.Text("join")), SKPathOp.Union) : new SKPath(drawn);
        return values.Flag("mirrored") ? WithMirrored(whole) : whole;
    }

    private static SKPath WithMirrored(SKPath shape)
    {
        using var twin = new SKPath(shape);
        twin.Transform(SKMatrix.CreateScale(-1, 1));
        return shape.Op(twin, SKPathOp.Union);
    }

    private static float[] Numbers(RecipeValues values, string key, int least, int most)
    {
        var text = values.Text(key);
        var numbers = text.Split(',');
        if (numbers.Length < least || numbers.Length > most) throw new FormatException($"\"{key}={text}\" has {numbers.Length} numbers");
        return [.. numbers.Select(number => float.TryParse(number, System.Globalization.CultureInfo.InvariantCulture, out var value)
            ? value
            : throw new FormatException($"\"{number}\" is no number"))];
    }
}

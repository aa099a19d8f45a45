/*
 * Finds icons in a large JSON file and turns them into pictures that can be drawn at any size. The
 * first question scans the file once and keeps only the byte range of each icon and alias. Draw
 * then asks Picture, which on first use reads that one range again, wraps the body into an SVG
 * document and keeps the parsed picture. The ranges do not change after the scan, so Has needs no
 * lock, while the pictures are guarded by one.
 */
using System.Text.Json;
using SkiaSharp;
using Svg.Skia;

namespace ZarnGame.Ui;

/// <summary>One installed icon set: a file of SVG bodies by name, with aliases. Any thread may draw.</summary>
internal sealed class IconPackage(string set)
{
    // The file is large and few of its icons are needed, so its text is not kept in memory.
    private readonly Lazy<Places> places = new(() => FindPlaces(FileOf(set)));
    /// <summary>
    /// Filled on demand and touched only under its own lock.
    /// </summary>
    private readonly Dictionary<string, SKPicture> pictures = [];

    public bool Has(string name) => places.Value.Icons.ContainsKey(name) || places.Value.Aliases.ContainsKey(name);

    /// <summary>Draws the icon into a square around the centre.</summary>
    public void Draw(SKCanvas canvas, string name, float x, float y, float size, SKPaint? paint)
    {
        var picture = Picture(name);
        var box = picture.CullRect;
        // The longer side gets the full size: a box of 24 x 12 at size 48 is scaled by 2 and
        // covers 48 x 24, centred on the point.
        using (canvas.Placed(x, y, size / Math.Max(box.Width, box.Height)))
        {
            canvas.Translate(-box.MidX, -box.MidY);
            canvas.DrawPicture(picture, paint);
        }
    }

    private SKPicture Picture(string name)
    {
        // Held while parsing too, so two threads that want the same new icon don't both build it;
        // the others wait.
        lock (pictures)
        {
            if (pictures.TryGetValue(name, out var known)) return known;
            var svg = Find(name) ?? throw new ArgumentException($"No icon \"{name}\" in the set {set}.");
            using var document = new SKSvg();
            var picture = document.FromSvg(svg) ?? throw new InvalidDataException($"The icon \"{name}\" of {set} cannot be drawn.");
            return pictures[name] = Copy(picture);
        }
    }

    /// <summary>A parsed document disposes its picture, and is many times as large.</summary>
    private static SKPicture Copy(SKPicture picture)
    {
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(picture.CullRect).DrawPicture(picture);
        return recorder.EndRecording();
    }

    private string? Find(string name)
    {
        var (icons, aliases, side) = places.Value;
        if (icons.TryGetValue(name, out var place)) return Svg(Read(place), side, mirrored: false);
        if (!aliases.TryGetValue(name, out var aliasPlace)) return null;
        var alias = Read(aliasPlace);
        // An alias has no body, only the name of its parent and perhaps a flip. The parent must be
        // among the icons themselves; otherwise the result is null and Picture throws.
        return icons.TryGetValue(alias.GetProperty("parent").GetString()!, out place)
            ? Svg(Read(place), side, mirrored: alias.TryGetProperty("hFlip", out var flip) && flip.GetBoolean())
            : null;
    }

    private static string Svg(JsonElement icon, SKSizeI usual, bool mirrored)
    {
        var width = icon.TryGetProperty("width", out var own) ? own.GetInt32() : usual.Width;
        var height = icon.TryGetProperty("height", out own) ? own.GetInt32() : usual.Height;
        // White stands in for the colour to be chosen later: a silhouette paint replaces it and
        // keeps only the shape's opacity.
        var body = icon.GetProperty("body").GetString()!.Replace("currentColor", "#fff");
        // Scaling by -1 throws the icon to the left of zero, and moving it by its width brings it
        // back: at width 32, x = 5 becomes 27.
        if (mirrored) body = $"<g transform='translate({width} 0) scale(-1 1)'>{body}</g>";
        return "<svg xmlns='http://www.w3.org/2000/svg' xmlns:xlink='http://www.w3.org/1999/xlink' " +
            $"viewBox='0 0 {width} {height}' width='{width}' height='{height}'>{body}</svg>";
    }

    private JsonElement Read(Range place)
    {
        using var content = SKData.Create(FileOf(set));
        var reader = new Utf8JsonReader(content.AsSpan()[place]);
        // The element has its own copy of the bytes, so it outlives the file's data, which is
        // released here.
        return JsonElement.ParseValue(ref reader);
    }

    private static string FileOf(string set) => ArtFiles.PackageFile("@iconify-json", set, "icons.json");

    private static Places FindPlaces(string file)
    {
        // Lazy keeps an exception as well, so after a missing file every later use of this package
        // fails in the same way.
        using var content = SKData.Create(file) ?? throw new FileNotFoundException($"The icons {file} are missing");
        var reader = new Utf8JsonReader(content.AsSpan());
        Dictionary<string, Range> icons = [], aliases = [];
        SKSizeI size = default;
        reader.Read();
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var property = reader.GetString();
            reader.Read();
            // Each branch must leave the reader on the last token of the value, because the loop
            // expects the next property name or the closing brace.
            if (property == "icons") FindMembers(ref reader, icons);
            else if (property == "aliases") FindMembers(ref reader, aliases);
            else if (property == "width") size.Width = reader.GetInt32();
            else if (property == "height") size.Height = reader.GetInt32();
            else reader.Skip();
        }
        return new(icons, aliases, size);
    }

    /// <summary>
    /// The reader is a struct and goes by reference, so that the caller continues behind the
    /// members.
    /// </summary>
    private static void FindMembers(ref Utf8JsonReader reader, Dictionary<string, Range> places)
    {
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var name = reader.GetString()!;
            reader.Read();
            // The start has to be taken before Skip moves on to the value's end. In {"a":{"b":1}}
            // the range of a is 5..12, both braces included.
            var start = (int)reader.TokenStartIndex;
            reader.Skip();
            places[name] = start..(int)reader.BytesConsumed;
        }
    }

    /// <summary>Where in the file each icon is described.</summary>
    /// <param name="Size">Of the icons that name none.</param>
    private sealed record Places(Dictionary<string, Range> Icons, Dictionary<string, Range> Aliases, SKSizeI Size);
}

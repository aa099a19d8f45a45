/*
 * Turns icons from an installed JSON set into pictures and draws them. Draw asks for a picture by
 * name; the first request finds the body, directly or through an alias, wraps it into a whole SVG
 * document and parses it, and later ones take the kept picture.
 */
using System.Text.Json;
using SkiaSharp;
using Svg.Skia;

namespace ZarnGame;

/// <summary>One installed icon set: a file of SVG bodies by name, with aliases. Any thread may draw.</summary>
internal sealed class IconPackage(string set)
{
    /// <summary>
    /// Read at first use, once, even if several threads ask together.
    /// </summary>
    private readonly Lazy<JsonElement> root = new(() => Read(set));
    /// <summary>
    /// Also serves as the lock for itself and for the documents.
    /// </summary>
    private readonly Dictionary<string, SKPicture> pictures = [];
    // A parsed document owns its picture, so both live as long as the game.
    private readonly List<SKSvg> documents = [];

    public bool Has(string name) => Find(name) != null;

    /// <summary>Draws the icon into a square around the centre.</summary>
    public void Draw(SKCanvas canvas, string name, float x, float y, float size, SKPaint? paint)
    {
        var picture = Picture(name);
        var box = picture.CullRect;
        // The longer side fills the square: an icon of 24 by 16 drawn at size 48 becomes 48 by 32.
        using (canvas.Placed(x, y, size / Math.Max(box.Width, box.Height)))
        {
            canvas.Translate(-box.MidX, -box.MidY);
            canvas.DrawPicture(picture, paint);
        }
    }

    private SKPicture Picture(string name)
    {
        // Parsing happens inside the lock too, so no icon is parsed twice at the same time.
        lock (pictures)
        {
            if (pictures.TryGetValue(name, out var known)) return known;
            var svg = Find(name) ?? throw new ArgumentException($"No icon \"{name}\" in the set {set}.");
            var document = new SKSvg();
            var picture = document.FromSvg(svg) ?? throw new InvalidDataException($"The icon \"{name}\" of {set} cannot be drawn.");
            documents.Add(document);
            return pictures[name] = picture;
        }
    }

    private string? Find(string name)
    {
        var icons = root.Value.GetProperty("icons");
        if (icons.TryGetProperty(name, out var icon)) return Svg(icon, mirrored: false);
        // An alias is followed one step: its parent must be an icon itself, otherwise the name
        // counts as missing.
        if (!root.Value.TryGetProperty("aliases", out var aliases) || !aliases.TryGetProperty(name, out var alias)) return null;
        return icons.TryGetProperty(alias.GetProperty("parent").GetString()!, out icon)
            ? Svg(icon, mirrored: alias.TryGetProperty("hFlip", out var flip) && flip.GetBoolean())
            : null;
    }

    private string Svg(JsonElement icon, bool mirrored)
    {
        var (width, height) = (Side(icon, "width"), Side(icon, "height"));
        // Parts that take the surrounding text colour become white; fixed colours stay.
        var body = icon.GetProperty("body").GetString()!.Replace("currentColor", "#fff");
        // Mirroring sends x to -x, and the shift brings it back into the box: at width 24, x 5
        // lands at 19.
        if (mirrored) body = $"<g transform='translate({width} 0) scale(-1 1)'>{body}</g>";
        return "<svg xmlns='http://www.w3.org/2000/svg' xmlns:xlink='http://www.w3.org/1999/xlink' " +
            $"viewBox='0 0 {width} {height}' width='{width}' height='{height}'>{body}</svg>";
    }

    /// <summary>
    /// The icon's own side wins over the set's default; one of the two must exist.
    /// </summary>
    private int Side(JsonElement icon, string property) =>
        (icon.TryGetProperty(property, out var own) ? own : root.Value.GetProperty(property)).GetInt32();

    private static JsonElement Read(string set)
    {
        using var file = File.OpenRead(ArtFiles.PackageFile("@iconify-json", set, "icons.json"));
        // The element reads from its document, so the document must not be disposed. Parse has
        // read the stream to its end, so the file can close.
        return JsonDocument.Parse(file).RootElement;
    }
}

using System.Globalization;
using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>
/// How to draw one sprite, as a line of a recipe file says it. The plate asks for the values it needs;
/// what nobody asked for is a mistake in the file.
/// </summary>
/// <param name="shared">What all sprites of the family start with; a plate need not use all of it.</param>
/// <param name="own">What the sprite's line says.</param>
public sealed class SpriteRecipe(
    string name, string file, int line, IReadOnlyDictionary<string, string> shared, IReadOnlyDictionary<string, string> own)
{
    private readonly HashSet<string> _asked = [];

    /// <summary>The sprite's folder and name: "Sprite/CardIcon/Nuke".</summary>
    public string Name => name;

    /// <summary>All that the picture depends on, in one text.</summary>
    public string Content { get; } = string.Join(' ', shared.Keys.Union(own.Keys).Order(StringComparer.Ordinal).Select(key => $"{key}={own.GetValueOrDefault(key) ?? shared[key]}"));

    public TemplateFault Fault(string text) => new(file, line, text);

    /// <summary>Makes the drawing, or tells what is wrong.</summary>
    public KitPiece? TryBuild(out TemplateFault? fault)
    {
        fault = null;
        lock (_asked)
        {
            _asked.Clear();
            try
            {
                var piece = SpritePlates.Build(Text("plate", "icon"), this);
                if (own.Keys.FirstOrDefault(key => !_asked.Contains(key)) is not { } unknown) return piece;
                fault = Fault($"\"{unknown}\" means nothing here");
            }
            catch (FormatException wrong)
            {
                fault = Fault(wrong.Message);
            }
            return null;
        }
    }

    public bool Has(string key) => own.ContainsKey(key) || shared.ContainsKey(key);

    public string Text(string key) => Ask(key) ?? throw new FormatException($"\"{key}\" is missing");

    public string Text(string key, string otherwise) => Ask(key) ?? otherwise;

    public float Number(string key, float otherwise) => Ask(key) is not { } text
        ? otherwise
        : float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : throw new FormatException($"\"{text}\" is no number");

    public bool Flag(string key) => Ask(key) switch
    {
        null or "no" => false,
        "yes" => true,
        var other => throw new FormatException($"\"{other}\" is neither yes nor no"),
    };

    public SKColor Color(string key) => ParseColor(Text(key));

    public SKColor Color(string key, SKColor otherwise) => Ask(key) is { } text ? ParseColor(text) : otherwise;

    public ArtIcon Icon(string key)
    {
        var icon = ArtIcon.Parse(Text(key));
        return icon.Exists ? icon : throw new FormatException($"there is no icon \"{icon}\"");
    }

    public ArtIcon? OptionalIcon(string key) => Has(key) ? Icon(key) : default(ArtIcon?);

    /// <summary>"104" is a square, "208x206" is not.</summary>
    public SKSize Size(float otherwise)
    {
        var sides = Text("size", otherwise.ToString(CultureInfo.InvariantCulture)).Split('x');
        if (sides.Length > 2 || !Side(sides[0], out var width) || !Side(sides[^1], out var height))
        {
            throw new FormatException($"\"{Text("size")}\" is no size");
        }
        return new(width, height);

        static bool Side(string text, out float side) => float.TryParse(text, CultureInfo.InvariantCulture, out side) && side is > 0 and <= 2048;
    }

    private static SKColor ParseColor(string text) =>
        TextColor.TryParse(text, out var color) ? color : throw new FormatException($"\"{text}\" is no colour");

    private string? Ask(string key)
    {
        _asked.Add(key);
        return own.GetValueOrDefault(key) ?? shared.GetValueOrDefault(key);
    }
}

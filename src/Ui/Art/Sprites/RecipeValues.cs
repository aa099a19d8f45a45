using System.Globalization;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The key=value pairs of a recipe. The drawing code reads the keys it needs; a key left unread is a mistake in the recipe.</summary>
/// <param name="shared">The defaults of the recipe's family; they needn't all be used.</param>
/// <param name="own">The recipe's own values.</param>
public sealed class RecipeValues(IReadOnlyDictionary<string, string> shared, IReadOnlyDictionary<string, string> own)
{
    private static readonly Dictionary<string, string> Nothing = [];

    private readonly HashSet<string> asked = [];

    public RecipeValues(IReadOnlyDictionary<string, string> own) : this(Nothing, own) { }

    /// <summary>Reads words of the form key=value.</summary>
    public static Dictionary<string, string> Parse(ReadOnlySpan<string> words)
    {
        Dictionary<string, string> values = [];
        foreach (var word in words)
        {
            var mark = word.IndexOf('=');
            if (mark <= 0) throw new FormatException($"\"{word}\" is not of the form key=value");
            values[word[..mark]] = word[(mark + 1)..];
        }
        return values;
    }

    /// <summary>Throws if the recipe has a key that was never read.</summary>
    public void RefuseRest()
    {
        if (own.Keys.FirstOrDefault(key => !asked.Contains(key)) is { } unknown) throw new FormatException($"\"{unknown}\" means nothing here");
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

    public SKColor Color(string key) => Palette.Parse(Text(key));

    public SKColor Color(string key, SKColor otherwise) => Ask(key) is { } text ? Palette.Parse(text) : otherwise;

    /// <summary>Colours in a row, separated by commas.</summary>
    public IEnumerable<SKColor> Colors(string key, int count)
    {
        var colors = Text(key).Split(',');
        return colors.Length == count ? colors.Select(Palette.Parse) : throw new FormatException($"\"{key}\" has {colors.Length} colours instead of {count}");
    }

    public ArtIcon Icon(string key)
    {
        var icon = ArtIcon.Parse(Text(key));
        return icon.Exists ? icon : throw new FormatException($"there is no icon \"{icon}\"");
    }

    public ArtIcon? OptionalIcon(string key) => Has(key) ? Icon(key) : default(ArtIcon?);

    /// <summary>One of the things that are found by name.</summary>
    public T Named<T>(string key, Func<string, T> find)
    {
        try
        {
            return find(Text(key));
        }
        catch (ArgumentException fault)
        {
            throw new FormatException(fault.Message);
        }
    }

    public T Member<T>(string key) where T : struct, Enum =>
        Enum.TryParse<T>(Text(key), ignoreCase: true, out var value) ? value : throw new FormatException($"there is no {typeof(T).Name} \"{Text(key)}\"");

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

    private string? Ask(string key)
    {
        asked.Add(key);
        return own.GetValueOrDefault(key) ?? shared.GetValueOrDefault(key);
    }
}

using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A hero's looks as art data says them: which parts, in which colours, and what is in the hand.</summary>
public sealed class HeroLook
{
    /// <summary>Parts in the order in which they are put on; the last one of a slot lies on top.</summary>
    internal static readonly string[] Kinds =
    [
        "cape", "back", "skin", "legs", "shoes", "hands", "sleeves", "body", "top", "ears", "head", "eyes", "mouth",
        "happy", "hurt", "asleep", "faint", "beard", "hair", "brows", "hat", "wears",
    ];

    private const string HeightKey = "height";
    private const string PropKey = "holds";
    private const string FamilyKey = "family";

    private readonly FigureArt art;
    private readonly Dictionary<string, string> values;

    internal HeroLook(FigureArt art, string name, IReadOnlyDictionary<string, string> like)
    {
        this.art = art;
        Name = name;
        values = new(like);
    }

    public string Name { get; }

    /// <summary>1 for most; children and imps are smaller.</summary>
    public float Height { get; private set; } = 1;

    /// <summary>The colours behind the hero on a card.</summary>
    public CardFamily Family { get; private set; } = CardFamily.All[0];

    internal HeroProp? Prop { get; private set; }

    internal IReadOnlyDictionary<string, string> Values => values;

    /// <summary>All that this hero wears, in order.</summary>
    internal IEnumerable<WornPart> Worn => Kinds.SelectMany(WornOf);

    internal void Say(IReadOnlyDictionary<string, string> words)
    {
        foreach (var (key, text) in words)
        {
            if (!Kinds.Contains(key) && key is not (HeightKey or PropKey or FamilyKey)) throw new FormatException($"heroes have no \"{key}\"");
            values[key] = text;
        }
    }

    /// <summary>Call after all values are set. Throws if a part or a colour doesn't exist.</summary>
    internal void Finish()
    {
        var numbers = new RecipeValues(values);
        Height = numbers.Number(HeightKey, 1);
        if (numbers.Has(FamilyKey)) Family = numbers.Named(FamilyKey, CardFamily.Find);
        Prop = values.TryGetValue(PropKey, out var prop) && prop != "none" ? HeroProp.Parse(prop) : null;
        foreach (var part in Worn)
        {
            foreach (var layer in part.Part.Layers) ColorOf(layer.Color, part);
        }
    }

    /// <summary>
    /// A colour word: "main" and "second" are the part's own, "hair" or "top2" the first or second of another
    /// part. "-20" and "+20" behind it make it darker or lighter, "^20" brighter, "@50" clearer, all in percent.
    /// </summary>
    internal SKColor ColorOf(string word, WornPart on)
    {
        var (text, opacity) = Cut(word, '@');
        var (colorful, brighter) = Cut(text, '^');
        var (deep, darker) = Cut(colorful, '-');
        var (name, lighter) = Cut(deep, '+');
        var color = name[0] == '#' ? Palette.Parse(name) : name switch
        {
            "main" => ColorOf(on, 0),
            "second" => ColorOf(on, 1),
            _ => char.IsAsciiDigit(name[^1]) ? ColorOf(First(name[..^1]), name[^1] - '1') : ColorOf(First(name), 0),
        };
        if (darker is { } dark) color = color.Darker(dark);
        if (lighter is { } light) color = color.Lighter(light);
        if (brighter is { } bright) color = color.Brighter(bright);
        return opacity is { } clear ? color.Opacity(clear) : color;
    }

    private SKColor ColorOf(WornPart part, int which)
    {
        if (which < part.Colors.Length && part.Colors[which] != "") return Palette.Parse("#" + part.Colors[which]);
        return which < part.Part.Colors.Length && part.Part.Colors[which] is { } word
            ? ColorOf(word, part)
            : throw new FormatException($"{part.Part.Kind}={part.Part.Name} has no colour {which + 1}");
    }

    private WornPart First(string kind) => WornOf(kind).FirstOrDefault() ?? throw new FormatException($"{Name} has no {kind} to take a colour from");

    /// <summary>Reads "tophat#4B2F8F#FFC53D"; without a name it is a colour for others.</summary>
    private IEnumerable<WornPart> WornOf(string kind)
    {
        if (!values.TryGetValue(kind, out var text) || text == "none") yield break;
        foreach (var entry in text.Split(','))
        {
            var words = entry.Split('#');
            yield return new(art.FindPart(kind, words[0]), words[1..]);
        }
    }

    private static (string Word, float? Share) Cut(string text, char mark)
    {
        var at = text.IndexOf(mark);
        if (at < 0) return (text, null);
        return float.TryParse(text.AsSpan(at + 1), System.Globalization.CultureInfo.InvariantCulture, out var percent)
            ? (text[..at], percent / 100)
            : throw new FormatException($"\"{text}\" is no colour");
    }
}

/// <summary>A part with the colours that a hero wears it in.</summary>
internal sealed record WornPart(FigurePart Part, string[] Colors);

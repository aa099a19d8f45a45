namespace Engine;

/// <summary>
/// The fonts that texts can name. A character that a text's own family lacks is looked for in the fallbacks, in
/// their order, and then in the device's fonts; a font file is opened only when some text needs it.
/// </summary>
public sealed class FontLibrary
{
    /// <summary>The device's letters are mostly larger than the game's.</summary>
    private const float DeviceFontScale = 0.92f;

    [ThreadStatic] private static FontLibrary? current;

    private readonly Dictionary<string, List<FontFace>> families = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<Fallback> fallbacks = [];
    private readonly Dictionary<(string Family, int Weight, int CodePoint), FontChoice> choices = [];
    private string firstFamily = "";

    /// <summary>The last resort for what people type. <c>null</c> where every device shall draw the same, as in pictures and checks.</summary>
    public DeviceFonts? DeviceFonts { get; set; }

    /// <summary>Where lines may end. Set it before the first layout.</summary>
    public LineBreaks LineBreaks { get; set; } = new();

    internal TextCache Cache { get; } = new();

    internal TextShaper Shaper { get; } = new();

    /// <summary>The library that texts of this thread use.</summary>
    public static FontLibrary Current
    {
        get => current ??= new FontLibrary();
        set => current = value;
    }

    /// <summary>Adds a font file. The first family added serves texts that name none.</summary>
    /// <param name="ranges">The characters the file is meant for, like "U+0000-00FF,U+0131"; <c>null</c> means all.</param>
    public FontLibrary AddFont(string family, int weight, string file, string? ranges = null)
    {
        if (firstFamily.Length == 0) firstFamily = family;
        if (!families.TryGetValue(family, out var faces)) families[family] = faces = [];
        faces.Add(new FontFace(family, weight, file, ranges is null ? null : new CharacterRanges(ranges)));
        Forget();
        return this;
    }

    /// <summary>Lets a family serve characters that others lack.</summary>
    /// <param name="scale">Its size beside the text's own, for scripts whose letters fill more of the line.</param>
    /// <param name="heavier">Added to the weight asked for, for scripts that look thinner.</param>
    public FontLibrary AddFallback(string family, float scale = 1, int heavier = 0)
    {
        fallbacks.Add(new Fallback(family, scale, heavier));
        Forget();
        return this;
    }

    /// <summary>All font files, in the order in which they were added.</summary>
    public IEnumerable<string> Files => families.Values.SelectMany(faces => faces).Select(face => face.File);

    public bool HasFamily(string family) => families.ContainsKey(family);

    /// <summary>Whether any file of the family has been opened so far.</summary>
    public bool IsOpen(string family) => families.TryGetValue(family, out var faces) && faces.Any(face => face.IsOpen);

    /// <summary>Opens every file, so that the log names those that are broken.</summary>
    public void OpenAll()
    {
        foreach (var face in families.Values.SelectMany(faces => faces)) face.Open();
    }

    /// <summary>Drops all cached layouts. They are made again when texts need them.</summary>
    public void Forget()
    {
        choices.Clear();
        Cache.Clear();
    }

    /// <summary>The face that gives a text its line height, whatever scripts it mixes; <c>null</c> if no font is loaded.</summary>
    internal FontFace? MainFace(string family, int weight) => Find(family, weight, 'x').Face ?? Find(family, weight, 0).Face;

    internal FontChoice Find(string family, int weight, int codePoint)
    {
        if (!families.ContainsKey(family)) family = firstFamily;
        var key = (family, weight, codePoint);
        if (!choices.TryGetValue(key, out var choice)) choices[key] = choice = Search(family, weight, codePoint);
        return choice;
    }

    private FontChoice Search(string family, int weight, int codePoint)
    {
        if (FaceWith(family, weight, codePoint) is { } own) return new FontChoice(own, 1);
        foreach (var (name, scale, heavier) in fallbacks)
        {
            if (FaceWith(name, weight + heavier, codePoint) is { } other) return Replacing(new FontChoice(other, scale));
        }
        if (DeviceFonts?.FaceWith(weight, codePoint) is { } foreign) return Replacing(new FontChoice(foreign, DeviceFontScale));
        // No font has the character: use the family's missing-character glyph.
        return new FontChoice(ByWeight(family, weight).FirstOrDefault(face => face.Open()), 1);

        FontChoice Replacing(FontChoice choice)
        {
            var usual = Scripts.CommonLetterOf(codePoint) is { } letter && letter != codePoint ? Find(family, weight, letter).Face : choice.Face;
            return choice with { ReplacesUsualFont = usual?.Family != choice.Face!.Family };
        }
    }

    private FontFace? FaceWith(string family, int weight, int codePoint) =>
        ByWeight(family, weight).FirstOrDefault(face => face.Has(codePoint));

    /// <summary>Nearest weight first; of two equally near ones the heavier.</summary>
    private IEnumerable<FontFace> ByWeight(string family, int weight) =>
        families.TryGetValue(family, out var faces)
            ? faces.OrderBy(face => Math.Abs(face.Weight - weight)).ThenByDescending(face => face.Weight)
            : [];

    private readonly record struct Fallback(string Family, float Scale, int Heavier);
}

/// <summary>The face that draws a character, and its size beside the text's.</summary>
/// <param name="ReplacesUsualFont">The font that has the common letters of the character's script lacks this one.</param>
internal readonly record struct FontChoice(FontFace? Face, float Scale, bool ReplacesUsualFont = false);

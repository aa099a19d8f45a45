/*
 * Reads a folder of text files into figure parts and hero looks, in two passes. ReadParts builds
 * the parts file by file and sets hero lines aside; ReadHeroes then works through those lines and
 * finishes the heroes, which may thus use parts from any file. A line that raises a
 * FormatException is recorded in Faults with its place, and reading goes on. Shared loads the
 * game's own folder once, on first use, and logs the faults.
 */
using System.Security.Cryptography;
using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// The art data of all figures: parts, and heroes made of them. The files' order doesn't matter; heroes are put
/// together when all parts are known.
/// </summary>
public sealed class FigureArt
{
    private static readonly Lazy<FigureArt> Loaded = new(Load);

    private readonly Dictionary<(string Kind, string Name), FigurePart> parts = [];
    private readonly Dictionary<string, HeroLook> heroes = new(StringComparer.Ordinal);
    private readonly List<string> names = [];
    private readonly List<TemplateFault> faults = [];
    /// <summary>
    /// Hero lines wait here with file and line number, so that a fault found in the second pass can
    /// still name its place.
    /// </summary>
    private readonly List<(string File, int Line, string[] Words)> heroLines = [];
    /// <summary>
    /// What "all" lines have said so far. An "all" line replaces the dictionary instead of changing
    /// it, so it counts for heroes that come after it, not for earlier ones.
    /// </summary>
    private Dictionary<string, string> shared = [];

    public FigureArt(string folder)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        // The sorting fixes the order for the hash, for Names and for like=, as the file system
        // promises none.
        foreach (var file in Directory.EnumerateFiles(folder, "*.art").Order(StringComparer.Ordinal))
        {
            hash.AppendData(File.ReadAllBytes(file));
            ReadParts(file);
        }
        // The first 8 bytes of the hash make 16 hex digits. File names are not hashed, but their
        // order affects the result.
        Stamp = Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, 8));
        ReadHeroes();
    }

    /// <summary>The art that comes with the game.</summary>
    public static FigureArt Shared => Loaded.Value;

    /// <summary>All heroes and their other looks, in the order of the files; not what they only wear for a while.</summary>
    public IReadOnlyList<string> Names => names;

    public IReadOnlyList<TemplateFault> Faults => faults;

    /// <summary>A hash of all art data, for caches of hero pictures.</summary>
    public string Stamp { get; }

    /// <summary>
    /// Gives null for an unknown name; upper and lower case count.
    /// </summary>
    public HeroLook? Find(string hero) => heroes.GetValueOrDefault(hero);

    /// <summary>The hero and their temporary outfits, such as "Pipkin_Mafia/BOOSTER".</summary>
    public IEnumerable<string> ClothesOf(string hero) => heroes.Keys.Where(name => name == hero || name.StartsWith($"{hero}/", StringComparison.Ordinal));

    /// <summary>Without a name it is a part without shapes, there for its colour.</summary>
    internal FigurePart FindPart(string kind, string name) => name == ""
        ? new(kind, name, [], 0)
        : parts.GetValueOrDefault((kind, name)) ?? throw new FormatException($"there is no {kind} \"{name}\"");

    private static FigureArt Load()
    {
        FigureArt art = new(ArtFiles.Path("art", "heroes"));
        foreach (var fault in art.Faults) Log.Error(fault.ToString());
        return art;
    }

    private void ReadParts(string file)
    {
        FigurePart? part = null;
        var number = 0;
        foreach (var line in File.ReadLines(file))
        {
            number++;
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0 || words[0].StartsWith('#')) continue;
            // Ends the current part, so that the lines that follow go to the heroes and not into
            // its layers.
            if (words[0] is "hero" or "all") part = null;
            Guard(file, number, () =>
            {
                if (words[0] == "part") part = AddPart(words);
                else if (part == null) heroLines.Add((file, number, words));
                else part.Layers.Add(FigureLayer.Parse(words));
            });
        }
    }

    /// <summary>Reads "part eyes lashes like=round main=#2B1A4F".</summary>
    private FigurePart AddPart(string[] words)
    {
        if (words.Length < 3) throw new FormatException("a part needs its kind and its name");
        if (!HeroLook.Kinds.Contains(words[1])) throw new FormatException($"there is no kind \"{words[1]}\", but {string.Join(", ", HeroLook.Kinds)}");
        RecipeValues values = new(RecipeValues.Parse(words.AsSpan(3)));
        // The base must be known already: it stands earlier in this file, or in a file whose name
        // sorts before this one.
        var like = values.Has("like") ? FindPart(words[1], values.Text("like")) : null;
        // A colour comes from the part itself, else from its base, else it is null. With
        // like=round and just main= given, the second colour is that of "round". Shoulders are not
        // inherited and fall back to 0.
        string?[] colors = [Color("main", 0), Color("second", 1)];
        FigurePart part = new(words[1], words[2], colors, values.Number("shoulders", 0));
        values.RefuseRest();
        // Copies the base's layers into this part's own list; layers on the following lines are
        // added after them and don't reach the base.
        if (like != null) part.Layers.AddRange(like.Layers);
        if (!parts.TryAdd((part.Kind, part.Name), part)) throw new FormatException($"there is a {part.Kind} \"{part.Name}\" already");
        return part;

        string? Color(string key, int place) => values.Has(key) ? values.Text(key) : like?.Colors[place];
    }

    private void ReadHeroes()
    {
        HeroLook? hero = null;
        List<(HeroLook Hero, string File, int Line)> said = [];
        foreach (var (file, line, words) in heroLines)
        {
            Guard(file, line, () =>
            {
                // A hero's looks are the lines after its "hero" line, up to the next one.
                if (words[0] == "all") shared = shared.Concat(RecipeValues.Parse(words.AsSpan(1))).ToDictionary();
                else if (words[0] == "hero") said.Add((hero = AddHero(words), file, line));
                else if (hero == null) throw new FormatException("a hero's name must stand before its looks");
                else hero.Say(RecipeValues.Parse(words));
            });
        }
        // Finishing waits until all hero lines are read, since a look can still gain values until
        // then. A fault found here is reported at the "hero" line.
        foreach (var (known, file, line) in said) Guard(file, line, known.Finish);
    }

    /// <summary>Reads "hero LadyVostra_Pirate like=LadyVostra".</summary>
    private HeroLook AddHero(string[] words)
    {
        if (words.Length < 2) throw new FormatException("a hero needs a name");
        RecipeValues values = new(RecipeValues.Parse(words.AsSpan(2)));
        var like = values.Has("like")
            ? Find(values.Text("like")) ?? throw new FormatException($"there is no hero \"{values.Text("like")}\" before this one")
            : null;
        values.RefuseRest();
        // A hero with like= starts from that hero's values, any other from the shared ones.
        HeroLook hero = new(this, words[1], like is null ? shared : like.Values);
        if (!heroes.TryAdd(hero.Name, hero)) throw new FormatException($"there is a hero {hero.Name} already");
        // A slash marks a temporary outfit: "Pipkin_Mafia/BOOSTER" can be found by Find and
        // ClothesOf but stays out of Names.
        if (!hero.Name.Contains('/')) names.Add(hero.Name);
        return hero;
    }

    /// <summary>
    /// Runs the action at once and catches just FormatException; other exceptions end the loading.
    /// </summary>
    private void Guard(string file, int line, Action read)
    {
        try
        {
            read();
        }
        catch (FormatException fault)
        {
            faults.Add(new(file, line, fault.Message));
        }
    }
}

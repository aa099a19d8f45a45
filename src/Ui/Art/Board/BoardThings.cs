/*
 * Reads the .art files of a folder into named things: an unindented line names a thing, and the
 * indented lines after it add its steps through ThingReader. Bad lines are collected as faults
 * while reading goes on. The static lookups share one set, loaded on first use. Parts that refer
 * to other things use Named, which delays the lookup, since calling Get while the shared set is
 * being read would enter its Lazy again.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>All things that art data describes, from the files under content/art/board.</summary>
public sealed class BoardThings
{
    private static readonly Lazy<BoardThings> Shared = new(() => new(ArtFiles.Path("art", "board")));

    private readonly Dictionary<string, BoardThing> things = new(StringComparer.Ordinal);
    private readonly List<TemplateFault> faults = [];

    public BoardThings(string folder)
    {
        // The ordinal order settles which of two things with the same name stays: the one from the
        // earlier file.
        foreach (var file in Directory.EnumerateFiles(folder, "*.art").Order(StringComparer.Ordinal)) Read(file);
    }

    public static IEnumerable<string> Names => Shared.Value.things.Keys;

    public IReadOnlyList<TemplateFault> Faults => faults;

    /// <exception cref="FormatException">There is no such thing.</exception>
    public static BoardThing Get(string name) =>
        Shared.Value.things.GetValueOrDefault(name) ?? throw new FormatException($"there is no thing \"{name}\" on the board");

    /// <summary>For things that are parts of others: the files' order doesn't matter.</summary>
    internal static Func<BoardThing> Named(string name) => () => Get(name);

    private void Read(string file)
    {
        // Starts empty for each file, so parts can't continue a thing from the file before.
        BoardThing? thing = null;
        var number = 0;
        foreach (var line in File.ReadLines(file))
        {
            // Counted before blank lines and remarks are skipped, so that faults name the real
            // line.
            number++;
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0 || words[0].StartsWith('#')) continue;
            try
            {
                if (line[0] != ' ') thing = Add(words);
                else if (thing == null) throw new FormatException("a thing's name must stand before its parts");
                else thing.Add(ThingReader.Read(words));
            }
            catch (FormatException fault)
            {
                faults.Add(new(file, number, fault.Message));
            }
        }
    }

    private BoardThing Add(string[] words)
    {
        BoardThing thing = new(words[0]);
        if (words.Length > 1) throw new FormatException("a thing's name stands alone; its parts are indented");
        if (!things.TryAdd(thing.Name, thing)) throw new FormatException($"there is a {thing.Name} already");
        return thing;
    }
}

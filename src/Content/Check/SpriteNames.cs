/*
 * Gathers the full names of the sprites that the recipes describe, so that references can be
 * checked without the pictures. Read goes through the recipe files line by line and joins each
 * name to the folders in force; Contains then answers lookups by exact name.
 */
namespace ZarnGame.Content;

/// <summary>The names of all sprites that art/sprites has a recipe for.</summary>
internal sealed class SpriteNames
{
    /// <summary>A line with this word stands for one sprite of each hero.</summary>
    private const string EachHero = "{hero}";

    private readonly HashSet<string> names = [];

    public static SpriteNames Read(ContentFolder content)
    {
        var sprites = new SpriteNames();
        // Copied to a list because the query would read the hero files again for every line with
        // the placeholder.
        List<string> heroes = [.. Heroes(content)];
        foreach (var path in content.Files("art/sprites", "*.art"))
        {
            // Starts empty for each file, so names before its first folder line add nothing.
            string[] folders = [];
            foreach (var line in File.ReadLines(path))
            {
                var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                if (words.Length == 0 || words[0][0] == '#' || words[0] == "all") continue;
                // Replaces the earlier folders. After "folder A/ B/", the line "sword" adds
                // A/sword and B/sword.
                if (words[0] == "folder") folders = words[1..];
                else if (words[0].Contains(EachHero)) foreach (var hero in heroes) Add(words[0].Replace(EachHero, hero));
                else Add(words[0]);
            }

            void Add(string name)
            {
                foreach (var folder in folders) sprites.names.Add(folder + name);
            }
        }
        return sprites;
    }

    private static IEnumerable<string> Heroes(ContentFolder content) =>
        from path in content.Files("art/heroes", "*.art")
        from line in File.ReadLines(path)
        let words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        where words is ["hero", _, ..]
        select words[1];

    public bool Contains(string name) => names.Contains(name);
}

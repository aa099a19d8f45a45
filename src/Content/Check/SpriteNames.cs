namespace ZarnGame;

/// <summary>The names of all sprites that art/sprites has a recipe for.</summary>
sealed class SpriteNames
{
    readonly HashSet<string> names = [];

    public static SpriteNames Read(ContentFolder content)
    {
        var sprites = new SpriteNames();
        foreach (string path in content.Files("art/sprites", "*.art"))
        {
            string[] folders = [];
            foreach (string line in File.ReadLines(path))
            {
                string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                if (words.Length == 0 || words[0][0] == '#' || words[0] == "all") continue;
                if (words[0] == "folder") folders = words[1..];
                else foreach (string folder in folders) sprites.names.Add(folder + words[0]);
            }
        }
        return sprites;
    }

    public bool Contains(string name) => names.Contains(name);
}

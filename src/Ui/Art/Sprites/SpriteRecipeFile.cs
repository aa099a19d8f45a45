using Engine;

namespace ZarnGame.Ui;

/// <summary>Reads a family of sprites: its folders, values that all share, and a line for each sprite.</summary>
internal static class SpriteRecipeFile
{
    /// <summary>A line with this word stands for one sprite of each hero.</summary>
    private const string EachHero = "{hero}";

    /// <param name="name">The file as faults name it.</param>
    public static void Read(string name, IEnumerable<string> lines, List<SpriteRecipe> recipes, List<TemplateFault> faults)
    {
        string[] folders = [];
        Dictionary<string, string> shared = [];
        var number = 0;
        foreach (var line in lines)
        {
            number++;
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0 || words[0].StartsWith('#')) continue;
            try
            {
                if (words[0] == "folder") folders = words[1..];
                else if (words[0] == "all") shared = RecipeValues.Parse(words.AsSpan(1));
                else if (folders.Length == 0) throw new FormatException("the folder must stand before the first sprite");
                else if (!words[0].Contains(EachHero)) Add(words);
                else
                {
                    foreach (var hero in FigureArt.Shared.Names) Add([.. words.Select(word => word.Replace(EachHero, hero))]);
                }
            }
            catch (FormatException fault)
            {
                faults.Add(new(name, number, fault.Message));
            }
        }

        void Add(string[] words)
        {
            var own = RecipeValues.Parse(words.AsSpan(1));
            foreach (var folder in folders)
            {
                // "Sprite/Stage/Rival/:owner=enemy" is a folder whose sprites get a value of their own.
                var parts = folder.Split(':');
                var common = parts.Length == 1 ? shared : shared.Concat(RecipeValues.Parse(parts.AsSpan(1))).ToDictionary();
                recipes.Add(new(parts[0] + words[0], name, number, common, own));
            }
        }
    }
}

using Engine;

namespace ZarnGame.Ui;

/// <summary>Every sprite that the game can draw, by name.</summary>
public sealed class SpriteCatalog
{
    private readonly Dictionary<string, SpriteRecipe> recipes = new(StringComparer.Ordinal);
    private readonly List<TemplateFault> faults = [];

    public SpriteCatalog(string folder)
    {
        foreach (var file in Directory.EnumerateFiles(folder, "*.art", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            List<SpriteRecipe> found = [];
            SpriteRecipeFile.Read(file, File.ReadLines(file), found, faults);
            foreach (var recipe in found)
            {
                if (!recipes.TryAdd(recipe.Name, recipe)) faults.Add(recipe.Fault($"{recipe.Name} has a recipe already"));
            }
        }
    }

    /// <summary>The recipes that come with the game.</summary>
    public static SpriteCatalog Load() => new(ArtFiles.Path("art", "sprites"));

    public IReadOnlyCollection<SpriteRecipe> Recipes => recipes.Values;

    public SpriteRecipe? Find(string name) => recipes.GetValueOrDefault(name);

    /// <summary>The names in a folder, for screens that offer all of them.</summary>
    public IEnumerable<string> NamesIn(string folder) =>
        recipes.Keys.Where(name => name.StartsWith(folder, StringComparison.Ordinal)).Select(name => name[folder.Length..]).Order(StringComparer.Ordinal);

    /// <summary>All that is wrong in the recipes, with file and line.</summary>
    public IReadOnlyList<TemplateFault> Check()
    {
        List<TemplateFault> all = [.. faults];
        foreach (var recipe in recipes.Values)
        {
            recipe.TryBuild(out var fault);
            if (fault != null) all.Add(fault);
        }
        return all;
    }
}

using Engine;

namespace ZarnGame;

/// <summary>Every sprite that the game can draw, by name.</summary>
public sealed class SpriteCatalog
{
    private readonly Dictionary<string, SpriteRecipe> _recipes = new(StringComparer.Ordinal);
    private readonly List<TemplateFault> _faults = [];

    public SpriteCatalog(string folder)
    {
        foreach (var file in Directory.EnumerateFiles(folder, "*.art", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            List<SpriteRecipe> recipes = [];
            SpriteRecipeFile.Read(file, File.ReadLines(file), recipes, _faults);
            foreach (var recipe in recipes)
            {
                if (!_recipes.TryAdd(recipe.Name, recipe)) _faults.Add(recipe.Fault($"{recipe.Name} has a recipe already"));
            }
        }
    }

    /// <summary>The recipes that come with the game.</summary>
    public static SpriteCatalog Load() => new(ArtFiles.Path("art", "sprites"));

    public IReadOnlyCollection<SpriteRecipe> Recipes => _recipes.Values;

    public SpriteRecipe? Find(string name) => _recipes.GetValueOrDefault(name);

    /// <summary>The names in a folder, for screens that offer all of them.</summary>
    public IEnumerable<string> NamesIn(string folder) =>
        _recipes.Keys.Where(name => name.StartsWith(folder, StringComparison.Ordinal)).Select(name => name[folder.Length..]).Order(StringComparer.Ordinal);

    /// <summary>All that is wrong in the recipes, with file and line.</summary>
    public IReadOnlyList<TemplateFault> Check()
    {
        List<TemplateFault> faults = [.. _faults];
        foreach (var recipe in _recipes.Values)
        {
            recipe.TryBuild(out var fault);
            if (fault != null) faults.Add(fault);
        }
        return faults;
    }
}

using System.Reflection;

namespace ZarnGame.Ui;

/// <summary>Finds the plate that a recipe names among the methods marked with <see cref="SpritePlateAttribute"/>.</summary>
internal static class SpritePlates
{
    private static readonly IReadOnlyDictionary<string, Plate> Known =
        ScreenAssemblies.MarkedMethods<SpritePlateAttribute>().ToDictionary(found => found.Mark.Name, found => new Plate(found.Method));

    public static KitPiece Build(string plate, RecipeValues recipe) => Known.TryGetValue(plate, out var known)
        ? known.Build(recipe)
        : throw new FormatException($"there is no plate \"{plate}\"; there are {string.Join(", ", Known.Keys.Order(StringComparer.Ordinal))}");

    /// <summary>Changes whenever the code in the plate's folder does.</summary>
    public static string CodeHashOf(string plate) => Known.GetValueOrDefault(plate)?.CodeHash.Value ?? "";

    private sealed class Plate(MethodInfo method)
    {
        public Func<RecipeValues, KitPiece> Build { get; } = method.CreateDelegate<Func<RecipeValues, KitPiece>>();

        public Lazy<string> CodeHash { get; } = new(() => SourceIndex.HashBeside(method.DeclaringType!));
    }
}

using System.Reflection;
using Engine;

namespace ZarnGame.Ui;

/// <summary>The game's screens, stage objects and animators, as the files under content/templates describe them.</summary>
public static class GameTemplates
{
    private static readonly IReadOnlyList<MethodInfo> ValueReaders =
        [.. ScreenAssemblies.MarkedMethods<TemplateValueAttribute>().Select(found => found.Method)];

    /// <param name="others">Assemblies beside the client whose classes templates may name.</param>
    public static TemplateLibrary Open(params Assembly[] others)
    {
        SortingLayerExtension.DefineLayers();
        MaterialLibrary.Current = MaterialLibrary.Read(ArtFiles.Path("materials.xml"));
        var library = new TemplateLibrary([.. ScreenAssemblies.All, .. others]);
        foreach (var reader in ValueReaders)
            library.Values.Add(reader.ReturnType, text => reader.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [text], null));
        library.AddFolder(ArtFiles.Path("templates"));
        EffectNames.AddTo(library);
        foreach (var file in Directory.GetFiles(ArtFiles.Path("templates"), "Names.art", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            NamedTemplates.AddTo(library, file);
        HeroTokens.AddTo(library);
        return library;
    }
}

using System.Reflection;
using Engine;

namespace ZarnGame;

/// <summary>The game's screens, stage objects and animators, as the files under content/templates describe them.</summary>
public static class GameTemplates
{
    /// <param name="others">Assemblies beside the client whose classes templates may name.</param>
    public static TemplateLibrary Open(params Assembly[] others)
    {
        SortingLayerExtension.DefineLayers();
        MaterialLibrary.Current = MaterialLibrary.Read(ArtFiles.Path("materials.xml"));
        var library = new TemplateLibrary([typeof(GameTemplates).Assembly, .. others]);
        KitValues.AddTo(library.Values);
        library.AddFolder(ArtFiles.Path("templates"));
        EffectNames.AddTo(library);
        NamedTemplates.AddTo(library, ArtFiles.Path("templates", "Battle", "Board", "Names.art"));
        HeroTokens.AddTo(library);
        return library;
    }
}

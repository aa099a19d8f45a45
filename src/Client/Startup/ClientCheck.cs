using Engine;

namespace ZarnGame;

/// <summary>Finds mistakes in what the client loads: templates, art and sounds.</summary>
public static class ClientCheck
{
    /// <summary>Each mistake with its file and line.</summary>
    public static List<string> Run()
    {
        GameFonts.Use();
        // Templates are built from objects, which need a world to be in.
        using var world = new World();
        return
        [
            .. GameTemplates.Open().Check().Select(fault => $"{fault}"),
            .. SpriteCatalog.Load().Check().Select(fault => $"{fault}"),
            .. new SoundLibrary(ArtFiles.Path("sounds")).Check(),
        ];
    }
}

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
            .. new BoardThings(ArtFiles.Path("art", "board")).Faults.Select(fault => $"{fault}"),
            .. SpriteCatalog.Load().Check().Select(fault => $"{fault}"),
            .. new SoundLibrary(ArtFiles.Path("sounds")).Check(),
        ];
    }

    /// <summary>Effects that the rules ask for by names which the client doesn't know. The battle goes on without them.</summary>
    public static IEnumerable<string> FindMissingEffects()
    {
        using var world = new World();
        var templates = GameTemplates.Open();
        return [.. EffectCalls.In(typeof(PerformanceDA).Assembly).Where(call => !templates.Has(call.Key)).Select(call => $"There is no effect {call.Key}, which {call.Value} shows")];
    }
}

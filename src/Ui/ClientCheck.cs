using Engine;

namespace ZarnGame.Ui;

/// <summary>Finds mistakes in what the client loads by running every <see cref="IClientCheck"/>. Tables and texts must be loaded.</summary>
public static class ClientCheck
{
    /// <summary>Each mistake with its file and line, also those that the game would only log.</summary>
    public static List<string> Run()
    {
        List<string> logged = [];
        var thread = Thread.CurrentThread;
        Log.Written += Listen;
        try
        {
            var found = Find();
            return [.. logged.Union(found)];
        }
        finally
        {
            Log.Written -= Listen;
        }

        void Listen(LogLevel level, string text)
        {
            if (level != LogLevel.Info && Thread.CurrentThread == thread) logged.Add(text);
        }
    }

    private static List<string> Find()
    {
        GameFonts.Use();
        // Templates are built from objects, which need a world to be in.
        using var world = new World();
        var templates = GameTemplates.Open();
        return [.. ScreenAssemblies.Instances<IClientCheck>().SelectMany(check => check.FindMistakes(templates))];
    }
}

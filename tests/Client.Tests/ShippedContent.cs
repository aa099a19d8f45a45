using System.Runtime.CompilerServices;
using Engine;

namespace ZarnGame;

/// <summary>
/// Every test has the shipped tables and texts, and the game's kind of serialisers. Every test's world has a context of its own, and the game's fonts,
/// whichever thread it runs on: without them, no letter has a place.
/// </summary>
internal static class ShippedContent
{
    [ModuleInitializer]
    internal static void Load()
    {
        SerializerPreparation.DoWithoutCompiling();
        Log.ConsoleLevel = LogLevel.Warning;
        GameContent.Load();
        World.Created += GameWorld.EnterContext;
        World.Created += GameFonts.Use;
    }
}

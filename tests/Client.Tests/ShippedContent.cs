using System.Runtime.CompilerServices;
using Engine;

namespace ZarnGame;

/// <summary>Every test has the shipped tables and texts, the game's kind of serialisers, and every test's world a context of its own.</summary>
internal static class ShippedContent
{
    [ModuleInitializer]
    internal static void Load()
    {
        SerializerPreparation.DoWithoutCompiling();
        Log.ConsoleLevel = LogLevel.Warning;
        GameContent.Load();
        World.Created += GameWorld.EnterContext;
    }
}

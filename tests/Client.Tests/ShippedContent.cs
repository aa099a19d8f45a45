using System.Runtime.CompilerServices;
using Engine;

namespace ZarnGame;

/// <summary>Every test has the shipped tables and texts, and every test's world a context of its own.</summary>
internal static class ShippedContent
{
    [ModuleInitializer]
    internal static void Load()
    {
        Log.ConsoleLevel = LogLevel.Warning;
        GameContent.Load();
        World.Created += GameWorld.EnterContext;
    }
}

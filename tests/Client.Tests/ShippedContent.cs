using System.Runtime.CompilerServices;

namespace ZarnGame;

/// <summary>Tables and texts as the game ships them: screens name both.</summary>
internal static class ShippedContent
{
    [ModuleInitializer]
    internal static void Load() => GameContent.Load();
}

using System.Collections.Frozen;
using System.Reflection;

namespace ZarnGame;

/// <summary>Makes the NPCs with which a map starts, from the class names of the NPC table.</summary>
internal static class NPCClasses
{
    /// <summary>Some NPCs need an owner or a facing, which a map can't give them; they have no constructor for it.</summary>
    private static readonly FrozenDictionary<string, ConstructorInvoker> Classes = typeof(NPCBase).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(NPCBase)) && !type.IsAbstract && ConstructorOf(type) != null)
        .ToFrozenDictionary(static type => type.Name, static type => ConstructorInvoker.Create(ConstructorOf(type)!));

    private static ConstructorInfo? ConstructorOf(Type type) => type.GetConstructor([typeof(int), typeof(int)]);

    public static bool CanMake(string className) => Classes.ContainsKey(className);

    /// <summary>The class reads its numbers from the card's level row.</summary>
    /// <returns>null if no NPC of that class can stand on a map from the start.</returns>
    public static NPCBase? Make(string className, int cardId, int level) =>
        (NPCBase?)Classes.GetValueOrDefault(className)?.Invoke(cardId, level);
}

using System.Collections.Frozen;

namespace ZarnGame;

/// <summary>Makes NPCs from the class names of the NPC table.</summary>
internal static class NPCClasses
{
    private static readonly FrozenDictionary<string, Type> Classes = typeof(NPCBase).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(NPCBase)) && !type.IsAbstract)
        .ToFrozenDictionary(static type => type.Name);

    /// <summary>The class reads its numbers from the card's level row.</summary>
    /// <returns>null if no NPC class has that name.</returns>
    public static NPCBase? Make(string className, int cardId, int level) =>
        Classes.TryGetValue(className, out var type) ? (NPCBase)Activator.CreateInstance(type, cardId, level)! : null;
}

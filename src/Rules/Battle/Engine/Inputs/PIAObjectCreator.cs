using System.Collections.Frozen;

namespace ZarnGame;

/// <summary>Makes input actions from the class names of replay rows.</summary>
public static class PIAObjectCreator
{
    private static readonly FrozenDictionary<string, Type> Classes = typeof(PlayerInputActionBase).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(PlayerInputActionBase)) && !type.IsAbstract)
        .ToFrozenDictionary(static type => type.FullName!);

    /// <param name="className">The full name or, for the game's own classes, the name without namespace.</param>
    /// <returns>null if no input action has that name.</returns>
    public static PlayerInputActionBase? getObjectInstance(string className) =>
        Classes.TryGetValue($"{nameof(ZarnGame)}.{className}", out var type) || Classes.TryGetValue(className, out type)
            ? (PlayerInputActionBase)Activator.CreateInstance(type, nonPublic: true)!
            : null;
}

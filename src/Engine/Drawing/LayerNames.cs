using System.Collections.Concurrent;

namespace Engine;

/// <summary>Names of layers and their numbers. The game defines them once, at its start.</summary>
public sealed class LayerNames
{
    private readonly ConcurrentDictionary<string, int> numbers = new();
    private readonly ConcurrentDictionary<string, bool> reported = new();
    private readonly int fallback;
    private readonly string kind;

    private LayerNames(string kind, int fallback)
    {
        this.kind = kind;
        this.fallback = fallback;
        numbers[""] = numbers["Default"] = fallback;
    }

    /// <summary>What is drawn over what: higher numbers later. The default layer lies below all others.</summary>
    public static LayerNames Sorting { get; } = new("sorting layer", int.MinValue);

    /// <summary>Numbers from 0 to 31 by which cameras and rays choose objects.</summary>
    public static LayerNames Objects { get; } = new("object layer", 0);

    public void Define(string name, int number) => numbers[name] = number;

    /// <summary>The layer's number; an unknown name means the default layer and is reported once.</summary>
    public int NumberOf(string name)
    {
        if (numbers.TryGetValue(name, out var number)) return number;
        if (reported.TryAdd(name, true)) Log.Warning($"No {kind} is called '{name}'; the default one is used");
        return fallback;
    }

    /// <summary>The bit mask of the given object layers, for cameras and rays.</summary>
    public static int MaskOf(params ReadOnlySpan<string> objectLayers)
    {
        var mask = 0;
        foreach (var name in objectLayers) mask |= 1 << Objects.NumberOf(name);
        return mask;
    }
}

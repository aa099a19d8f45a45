namespace Engine;

/// <summary>Fades and switches everything below it together.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>Controls below obey the player.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Graphics below are hit by the pointer and cover what lies behind.</summary>
    public bool BlocksHits { get; set; } = true;

    /// <summary>Groups above do not count here.</summary>
    public bool IgnoresGroupsAbove { get; set; }
}

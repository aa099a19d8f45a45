namespace Engine;

/// <summary>Fades and switches everything below it together.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>Whether the controls below accept input.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Graphics below are hit by the pointer and cover what lies behind.</summary>
    public bool BlocksHits { get; set; } = true;

    /// <summary>
    /// The <see cref="WorldClock.RealTime"/> at which the graphics below have come or changed. Presses that were meant for what lay there before are
    /// ignored, and don't reach what lies behind either.
    /// </summary>
    public double ChangedAt { get; set; } = double.NegativeInfinity;

    /// <summary>
    /// Whoever has gone on clicking in one place since before this <see cref="WorldClock.RealTime"/> is ignored, too, until they pause or point elsewhere.
    /// </summary>
    public double TakesRunsFrom { get; set; }

    /// <summary>
    /// A press below can't be taken back. Whoever has closed something and goes on clicking in that place is ignored until they pause or point elsewhere.
    /// </summary>
    public bool IsFinal { get; set; }

    /// <summary>Whether ancestor groups are ignored.</summary>
    public bool IgnoresGroupsAbove { get; set; }
}

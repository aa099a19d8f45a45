using Engine;

namespace ZarnGame.Ui;

/// <summary>An element that opens or changes under the pointer doesn't take the presses that were meant for what lay there before.</summary>
public abstract partial class UIBase
{
    /// <summary>Seconds in which nobody can have noticed that something under the pointer has changed.</summary>
    public const double TimeToReact = PointerSystem.TimeToReact;

    [NotCopied] private CanvasGroup? group;

    /// <summary>Whether the player could have noticed the element by this <see cref="WorldClock.RealTime"/>.</summary>
    internal bool IsNoticedAt(double time) => group == null || time >= group.TakesPressesFrom;

    protected internal void IgnoreFirstPresses()
    {
        if (group == null) group = GetComponent<CanvasGroup>();
        if (group == null) group = Object.AddComponent<CanvasGroup>();
        group.TakesPressesFrom = Object.World.Clock.RealTime + TimeToReact;
    }
}

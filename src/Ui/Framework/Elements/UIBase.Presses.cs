using Engine;

namespace ZarnGame.Ui;

/// <summary>An element that opens or changes under the pointer doesn't take the presses that were meant for what lay there before.</summary>
public abstract partial class UIBase
{
    /// <summary>Seconds in which nobody can have noticed that something under the pointer has changed.</summary>
    public const double TimeToReact = PointerSystem.TimeToReact;

    [NotCopied] private CanvasGroup? group;

    /// <summary>Whether the player can have noticed the element by now.</summary>
    internal bool IsNoticed => group == null || Object.World.Clock.RealTime >= group.ChangedAt + TimeToReact;

    private CanvasGroup Group
    {
        get
        {
            if (group == null) group = GetComponent<CanvasGroup>();
            if (group == null) group = Object.AddComponent<CanvasGroup>();
            return group;
        }
    }

    protected internal void IgnoreFirstPresses() => Group.ChangedAt = Object.World.Clock.RealTime;

    /// <summary>Whoever goes on clicking in one place is ignored until they pause, because they may not have read what has come.</summary>
    public void IgnorePressesUntilPause() => Group.TakesRunsFrom = Object.World.Clock.RealTime;
}

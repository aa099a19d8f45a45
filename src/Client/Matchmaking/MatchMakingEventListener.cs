using Engine;

namespace ZarnGame;

public static class MatchMakingEventListener
{
    private static readonly WorldLocal<bool> IsWaiting = new();

    /// <summary>A screen waits for the match-found event, which clears this.</summary>
    public static bool IsWaitingEvent
    {
        get => IsWaiting.Value;
        set => IsWaiting.Value = value;
    }
}

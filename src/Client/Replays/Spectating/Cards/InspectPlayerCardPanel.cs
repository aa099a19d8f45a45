using Engine;

namespace ZarnGame.Client;

/// <summary>A player's cards in a running battle, with their turn clock.</summary>
public class InspectPlayerCardPanel : SpectatorCardPanel
{
    [Part] public TurnTimerObject turnTimerObject = null!;

    /// <param name="seconds">Without any, or without a limit, the clock is hidden.</param>
    public void SetTurnTime(float seconds)
    {
        var runs = seconds is > 0 and < int.MaxValue;
        turnTimerObject.DisplayClock(runs);
        turnTimerObject.StartCountdown(runs ? seconds : 0);
    }
}

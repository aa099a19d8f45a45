namespace ZarnGame.Client;

/// <summary>A reminder, with its texts already in the player's language.</summary>
/// <param name="registerTime">The server time at which it was added.</param>
/// <param name="timeSpan">From then until it is due.</param>
public record Notification(DateTime registerTime, TimeSpan timeSpan, ENotificationType type, string title, string content)
{
    public TimeSpan Remaining => registerTime + timeSpan - TimeControl.GetNowTime();
}

public sealed record ChestNotification : Notification
{
    public ChestNotification(Notification reminder, int chestId) : base(reminder) => this.chestId = chestId;

    public int chestId { get; }
}

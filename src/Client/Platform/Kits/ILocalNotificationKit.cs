namespace ZarnGame.Client;

/// <summary>Shows reminders while the game is not in front.</summary>
public interface ILocalNotificationKit
{
    /// <summary>Replaces what is scheduled under the same id.</summary>
    void Schedule(int id, string title, string text, string smallIcon, TimeSpan delay);

    void Unschedule(int id);

    /// <summary>Also removes the reminder if it is already shown.</summary>
    void Cancel(int id);

    void CancelAll();
}

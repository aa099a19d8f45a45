/*
 * Starts a chest's countdown and, once the operation has been applied, schedules a reminder for
 * the time the chest type requires.
 */
namespace ZarnGame.Client;

public sealed class ChestStartCountDownRequestAndResponseHandler(int chestID, Action<ChestStartCountDownResponse>? callback = null)
    : ChestRequestHandler<ChestStartCountDownResponse>(callback)
{
    public override void Send() => SendChecked(new ChestStartCountDownRequest(chestID), new StartCountDownGOP(chestID));

    protected override void OnSuccess(ChestStartCountDownResponse response)
    {
        var (reminders, type) = (NotificationManager.Instance, Chest.mainExcel!);
        // Cleared before the new one is added, so that reminders of this type don't pile up.
        reminders.UnscheduleAllByType(ENotificationType.ChestUnlocked);
        reminders.AddNotification(GameDefinitions.Instance.NOTIFICATION_ID_CHESTUNLOCKED, type.requireTime, chestID, type.chestName + " ");
    }
}

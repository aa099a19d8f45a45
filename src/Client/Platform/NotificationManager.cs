/*
 * Holds reminders in notificationDic by table row id and mirrors them to the platform's
 * notification kit. Adding one stores it and, if the player's switch is on, schedules it at once.
 * When the game returns to the front, the platform's reminders are cancelled but the dictionary is
 * kept; when it pauses, SetOn schedules again whatever is still due, and CheckChests then judges
 * the idle chests. The dictionary is thus the source from which the platform's schedule can be
 * rebuilt at any time.
 */
namespace ZarnGame.Client;

/// <summary>Keeps at most one reminder for each row of the notification table, and hands them to the platform while the player allows it.</summary>
public sealed class NotificationManager : MonoSingleton<NotificationManager>
{
    private const string MissionRoutine = "AddNewMissionRoutine";
    private const string SmallIcon = "icon";

    private static readonly TimeSpan ComeBackDelay = TimeSpan.FromHours(72);
    private static readonly TimeSpan IdleChestDelay = TimeSpan.FromSeconds(10);

    /// <summary>
    /// Entries are not removed when they fall due; SetOn skips them by their remaining time.
    /// </summary>
    private readonly SortedDictionary<int, Notification> notificationDic = [];

    private static GameDefinitions Settings => GameDefinitions.Instance;

    /// <summary>Adds the reminders of the next three days' missions, and the one to come back.</summary>
    public void Init()
    {
        // Removed by type before the routine is checked, so no old mission reminder stays if the
        // routine has no times.
        UnscheduleAllByType(ENotificationType.MissionRefreshed);
        if (DailyRoutineExcelManager.Instance.GetAllTimeSpanByClassName(MissionRoutine).Count > 0)
        {
            // If the next update is on Monday at 05:00, the other two reminders are due on Tuesday
            // and Wednesday at 05:00.
            var next = DailyRoutineExcelManager.Instance.GetNextUpdateTime(MissionRoutine);
            AddNotification(Settings.NOTIFICATION_ID_MISSIONREFRESHED, next);
            AddNotification(Settings.NOTIFICATION_ID_MISSIONREFRESHED_SECONDDAY, next.AddDays(1));
            AddNotification(Settings.NOTIFICATION_ID_MISSIONREFRESHED_THIRDDAY, next.AddDays(2));
        }
        UnscheduleAllByType(ENotificationType.CallingBack);
        AddNotification(Settings.NOTIFICATION_ID_CALLINGBACK, ComeBackDelay);
    }

    /// <summary>Replaces the row's earlier reminder. An id without a row adds nothing.</summary>
    public void AddNotification(int id, TimeSpan delay, string prefix = "", string suffix = "") => Add(id, Create(id, delay, prefix, suffix));

    /// <summary>
    /// Tags the reminder with its chest, so that UnscheduleChestNotification can find it without
    /// knowing the row id. An id without a row gives null, which Add ignores.
    /// </summary>
    public void AddNotification(int id, TimeSpan delay, int chestId, string prefix = "", string suffix = "") =>
        Add(id, Create(id, delay, prefix, suffix) is { } reminder ? new ChestNotification(reminder, chestId) : null);

    /// <summary>
    /// Measures the delay from the server time, the same clock that Remaining uses.
    /// </summary>
    public void AddNotification(int id, DateTime due) => AddNotification(id, due - TimeControl.GetNowTime());

    public void Unschedule(int id)
    {
        notificationDic.Remove(id);
        // Also one that an earlier run of the game has scheduled.
        Use(kit => kit.Unschedule(id));
    }

    public void UnscheduleAllByType(ENotificationType type) => UnscheduleAll(reminder => reminder.type == type);

    public void UnscheduleChestNotification(int chestId) => UnscheduleAll(reminder => reminder is ChestNotification chest && chest.chestId == chestId);

    public void Cancel(int id)
    {
        notificationDic.Remove(id);
        Use(kit => kit.Cancel(id));
    }

    public void CancelAll()
    {
        notificationDic.Clear();
        CancelAllWithoutClearData();
    }

    /// <summary>
    /// Leaves notificationDic alone, so that SetOn can schedule the reminders again.
    /// </summary>
    public void CancelAllWithoutClearData() => Use(static kit => kit.CancelAll());

    /// <summary>Call it after the player's switch has been set.</summary>
    public void SetOn()
    {
        // Clears the platform first, so that nothing remains there that the dictionary no longer
        // holds.
        CancelAllWithoutClearData();
        foreach (var (id, reminder) in notificationDic)
        {
            // A reminder added at 10:00 for 72 hours later has 70 hours left at 12:00, and is
            // scheduled with those. Reminders about forgotten chests are left out, because
            // OnPauseChanged has CheckChests decide on them afresh.
            if (reminder.Remaining > TimeSpan.Zero && reminder.type != ENotificationType.ForgetToUnlockChest) Schedule(id, reminder);
        }
    }

    public void SetOff() => CancelAllWithoutClearData();

    public Dictionary<int, Notification> GetNotificationsByType(ENotificationType type) =>
        notificationDic.Where(entry => entry.Value.type == type).ToDictionary();

    /// <summary>The lowest id that no reminder has.</summary>
    public int GenerateKey() => Enumerable.Range(0, notificationDic.Count + 1).First(id => !notificationDic.ContainsKey(id));

    /// <summary>
    /// Uses the come-back row, so it replaces the 72-hour reminder with one due in 15 seconds.
    /// </summary>
    public void OnClick_AddNotfication() => AddNotification(Settings.NOTIFICATION_ID_CALLINGBACK, TimeSpan.FromSeconds(15));

    protected override void OnPauseChanged(bool paused)
    {
        if (!paused)
        {
            CancelAllWithoutClearData();
            return;
        }
        // The last return to the front has cancelled them all.
        SetOn();
        // Must follow SetOn, which cancels everything on the platform and would take a newly
        // scheduled chest reminder with it.
        CheckChests();
    }

    /// <summary>
    /// Returns null for an id without a row. The prefix and suffix go around the row's content; the
    /// title is used as it is.
    /// </summary>
    private static Notification? Create(int id, TimeSpan delay, string prefix, string suffix) =>
        NotificationExcelManager.Instance.GetDataByID(id) is { } row
            ? new(TimeControl.GetNowTime(), delay, row.type, row.title, prefix + row.content + suffix)
            : null;

    private static void Schedule(int id, Notification reminder)
    {
        // The player's switch is checked here. While it is off, a reminder is kept in the
        // dictionary only, ready for SetOn.
        if (ClientDataController.Instance.clientLocalData.notification_on)
            Use(kit => kit.Schedule(id, reminder.title, reminder.content, SmallIcon, reminder.Remaining));
    }

    private static void Use(Action<ILocalNotificationKit> call)
    {
        if (PlatformKits.Current.Notifications is { } kit) PlatformKits.Try(() => call(kit));
    }

    private void Add(int id, Notification? reminder)
    {
        if (reminder is null) return;
        // Unschedule also removes the dictionary entry, so it has to run before the new reminder
        // is stored.
        Unschedule(id);
        Schedule(id, notificationDic[id] = reminder);
    }

    private void UnscheduleAll(Func<Notification, bool> matches)
    {
        // The matching ids are copied to a list first, because Unschedule removes entries and a
        // dictionary must not change while it is enumerated.
        foreach (var id in notificationDic.Keys.Where(id => matches(notificationDic[id])).ToList()) Unschedule(id);
    }

    private void CheckChests()
    {
        // Without chests the method returns early and leaves an existing reminder untouched.
        if (Player.playerChest is not { Count: > 0 } chests) return;
        // Chests count as forgotten if at least one is idle and none is still counting down. Two
        // idle chests beside one with time left give false; once that countdown is complete, the
        // result is true.
        var isForgotten = chests.Values.Any(static chest => chest.ActiveStatus == EChestActiveStatus.Cycle_Idle)
            && !chests.Values.Any(static chest =>
                chest is { ActiveStatus: EChestActiveStatus.Cycle_Countdown, mainExcel: not null, IsChestCountComplete: false });
        if (isForgotten) AddNotification(Settings.NOTIFICATION_ID_FORGETTOOPENCHEST, IdleChestDelay);
        else Unschedule(Settings.NOTIFICATION_ID_FORGETTOOPENCHEST);
    }
}

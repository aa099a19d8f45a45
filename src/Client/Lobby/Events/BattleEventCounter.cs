/*
 * Chooses between a running event, a teaser and nothing, and counts down to a deadline.
 * UpdateBattleEvent makes the choice and ends in SetData, SetTeaserData or SetClosing; the first
 * two share Show, which sets the deadline. OnFrame updates the time left and chooses again once
 * the deadline has passed. If the calendar knows of an event that the player's data lacks, the
 * server is asked and OnAnswer repeats the choice.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Over the battle button: the extra rewards of the running battle event and its time left, or a teaser for the next one.</summary>
[NeedsRect]
public class BattleEventCounter : Component
{
    /// <summary>The id that stands for "no event".</summary>
    public const int DefaultEventId = 1;

    [Part] public Text rewardCounter = null!;
    [Part] public Image rewardIcon = null!;
    [Part] public Slider fillBar = null!;
    [Part] public SceneObject plate = null!;
    [Part] public SceneObject wholeInEventObject = null!;
    [Part] public SceneObject wholeTeaserObject = null!;
    [Part] public Text endTimeText = null!;
    [Part] public Text nearTimeText = null!;
    [Part] public Text teaserText = null!;

    /// <summary>When the event ends, or the teased one starts; <c>null</c> while nothing is shown.</summary>
    [NotCopied] private DateTime? deadline;
    /// <summary>
    /// Whole seconds last written, so that the texts change once a second and not in each frame.
    /// </summary>
    [NotCopied] private long shownSeconds;

    /// <summary>The battle button leads to the fair fight, which pays none of the event's rewards.</summary>
    private static bool IsFairFight => StartPvPFairBattleGOP.IsOpenTo(Player);

    /// <param name="sendUpdateRequestIfNeeded">Ask the server if the calendar has an event that the player's data lacks.</param>
    public void UpdateBattleEvent(bool sendUpdateRequestIfNeeded)
    {
        var (now, schedule) = (TimeControl.GetNowTime(), EventScheduleExcelManager.Instance);
        // The order matters: a free four-card battle hides everything, the player's own event data
        // comes before the calendar, and a teaser is considered when no event is running.
        if (Player.TryGetCurrentFourCardFreeBattleCustomFightID(out _)) SetClosing();
        else if (Player.battleEventData is { eventId: not DefaultEventId } data && data.startTime <= now && now <= data.endTime) SetData(data);
        else if (schedule.HasRunningEvent(now))
        {
            // Hidden until the answer brings the data. This also clears the deadline, so OnFrame
            // doesn't send the request again in the next frame.
            SetClosing();
            if (sendUpdateRequestIfNeeded) new GetBattleEventDataRequestAndResponseHandler(OnAnswer).Send();
        }
        else if (schedule.GetNextEvent(now) is { } next && next.GetNextOperationTime(now) is { } start
                 && start - now <= GameDefinitions.Instance.EVENT_TEASER_MIN_DIFFER) SetTeaserData(next.eventId, start);
        else SetClosing();
    }

    /// <summary>Data without a reward record counts as no event.</summary>
    public void SetData(BattleEventData data)
    {
        // The first record alone is shown, and its reward must have a table row.
        if (data.eventRewardRecords is not [var record, ..] || AdditionalRewardExcelManager.Instance.GetDataByID(record.rewardId) is not { } reward)
        {
            SetClosing();
            return;
        }
        var limit = reward.GetRewardLimit(Player.playerDBEntity!.ArenaLV);
        rewardCounter.Content = reward.hasLimit ? $"{record.intParam}/{limit}" : $"{record.intParam}";
        // With 3 of 12 the bar is a quarter full. A reward without a limit, or with a limit of 0,
        // fills it and avoids dividing by zero.
        fillBar.Value = reward.hasLimit && limit > 0 ? Math.Clamp((float)record.intParam / limit, 0, 1) : 1;
        Show(data.eventId, data.endTime, isRunning: true);
    }

    public void SetTeaserData(int eventId, DateTime startTime) => Show(eventId, startTime, isRunning: false);

    public void SetClosing()
    {
        deadline = null;
        plate.Active = false;
    }

    protected override void OnFrame()
    {
        if (deadline is not { } time || Player.playerDBEntity is null) return;
        // Strictly later than the deadline, to match the check on endTime above, which still
        // counts the last moment as running.
        if (time < TimeControl.GetNowTime()) UpdateBattleEvent(sendUpdateRequestIfNeeded: true);
        else ShowTimeLeft(time - TimeControl.GetNowTime());
    }

    /// <summary>
    /// Checked again and again, since the fair fight may open or close while the deadline stays the
    /// same.
    /// </summary>
    protected override void OnFixedStep() => plate.Active = deadline is not null && !IsFairFight;

    private void Show(int eventId, DateTime until, bool isRunning)
    {
        deadline = until;
        // Makes ShowTimeLeft write the texts even if the seconds left equal those shown before.
        shownSeconds = -1;
        plate.Active = !IsFairFight;
        wholeInEventObject.Active = isRunning;
        wholeTeaserObject.Active = !isRunning;
        teaserText.Content = BattleEventExcelManager.Instance.GetDataByID(eventId)?.eventTeaser ?? "";
        // Without a row the icon keeps its last picture.
        if (BattleEventExtendExcelManager.Instance.GetDataByID(eventId) is { } look)
        {
            rewardIcon.Sprite = StaticDataGetter.LoadRewardIconBig(look.rewardIconName);
        }
        ShowTimeLeft(until - TimeControl.GetNowTime());
    }

    private void ShowTimeLeft(TimeSpan left)
    {
        if ((long)left.TotalSeconds == shownSeconds) return;
        shownSeconds = (long)left.TotalSeconds;
        endTimeText.Content = TimeControl.GetTimeFormatShort(left, showZero: true);
        var format = Localizer.GetLocalization("UITextCategory", "BattleEvent_Near");
        nearTimeText.Content = string.Format(format, TimeControl.GetTimeFormatExtremeShort(left, showZero: true));
    }

    private void OnAnswer(GetBattleEventDataResponse response)
    {
        // Passing false prevents an endless exchange when the answer still brings no usable event.
        // After a failed answer the plate stays hidden until UpdateBattleEvent is called anew.
        if (this != null && response.ResultCode.IsGeneralSuccsess()) UpdateBattleEvent(sendUpdateRequestIfNeeded: false);
    }
}

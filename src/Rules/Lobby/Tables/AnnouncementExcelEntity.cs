/*
 * Describes a lobby announcement: its period, images, button and texts. The texts are looked up by
 * contentId at each access, in one category per kind of text. Subtitle and context also pass
 * through TextOf, which fills in the times of a weekly battle event if the article belongs to one.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>An announcement of the lobby.</summary>
[ProtoContract]
public class AnnouncementExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(5)] public int sequence { get; init; }
    [ProtoMember(10)] public DateTime startTime { get; init; }
    [ProtoMember(20)] public DateTime endTime { get; init; }
    [ProtoMember(30)] public string tabImage { get; init; } = "";
    [ProtoMember(40)] public string tabxImage { get; init; } = "";
    [ProtoMember(50)] public string bannerImage { get; init; } = "";
    [ProtoMember(60)] public string contentId { get; init; } = "";
    [ProtoMember(70)] public EButtonFunctionType buttonFunctionType { get; init; }
    [ProtoMember(80)] public string buttonFunctionParam { get; init; } = "";

    public override string ID => id;

    /// <summary>
    /// Taken as it stands, without event times. The list of ongoing announcements leaves out rows
    /// whose title is empty.
    /// </summary>
    public string title => Localizer.GetLocalization("AnnouncementTitle", contentId);
    public string subtitle => TextOf("AnnouncementSubtitle");
    public string context => TextOf("AnnouncementContext");

    /// <summary>An article about a weekly battle event, which pays by the reward of the same name, can name when it opens and closes.</summary>
    private string TextOf(string category)
    {
        var text = Localizer.GetLocalization(category, contentId);
        // The pattern is both the null check and the source of the event's id. An article whose
        // contentId matches no event's rewardId keeps its text unchanged.
        return BattleEventExcelManager.Instance.GetList().Find(battleEvent => battleEvent.rewardId == contentId) is { id: var eventId }
            ? text.WithWeeklyTimes(TimeOf(eventId, EEventOperation.Open), TimeOf(eventId, EEventOperation.Close))
            : text;
    }

    /// <summary>
    /// The next time is counted from now, so the same article can give other times later. An event
    /// without a schedule row for the operation gives the default DateTime, 0001-01-01.
    /// </summary>
    private static DateTime TimeOf(int eventId, EEventOperation operation) => EventScheduleExcelManager.Instance.GetList()
        .Find(row => row.eventId == eventId && row.operation == operation)?.GetNextOperationTime(TimeControl.GetNowTime()) ?? default;
}

public enum EButtonFunctionType
{
    None,
    Battle,
    OpenURL,
}

/*
 * Turns table rows into timed announcements that come before a union activity.
 * GenerateAnnouncement finds the activity by unionActivityID, works out the start of the wanted
 * run and makes one announcement for each countdown, with its text in three languages.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A notice before a union activity starts.</summary>
[ProtoContract]
public class UnionNewsTickerExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(2)] public string unionActivityID { get; init; } = "";
    /// <summary>
    /// Seconds before the start, one entry for each announcement.
    /// </summary>
    [ProtoMember(3)] public List<int> countDownNotify { get; init; } = [];
    /// <summary>
    /// Seconds that each announcement lasts, matched to countDownNotify by position. It may be
    /// shorter; the rest then last DefaultSeconds.
    /// </summary>
    [ProtoMember(4)] public List<int> notifyDuration { get; init; } = [];
    [ProtoMember(5)] public string contentEN { get; init; } = "";
    [ProtoMember(6)] public string contentZH { get; init; } = "";
    [ProtoMember(7)] public string contentCN { get; init; } = "";

    public override string ID => id;

    /// <summary>The text with the whole minutes before the start as {0}.</summary>
    public static string FormattedString(string? text, int secBeforeStart) => string.Format(text ?? "", secBeforeStart / 60);

    /// <summary>The notices before one run of the activity.</summary>
    public List<AnnouncementDBEntity> GenerateAnnouncement(int sequenceValue)
    {
        const int DefaultSeconds = 10;
        // An id without an activity gives an empty list, so callers need no test for null.
        if (UnionActivityExcelManager.Instance.GetDataByID(unionActivityID) is not { } activity) return [];
        // Run 0 starts at startDate itself, and run 2 starts two loopingTime later.
        var start = activity.startDate + activity.loopingTime * sequenceValue;
        // With countdowns 300 and 90 and the single duration 20, the first notice starts 300
        // seconds ahead, lasts 20 and shows 5. The second starts 90 seconds ahead, lasts the
        // default 10 and shows 1, because the division drops the rest.
        return [.. countDownNotify.Select((seconds, i) => new AnnouncementDBEntity
        {
            startTime = start.AddSeconds(-seconds),
            endTime = start.AddSeconds(-seconds + (i < notifyDuration.Count ? notifyDuration[i] : DefaultSeconds)),
            contentCn = FormattedString(contentCN, seconds),
            contentEn = FormattedString(contentEN, seconds),
            contentZh = FormattedString(contentZH, seconds),
        })];
    }
}

public sealed class UnionNewsTickerExcelManager : ExcelManager<UnionNewsTickerExcelManager, UnionNewsTickerExcelEntity, string>;

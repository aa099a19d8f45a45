/*
 * Holds the rewards of login activities and finds them by activity. The manager indexes the rows
 * by activitySubID and, within that, by progress. GetAllRewardByActivitySubID copies the entry
 * found into a new dictionary, which the caller may change; an unknown activity gives an empty
 * one.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A day of a login activity.</summary>
[ProtoContract]
public class LoginNDayRewardExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public string activitySubID { get; init; } = "";
    [ProtoMember(20)] public int progress { get; init; }
    [ProtoMember(30)] public TimeSpan startTime { get; init; }
    [ProtoMember(40)] public TimeSpan endTime { get; init; }
    [ProtoMember(50)] public string RewardID { get; init; } = "";

    public override string ID => id;
}

public sealed class LoginNDayRewardExcelManager : ExcelManager<LoginNDayRewardExcelManager, LoginNDayRewardExcelEntity, string>
{
    /// <summary>
    /// The inner key is the row's progress, not its position: rows with progress 1, 2 and 5 are
    /// found under 1, 2 and 5.
    /// </summary>
    private readonly RowLevels<string, LoginNDayRewardExcelEntity> steps;

    public LoginNDayRewardExcelManager() => steps = LevelsOf(static row => row.activitySubID, static row => row.progress);

    /// <summary>An event's rewards by the number of the day.</summary>
    public Dictionary<int, LoginNDayRewardExcelEntity> GetAllRewardByActivitySubID(string activitySubId) => new(steps.Find(activitySubId) ?? []);
}

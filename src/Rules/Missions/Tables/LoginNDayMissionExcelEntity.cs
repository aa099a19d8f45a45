/*
 * Holds login activities, each with a period and a switch, and filters them. Both filters scan the
 * table and build a new dictionary on each call, so a caller can change the result without
 * changing the table.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A login activity.</summary>
[ProtoContract]
public class LoginNDayMissionExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public string groupID { get; init; } = "";
    [ProtoMember(20)] public string activityID { get; init; } = "";
    [ProtoMember(40)] public DateTime startTime { get; init; }
    [ProtoMember(50)] public DateTime endTime { get; init; }
    [ProtoMember(60)] public EGetLoginNRewardType getRewardType { get; init; }
    [ProtoMember(80)] public bool isEnable { get; init; }

    public override string ID => id;

    public string name => Localizer.GetLocalization("MissionNameCategory", id);
}

public sealed class LoginNDayMissionExcelManager : ExcelManager<LoginNDayMissionExcelManager, LoginNDayMissionExcelEntity, string>
{
    /// <summary>The events that run now, by id.</summary>
    public Dictionary<string, LoginNDayMissionExcelEntity> getNowTimeLoginNActivity()
    {
        var now = TimeControl.GetNowTime();
        // Both ends are exclusive: an event from 10:00 to 12:00 doesn't run at exactly 10:00 or
        // 12:00.
        return GetTable().Where(row => row.Value.isEnable && row.Value.startTime < now && now < row.Value.endTime).ToDictionary();
    }

    /// <summary>
    /// Neither the period nor isEnable is checked, so the result can hold events that don't run
    /// now.
    /// </summary>
    public Dictionary<string, LoginNDayMissionExcelEntity> GetAllSubWithActivityID(string activityId) =>
        GetTable().Where(row => row.Value.activityID == activityId).ToDictionary();
}

public enum EGetLoginNRewardType
{
    AccordingReward,
    AccordingDate,
}

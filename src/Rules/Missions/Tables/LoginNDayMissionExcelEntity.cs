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
}

public sealed class LoginNDayMissionExcelManager : ExcelManager<LoginNDayMissionExcelManager, LoginNDayMissionExcelEntity, string>;

public enum EGetLoginNRewardType
{
    AccordingReward,
    AccordingDate,
}

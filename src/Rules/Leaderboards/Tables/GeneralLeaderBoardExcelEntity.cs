using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A leaderboard of the general panel: what it ranks and when.</summary>
[ProtoContract]
public class GeneralLeaderBoardExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public string connectBoardId { get; init; } = "";
    [ProtoMember(20)] public EGeneralLeaderBoardType leaderboardType { get; init; }
    [ProtoMember(30)] public string param1 { get; init; } = "";
    [ProtoMember(40)] public string param2 { get; init; } = "";
    [ProtoMember(120)] public DateTime displayStartTime { get; init; }
    [ProtoMember(130)] public DateTime displayFinishTime { get; init; }
    [ProtoMember(140)] public DateTime workStartTime { get; init; }
    [ProtoMember(150)] public DateTime workFinishTime { get; init; }
    [ProtoMember(210)] public bool isLoop { get; init; }
    [ProtoMember(220)] public TimeSpan loopTime { get; init; }
    [ProtoMember(310)] public EGeneralLeaderBoardViewerType viewerType { get; init; }
    [ProtoMember(320)] public string localizationID { get; init; } = "";
    [ProtoMember(325)] public string tabIconImage { get; init; } = "";
    [ProtoMember(330)] public string styleID { get; init; } = "";
    [ProtoMember(410)] public string rewardMailId { get; init; } = "";
    [ProtoMember(420)] public string XmlID { get; init; } = "";

    public override string ID => id;
}

public sealed class GeneralLeaderBoardExcelManager : ExcelManager<GeneralLeaderBoardExcelManager, GeneralLeaderBoardExcelEntity, string>;

public enum EGeneralLeaderBoardType
{
    Basic = 0,
    AccumulatePay = 101,
    FirstDayPay = 102,
    Payment = 103,
    MedalCount = 151,
    Party = 152,
    CardLevelAndFragment = 201,
}

public enum EGeneralLeaderBoardViewerType
{
    All,
    HasRecord,
    InRank,
}

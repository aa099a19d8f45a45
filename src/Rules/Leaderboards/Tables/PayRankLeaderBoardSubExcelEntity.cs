using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A board of a payment ranking event. Its rows share the event's ID.</summary>
[ProtoContract]
public class PayRankLeaderBoardSubExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string leaderBoardID { get; init; } = "";
    [ProtoMember(10)] public string subLeaderBoardID { get; init; } = "";
    [ProtoMember(20)] public DateTime startDate { get; init; }
    [ProtoMember(30)] public DateTime endDate { get; init; }

    public override string ID => leaderBoardID;
}

public sealed class PayRankLeaderBoardSubExcelManager : ExcelManager<PayRankLeaderBoardSubExcelManager, PayRankLeaderBoardSubExcelEntity, string>;

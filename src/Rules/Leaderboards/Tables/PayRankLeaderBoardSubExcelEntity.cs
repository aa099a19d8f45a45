using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A board of a payment ranking event. Its rows share the event's ID.</summary>
[ProtoContract, RowsShareIds]
public class PayRankLeaderBoardSubExcelEntity : DataWithID<string>
{
    public const string s_PayRankLeaderBoardCategory = "PayRankLeaderBoardCategory";

    /// <summary>The board that counts for the whole event, and is shown first.</summary>
    public const string PayRank_Accumulate = "PayRank_Accumulate";

    [ProtoMember(1)] public string leaderBoardID { get; init; } = "";
    [ProtoMember(10)] public string subLeaderBoardID { get; init; } = "";
    [ProtoMember(20)] public DateTime startDate { get; init; }
    [ProtoMember(30)] public DateTime endDate { get; init; }

    public override string ID => leaderBoardID;

    public string tabName => Localizer.GetLocalization(s_PayRankLeaderBoardCategory, subLeaderBoardID);
}

public sealed class PayRankLeaderBoardSubExcelManager : ExcelManager<PayRankLeaderBoardSubExcelManager, PayRankLeaderBoardSubExcelEntity, string>
{
    public List<PayRankLeaderBoardSubExcelEntity> GetListByMainID(string mainID) => GetList().FindAll(row => row.leaderBoardID == mainID);
}

/*
 * Gives each payment ranking event its overall period; the event's boards are separate rows that
 * carry the same leaderBoardID.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A payment ranking event.</summary>
[ProtoContract]
public class PayRankLeaderBoardMainExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string leaderBoardID { get; init; } = "";
    [ProtoMember(10)] public DateTime startDate { get; init; }
    [ProtoMember(20)] public DateTime endDate { get; init; }

    public override string ID => leaderBoardID;

    /// <summary>
    /// The first test keeps a row closed when its dates are equal, as when both are unset, or
    /// reversed.
    /// </summary>
    public bool GetIsOpen(DateTime dt) => startDate < endDate && dt.IsInRange(startDate, endDate);
}

public sealed class PayRankLeaderBoardMainExcelManager : ExcelManager<PayRankLeaderBoardMainExcelManager, PayRankLeaderBoardMainExcelEntity, string>;

/*
 * Carries a player's party event state for protobuf; SetRating is the way to change nowElo that
 * keeps maxArenaRank in step.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player's record in the party event.</summary>
[ProtoContract]
public class MultiFFA_PlayerDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int mainkey { get; set; }
    [ProtoMember(30)] public string playerKey { get; set; } = "";
    [ProtoMember(40)] public bool IsActiveRound { get; set; }
    [ProtoMember(50)] public int nowElo { get; set; }
    [ProtoMember(60)] public int thisRoundWinTime { get; set; }
    [ProtoMember(70)] public int thisRoundLoseTime { get; set; }
    [ProtoMember(80)] public DateTime createTimeRoundTime { get; set; }
    [ProtoMember(90)] public int boughtTicketCount { get; set; }
    [ProtoMember(100)] public int maxArenaRank { get; set; }

    public void SetRating(int elo)
    {
        nowElo = elo;
        // The best level only rises. A rating without an arena row counts as level 0, so it
        // changes nothing; with 5 stored, a rating of level 3 leaves 5.
        maxArenaRank = Math.Max(maxArenaRank, ArenaExcelManager.Instance.GetDataByELO(elo, EArenaType.FFA)?.arenaLv ?? 0);
    }
}

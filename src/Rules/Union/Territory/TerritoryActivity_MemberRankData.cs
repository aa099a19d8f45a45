/*
 * Carries a member's key, score and rank in serializable form, taken from a leaderboard item.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A member's standing in their union.</summary>
[ProtoContract]
public class TerritoryActivity_MemberRankData
{
    [ProtoMember(1)] public string playerKey { get; set; } = "";
    [ProtoMember(3)] public long score { get; set; }
    [ProtoMember(4)] public int rank { get; set; }

    public TerritoryActivity_MemberRankData() { }

    public TerritoryActivity_MemberRankData(string playerKey, long score, int rank) => (this.playerKey, this.score, this.rank) = (playerKey, score, rank);

    /// <summary>
    /// Copies the rank as it stands, so the board's ranks must be up to date beforehand; later
    /// changes to the item don't reach this object.
    /// </summary>
    public TerritoryActivity_MemberRankData(TerritoryActivity_PlayerLeaderBoardItem item) : this(item.key, item.score, item.rank) { }
}

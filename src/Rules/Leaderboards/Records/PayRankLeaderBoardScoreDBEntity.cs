/*
 * Stores what a player has on a sub board; PayRank_LeaderBoardItem copies it to rank it.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One player's amount on one sub board of the payment event.</summary>
[ProtoContract]
public class PayRankLeaderBoardScoreDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    /// <summary>
    /// Without a member number it isn't serialized, so a receiver has just the key below.
    /// </summary>
    public PayRankLeaderBoardSubDBEntity? twdLeaderBoardSubDBEntity { get; set; }
    [ProtoMember(20)] public int twdLeaderBoardSubKey { get; set; }
    public PlayerDBEntity? player { get; set; }
    [ProtoMember(30)] public string playerKey { get; set; } = "";
    [ProtoMember(40)] public DateTime refreshTime { get; set; }
    [ProtoMember(50)] public long score { get; set; }
}

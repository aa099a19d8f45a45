/*
 * Keeps the rows of a friends' board and the player's own row, tied to one run by
 * singleBattleDBEntityKey.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>The friends' board as the player last saw it.</summary>
[ProtoContract]
public class SN_LeaderBoard_ForClient_Cache
{
    [ProtoMember(1)] public int singleBattleDBEntityKey { get; set; }
    [ProtoMember(10)] public List<LeaderBoard_ToClient_SingleData> SNLeaderBoardData { get; set; } = [];
    [ProtoMember(20)] public LeaderBoard_ToClient_SingleData? selfData { get; set; }

    public SN_LeaderBoard_ForClient_Cache() { }

    /// <summary>
    /// Stores the given list itself, so later changes to rows by the caller show up here too.
    /// </summary>
    public SN_LeaderBoard_ForClient_Cache(int eventKey, List<LeaderBoard_ToClient_SingleData> rows, LeaderBoard_ToClient_SingleData? own) =>
        (singleBattleDBEntityKey, SNLeaderBoardData, selfData) = (eventKey, rows, own);
}

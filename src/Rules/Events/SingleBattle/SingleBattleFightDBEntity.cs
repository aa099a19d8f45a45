/*
 * Records one fight with its score and replay keys; SingleBattle_LeaderBoardItem copies the
 * player, score and both record keys from it.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player's fight in a run of the scored event.</summary>
[ProtoContract]
public class SingleBattleFightDBEntity
{
    [ProtoMember(10)] public int mainKey { get; set; }
    [ProtoMember(20)] public DateTime fightTime { get; set; }
    [ProtoMember(30)] public string playerKey { get; set; } = "";
    /// <summary>
    /// Passed on as battleRecordKey, where -1 stands for no replay.
    /// </summary>
    [ProtoMember(40)] public int recordKey { get; set; }
    [ProtoMember(50)] public int recordPlayerKey { get; set; }
    [ProtoMember(60)] public long score { get; set; }
    [ProtoMember(70)] public bool isInLeaderboard { get; set; }
    [ProtoMember(80)] public bool isRecordOutOfTime { get; set; }
}

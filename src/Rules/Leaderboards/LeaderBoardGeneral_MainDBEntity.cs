/*
 * Carries one period of a general leaderboard as plain data: its table row and sequence, its
 * display and work windows, and its reward flag.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One period of a general leaderboard.</summary>
[ProtoContract]
public class LeaderBoardGeneral_MainDBEntity
{
    /// <summary>
    /// The member numbers identify the fields in serialized data, so changing one makes existing
    /// data unreadable for that field.
    /// </summary>
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string excelId { get; set; } = "";
    [ProtoMember(30)] public int sequence { get; set; }
    [ProtoMember(120)] public DateTime display_start_time { get; set; }
    [ProtoMember(130)] public DateTime display_finish_time { get; set; }
    [ProtoMember(140)] public DateTime work_start_time { get; set; }
    [ProtoMember(150)] public DateTime work_finish_time { get; set; }
    [ProtoMember(160)] public bool hasGenerateRewardDB { get; set; }
}

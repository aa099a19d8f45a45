/*
 * Records whether a player likes a stored battle, with the flag and the time of the choice. The
 * constructor stamps that time; setting like afterwards doesn't move it, so lastChangeTime has to
 * be set along with it.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player likes a stored battle.</summary>
[ProtoContract]
public class BattleRecordLikeDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public int recordKey { get; set; }
    [ProtoMember(40)] public bool like { get; set; }
    [ProtoMember(50)] public DateTime lastChangeTime { get; set; }

    public BattleRecordLikeDBEntity() { }

    public BattleRecordLikeDBEntity(string playerKey, int recordKey, bool like)
    {
        PlayerKey = playerKey;
        this.recordKey = recordKey;
        this.like = like;
        lastChangeTime = TimeControl.GetNowTime();
    }
}

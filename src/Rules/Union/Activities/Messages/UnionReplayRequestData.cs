/*
 * Identifies a replay by the key of a member's record, with the activity's key as an optional
 * addition that defaults to 0.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UnionReplayRequestData
{
    [ProtoMember(10)] public int unionShopActMemberRecordKey;
    [ProtoMember(20)] public int unionActKey;

    public UnionReplayRequestData() { }

    public UnionReplayRequestData(int unionShopActMemberRecordKey, int unionActKey = 0)
    {
        this.unionShopActMemberRecordKey = unionShopActMemberRecordKey;
        this.unionActKey = unionActKey;
    }
}

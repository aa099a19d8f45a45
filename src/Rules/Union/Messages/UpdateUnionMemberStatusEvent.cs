/*
 * Carries the data of one union member as an event with a result code. The data is null when the
 * sender gives only the code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdateUnionMemberStatusEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public UnionMemberData? memberData;

    public UpdateUnionMemberStatusEvent() { }

    public UpdateUnionMemberStatusEvent(GameOPResultCode result, UnionMemberData? memberData = null)
    {
        Result = result;
        this.memberData = memberData;
    }

    public override int Code => (int)RelayEventCode.UpdateUnionMemberStatusEvent;
}

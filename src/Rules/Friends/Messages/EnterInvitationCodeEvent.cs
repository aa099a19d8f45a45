/*
 * Event about an entered invitation code. Its number comes from RelayEventCode, whereas the
 * request and response of similar name use RelayOperationCode.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class EnterInvitationCodeEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public int i;

    public EnterInvitationCodeEvent() { }

    public EnterInvitationCodeEvent(GameOPResultCode result, int i = 0)
    {
        Result = result;
        this.i = i;
    }

    public override int Code => (int)RelayEventCode.EnterInvitationCodeOperation;
}

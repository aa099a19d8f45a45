/*
 * Reports the outcome of an entered invitation code as an event, numbered from RelayEventCode
 * rather than RelayOperationCode.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class InputInvitationCodeEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public InputInvitationCodeEvent() { }

    public InputInvitationCodeEvent(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayEventCode.InputInvitationCodeEvent;
}

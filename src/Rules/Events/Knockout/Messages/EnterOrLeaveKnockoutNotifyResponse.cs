/*
 * Answers a request to enter or leave the knockout notifications with nothing but a result code,
 * under the same operation code as that request.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class EnterOrLeaveKnockoutNotifyResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;

    public EnterOrLeaveKnockoutNotifyResponse() { }

    public EnterOrLeaveKnockoutNotifyResponse(GameOPResultCode resultCode) => this.resultCode = resultCode;

    public override int Code => (int)RelayOperationCode.EnterOrLeaveKnockoutNotifyOperation;
}

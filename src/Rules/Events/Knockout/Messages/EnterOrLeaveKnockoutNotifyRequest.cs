/*
 * Tells the relay whether the client enters (true) or leaves (false) the knockout notifications,
 * under the operation code its response shares.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class EnterOrLeaveKnockoutNotifyRequest : RequestBase
{
    [ProtoMember(10)] public bool isEnter;

    public EnterOrLeaveKnockoutNotifyRequest() { }

    public EnterOrLeaveKnockoutNotifyRequest(bool isEnter) => this.isEnter = isEnter;

    public override int Code => (int)RelayOperationCode.EnterOrLeaveKnockoutNotifyOperation;
}

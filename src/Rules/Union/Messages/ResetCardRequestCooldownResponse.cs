/*
 * Answers ResetCardRequestCooldownRequest with a result code; neither the price nor the new ask
 * time is part of the reply.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ResetCardRequestCooldownResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public ResetCardRequestCooldownResponse() { }

    public ResetCardRequestCooldownResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.ResetCardRequestCooldownOperation;
}

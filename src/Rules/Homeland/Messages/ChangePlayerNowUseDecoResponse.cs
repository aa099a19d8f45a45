/*
 * Reports the outcome of a layout edit as a single result code, under the same operation Code as
 * the request.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangePlayerNowUseDecoResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public ChangePlayerNowUseDecoResponse() { }

    public ChangePlayerNowUseDecoResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.ChangePlayerNowUseDecoOperation;
}

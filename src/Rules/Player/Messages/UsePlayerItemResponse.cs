/*
 * Reports the outcome of UsePlayerItemRequest as a result code, without the item or its remaining
 * number.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UsePlayerItemResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;

    public UsePlayerItemResponse() { }

    public UsePlayerItemResponse(GameOPResultCode result) => this.result = result;

    public override int Code => (int)RelayOperationCode.UsePlayerItemOperation;
}

/*
 * Confirms the report of a seen slot with a result code only, under the request's own operation
 * code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ShopSlotInfoIsSeenResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;

    public ShopSlotInfoIsSeenResponse() { }

    public ShopSlotInfoIsSeenResponse(GameOPResultCode result) => this.result = result;

    public override int Code => (int)RelayOperationCode.ShopSlotInfoIsSeenOperation;
}

/*
 * Confirms the report of a seen shop group with a result code only, under the request's own
 * operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ShopMainIsSeenResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;

    public ShopMainIsSeenResponse() { }

    public ShopMainIsSeenResponse(GameOPResultCode result) => this.result = result;

    public override int Code => (int)RelayOperationCode.ShopMainIsSeenOperation;
}

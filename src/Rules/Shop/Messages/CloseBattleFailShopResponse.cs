/*
 * Reports how closing the shop went by its result code alone, under the same operation code as the
 * request.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CloseBattleFailShopResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;

    public CloseBattleFailShopResponse() { }

    public CloseBattleFailShopResponse(GameOPResultCode result) => this.result = result;

    public override int Code => (int)RelayOperationCode.CloseBattleFailShopOperation;
}

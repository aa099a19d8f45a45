/*
 * Asks to close the shop with the given id; the empty constructor is there for protobuf-net to
 * read the message.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CloseBattleFailShopRequest : RequestBase
{
    [ProtoMember(10)] public string? shopId;

    public CloseBattleFailShopRequest() { }

    public CloseBattleFailShopRequest(string? shopId) => this.shopId = shopId;

    public override int Code => (int)RelayOperationCode.CloseBattleFailShopOperation;
}

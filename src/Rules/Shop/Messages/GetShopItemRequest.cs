/*
 * Asks for the shops; it has no fields beyond the base's.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetShopItemRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.GetShopItemOperation;
}

/*
 * Signals by its operation code alone, with no fields added.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetNewSharedUnionGiftRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.GetNewSharedUnionGiftOperation;
}

/*
 * Adds no fields, so it states no price in diamonds.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ResetCardRequestCooldownRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.ResetCardRequestCooldownOperation;
}

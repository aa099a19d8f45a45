/*
 * Asks which players are online; it needs no parameters.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetCurrentOnlinePlayerRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.GetCurrentOnlinePlayerOperation;
}

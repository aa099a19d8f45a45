/*
 * Asks to cancel matchmaking; the operation code says it all.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CancelMatchmakingRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.CancelMatchmakingOperation;
}

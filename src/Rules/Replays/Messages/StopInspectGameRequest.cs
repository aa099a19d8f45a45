/*
 * Request to stop watching, with no members of its own.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class StopInspectGameRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.StopInspectGameOperation;
}

/*
 * Asks for the log without adding any fields or filters.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetUnionLogRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.GetUnionLogOperation;
}

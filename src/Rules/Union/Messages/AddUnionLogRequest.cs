/*
 * Sends one log entry; the ProtoInclude numbers on UnionLogData let its concrete type survive the
 * trip.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class AddUnionLogRequest : RequestBase
{
    [ProtoMember(10)] public UnionLogData? logData;

    public AddUnionLogRequest() { }

    public AddUnionLogRequest(UnionLogData? logData) => this.logData = logData;

    public override int Code => (int)RelayOperationCode.AddUnionLogOperation;
}

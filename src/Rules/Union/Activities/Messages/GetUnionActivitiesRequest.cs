/*
 * Asks for the union's activities; queryHistory is false unless it is set.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetUnionActivitiesRequest : RequestBase
{
    [ProtoMember(1)] public bool queryHistory;

    public GetUnionActivitiesRequest() { }

    public GetUnionActivitiesRequest(bool queryHistory) => this.queryHistory = queryHistory;

    public override int Code => (int)RelayOperationCode.GetUnionActivitiesOperation;
}

/*
 * Request for the list entries of several battles at once, chosen by their record keys.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetSimpleReplayListRequest : RequestBase
{
    [ProtoMember(10)] public List<int>? battleRecordKey;

    public GetSimpleReplayListRequest() { }

    public GetSimpleReplayListRequest(List<int>? battleRecordKey) => this.battleRecordKey = battleRecordKey;

    public override int Code => (int)RelayOperationCode.GetSimpleReplayListOperation;
}

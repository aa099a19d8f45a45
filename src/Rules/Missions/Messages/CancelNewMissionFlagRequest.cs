/*
 * Carries the mission ids of a cancel-flag call, under the same operation code as its response.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CancelNewMissionFlagRequest : RequestBase
{
    [ProtoMember(10)] public List<int>? missionIDList;

    /// <summary>
    /// protobuf-net creates the object through this constructor before filling its members.
    /// </summary>
    public CancelNewMissionFlagRequest() { }

    public CancelNewMissionFlagRequest(List<int>? missionIDList) => this.missionIDList = missionIDList;

    public override int Code => (int)RelayOperationCode.CancelNewMissionFlagOperation;
}

/*
 * Asks for a normal mission to be completed, naming it by key; protobuf-net creates the message
 * through the parameterless constructor before filling it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CompleteNormalMissionRequest : RequestBase
{
    [ProtoMember(10)] public int missionKey;

    public CompleteNormalMissionRequest() { }

    public CompleteNormalMissionRequest(int missionKey) => this.missionKey = missionKey;

    public override int Code => (int)RelayOperationCode.CompleteNormalMissionOperation;
}

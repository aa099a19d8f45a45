/*
 * Asks for a point mission to be completed, naming it by key; protobuf-net reads it through the
 * parameterless constructor and the tagged field.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CompletePointMissionRequest : RequestBase
{
    [ProtoMember(10)] public int missionKey;

    public CompletePointMissionRequest() { }

    public CompletePointMissionRequest(int missionKey) => this.missionKey = missionKey;

    public override int Code => (int)RelayOperationCode.CompletePointMissionOperation;
}

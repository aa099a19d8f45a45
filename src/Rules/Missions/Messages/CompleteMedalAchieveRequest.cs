/*
 * Names by key the medal achievement to complete; the parameterless constructor is there for
 * protobuf-net to create the message when reading.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CompleteMedalAchieveRequest : RequestBase
{
    [ProtoMember(10)] public int missionKey;

    public CompleteMedalAchieveRequest() { }

    public CompleteMedalAchieveRequest(int missionKey) => this.missionKey = missionKey;

    public override int Code => (int)RelayOperationCode.CompeleteMedalAchieveOperation;
}

/*
 * Asks for a daily free mission to be completed, naming it by key; protobuf-net uses the
 * parameterless constructor to create the message when reading.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CompleteDailyFreeMissionRequest : RequestBase
{
    [ProtoMember(10)] public int missionKey;

    public CompleteDailyFreeMissionRequest() { }

    public CompleteDailyFreeMissionRequest(int missionKey) => this.missionKey = missionKey;

    public override int Code => (int)RelayOperationCode.CompleteDailyFreeMissionOperation;
}

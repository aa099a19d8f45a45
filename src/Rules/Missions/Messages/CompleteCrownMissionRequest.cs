/*
 * Names the one mission to complete by its key, which the response has a field for as well.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CompleteCrownMissionRequest : RequestBase
{
    [ProtoMember(10)] public int missionKey;

    public CompleteCrownMissionRequest() { }

    public CompleteCrownMissionRequest(int missionKey) => this.missionKey = missionKey;

    public override int Code => (int)RelayOperationCode.CompleteCrownMissionOperation;
}

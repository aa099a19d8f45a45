/*
 * Asks for the territory activity with the given key. createStageDB stays false unless the caller
 * sets it, so the short form of the constructor leaves it off.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetTerritoryActivityRequest : RequestBase
{
    [ProtoMember(1)] public int activityKey;
    [ProtoMember(2)] public bool createStageDB;

    public GetTerritoryActivityRequest() { }

    public GetTerritoryActivityRequest(int activityKey, bool createStageDB = false)
    {
        this.activityKey = activityKey;
        this.createStageDB = createStageDB;
    }

    public override int Code => (int)RelayOperationCode.GetTerritoryActivityOperation;
}

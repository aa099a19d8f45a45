/*
 * Asks for a union's standings in one run of an activity.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetTerritoryUnionRecordRequest : RequestBase
{
    /// <summary>
    /// The member numbers start at 2. They identify the fields in the serialized data, so
    /// renumbering them would break peers that use the present ones.
    /// </summary>
    [ProtoMember(2)] public int activityKey;
    [ProtoMember(3)] public int unionKey;

    public GetTerritoryUnionRecordRequest() { }

    public GetTerritoryUnionRecordRequest(int activityKey, int unionKey = 0)
    {
        this.activityKey = activityKey;
        this.unionKey = unionKey;
    }

    public override int Code => (int)RelayOperationCode.GetTerritoryUnionRecordOperation;
}

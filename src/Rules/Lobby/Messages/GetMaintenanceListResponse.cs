/*
 * Returns the maintenance rows with a result code; a result given without a list leaves
 * maintenanceList null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetMaintenanceListResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public List<MaintenanceExcelEntity>? maintenanceList;

    /// <summary>
    /// Needed for deserialization, which starts from an empty object and then sets the members.
    /// </summary>
    public GetMaintenanceListResponse() { }

    public GetMaintenanceListResponse(GameOPResultCode result, List<MaintenanceExcelEntity>? maintenanceList = null)
    {
        Result = result;
        this.maintenanceList = maintenanceList;
    }

    public override int Code => (int)RelayOperationCode.GetMaintenanceListOperation;
}

/*
 * Asks for the maintenance list, identified by its code alone.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetMaintenanceListRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.GetMaintenanceListOperation;
}

/*
 * Asks for a daily privilege gift by priceID and optionally functionID. Its response returns the
 * same Code, so that number names the operation, not the direction.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PrivilegeGetDailyDiamondRequest : RequestBase
{
    [ProtoMember(5)] public string? priceID;
    [ProtoMember(10)] public string? functionID;

    /// <summary>
    /// Protobuf creates the empty object first and then fills in the fields.
    /// </summary>
    public PrivilegeGetDailyDiamondRequest() { }

    public PrivilegeGetDailyDiamondRequest(string? priceID, string? functionID = null)
    {
        this.priceID = priceID;
        this.functionID = functionID;
    }

    public override int Code => (int)RelayOperationCode.PrivilegeGetDailyDiamondOperation;
}

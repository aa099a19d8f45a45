/*
 * Asks for the listed kinds of table data to be reloaded, under the operation code that
 * ReloadExcelResponse shares.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReloadExcelRequest : RequestBase
{
    [ProtoMember(10)] public List<ReloadExcelType>? reloadExcelTypes;

    public ReloadExcelRequest() { }

    public ReloadExcelRequest(List<ReloadExcelType>? reloadExcelTypes) => this.reloadExcelTypes = reloadExcelTypes;

    public override int Code => (int)RelayOperationCode.ReloadExcelOperation;
}

/// <summary>
/// These numbers go on the wire, so a member has to keep its value; 3 is unassigned.
/// </summary>
public enum ReloadExcelType
{
    ParamExcelEntity = 0,
    EventRelated = 1,
    AutoMail = 2,
    PvPFairFight = 4,
}

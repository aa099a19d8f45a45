/*
 * Stores the reply to a wrong input under the actionID that the allowed inputs carry, through
 * which those rows look up both the flag and the result code.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What a guided step answers to any other input.</summary>
[ProtoContract]
public class CustomFightWrongMesExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int actionID { get; init; }
    [ProtoMember(5)] public bool useCustomResultCode { get; init; }
    [ProtoMember(10)] public GameOPResultCode wrongMessageResultCode { get; init; }

    public override int ID => actionID;
}

public sealed class CustomFightWrongMesExcelManager : ExcelManager<CustomFightWrongMesExcelManager, CustomFightWrongMesExcelEntity, int>;

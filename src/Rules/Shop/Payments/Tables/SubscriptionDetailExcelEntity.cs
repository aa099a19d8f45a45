/*
 * Holds two integers, two floats and two strings for each functionID, so what a parameter means is
 * up to the code that reads the row.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The numbers of a privilege.</summary>
[ProtoContract]
public class SubscriptionDetailExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string functionID { get; init; } = "";
    /// <summary>
    /// A number missing from the data reads as 0, just like a zero that was entered.
    /// </summary>
    [ProtoMember(10)] public int intParam1 { get; init; }
    [ProtoMember(11)] public int intParam2 { get; init; }
    [ProtoMember(15)] public float floatParam1 { get; init; }
    [ProtoMember(16)] public float floatParam2 { get; init; }
    [ProtoMember(20)] public string stringParam1 { get; init; } = "";
    [ProtoMember(21)] public string stringParam2 { get; init; } = "";

    public override string ID => functionID;
}

public sealed class SubscriptionDetailExcelManager : ExcelManager<SubscriptionDetailExcelManager, SubscriptionDetailExcelEntity, string>;

using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One display action of a stored battle.</summary>
[ProtoContract]
public class BattleRecordDaDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int recordKey { get; set; }
    [ProtoMember(30)] public int index { get; set; }
    /// <summary>With its namespace.</summary>
    [ProtoMember(40)] public string className { get; set; } = "";
    [ProtoMember(45)] public int turn { get; set; }
    // Each action class defines the meaning of the parameters.
    [ProtoMember(50)] public int intParam1 { get; set; }
    [ProtoMember(60)] public int intParam2 { get; set; }
    [ProtoMember(70)] public int intParam3 { get; set; }
    [ProtoMember(80)] public int intParam4 { get; set; }
    [ProtoMember(90)] public string otherParam1 { get; set; } = "";
    [ProtoMember(100)] public string otherParam2 { get; set; } = "";
}

using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A set of rules by which a computer player decides.</summary>
[ProtoContract]
public class AI_RuleBaseExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public string actLimit { get; init; } = "";

    public override string ID => id;
}

public sealed class AI_RuleBaseExcelManager : ExcelManager<AI_RuleBaseExcelManager, AI_RuleBaseExcelEntity, string>;

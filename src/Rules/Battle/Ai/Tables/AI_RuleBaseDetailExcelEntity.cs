using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>One rule: the states that must hold and the action to take then.</summary>
[ProtoContract]
public class AI_RuleBaseDetailExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string ruleBaseAIId { get; init; } = "";
    [ProtoMember(10)] public int priority { get; init; }
    [ProtoMember(20)] public List<string> state { get; init; } = [];
    [ProtoMember(30)] public string action { get; init; } = "";
    [ProtoMember(40)] public int coolDown { get; init; }

    public override string ID => $"{ruleBaseAIId}_{priority}";
}

public sealed class AI_RuleBaseDetailExcelManager : ExcelManager<AI_RuleBaseDetailExcelManager, AI_RuleBaseDetailExcelEntity, string>;

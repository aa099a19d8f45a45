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

    /// <summary>The states that must hold; IDs without a row are left out.</summary>
    public List<AI_RuleBaseStateExcelEntity> GetStateExcelList() =>
        [.. state.Select(AI_RuleBaseStateExcelManager.Instance.GetDataByID).OfType<AI_RuleBaseStateExcelEntity>()];

    public AI_RuleBaseActionExcelEntity? GetActionExcel() => AI_RuleBaseActionExcelManager.Instance.GetDataByID(action);
}

using ProtoBuf;

namespace ZarnGame;

/// <summary>What counts for missions and achievements: what was done, how often, with what.</summary>
[ProtoContract]
public class BattleConclusion_Mission(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    [ProtoMember(10)] public List<MorviaTuple<EMissionRuleType, int, string>> attendProgress = [];
    [ProtoMember(20)] public List<MorviaTuple<EMissionRuleType, int, string>> attendAchieveProgress = [];

    public BattleConclusion_Mission() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.Mission;
}

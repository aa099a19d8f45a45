/*
 * Carries mission and achievement progress as two flat lists, which absorbStoreProgress builds
 * from nested tables of rule, text and count.
 */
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

    /// <summary>
    /// Replaces both lists, so a second call discards what the first one stored. A null table gives
    /// an empty list.
    /// </summary>
    public void absorbStoreProgress(
        Dictionary<EMissionRuleType, Dictionary<string, int>>? storeProgress, Dictionary<EMissionRuleType, Dictionary<string, int>>? storeAchieveProgress)
    {
        attendProgress = Parse(storeProgress);
        attendAchieveProgress = Parse(storeAchieveProgress);
    }

    /// <summary>
    /// Flattens the nested table into one tuple per inner entry, with the count before the text:
    /// rule R with {"a": 2, "b": 1} becomes (R, 2, "a") and (R, 1, "b").
    /// </summary>
    private static List<MorviaTuple<EMissionRuleType, int, string>> Parse(Dictionary<EMissionRuleType, Dictionary<string, int>>? progress) =>
    [
        .. (progress ?? []).SelectMany(static rule =>
            rule.Value.Select(count => new MorviaTuple<EMissionRuleType, int, string>(rule.Key, count.Value, count.Key))),
    ];
}

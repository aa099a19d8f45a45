/*
 * Carries rival records under integer keys as a conclusion item of kind PastRivals; without new
 * rivals the table is empty, not null.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>New recent opponents.</summary>
[ProtoContract]
public class BattleConclusion_PastRivals(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    [ProtoMember(10)] public Dictionary<int, PastBattleRivalsDBEntity> rivals = [];

    public BattleConclusion_PastRivals() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.PastRivals;
}

/*
 * Collects rating changes in one table as a conclusion item of kind ELO; the table is empty until
 * it is filled.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Everybody's change of rating, by account.</summary>
[ProtoContract]
public class BattleConclusion_ELO(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    [ProtoMember(110)] public Dictionary<string, PlayerELOChange> eloTable = [];

    public BattleConclusion_ELO() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.ELO;
}

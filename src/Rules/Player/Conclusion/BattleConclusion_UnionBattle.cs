/*
 * Marks a union battle by its kind and the parameters given to the base class; it adds no data of
 * its own.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A fight of the union's shopping event.</summary>
[ProtoContract]
public class BattleConclusion_UnionBattle(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    public BattleConclusion_UnionBattle() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.UnionBattle;
}

/*
 * Carries the update of a single battle as a conclusion item of kind SingleBattle; the update is
 * null until it is set.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A fight of the scored event.</summary>
[ProtoContract]
public class BattleConclusion_SingleBattle(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    [ProtoMember(10)] public UpdateSingleBattleData? updateSingleBattleData;

    public BattleConclusion_SingleBattle() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.SingleBattle;
}

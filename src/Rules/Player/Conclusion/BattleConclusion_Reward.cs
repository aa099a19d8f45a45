/*
 * Carries the final reward and the battle event data as a conclusion item of kind Reward.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>What the player is given at once.</summary>
[ProtoContract]
public class BattleConclusion_Reward(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    /// <summary>
    /// Both parts are nullable and independent, so test them separately.
    /// </summary>
    [ProtoMember(110)] public FinalRewardData? finalRewardData;
    [ProtoMember(120)] public BattleEventData? battleEventData;

    public BattleConclusion_Reward() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.Reward;
}

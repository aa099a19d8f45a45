/*
 * Wraps the player's fair-fight record as a conclusion item of kind FairBattle.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>The player's round of the fair-fight event.</summary>
[ProtoContract]
public class BattleConclusion_FairBattle(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    /// <summary>
    /// Starts as a blank record, so code that fills a new item can set its members directly.
    /// </summary>
    [ProtoMember(10, IsRequired = true)] public PvPFairFightPlayerMainDBEntity fairPlayer = new();

    public BattleConclusion_FairBattle() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.FairBattle;
}

/*
 * Carries the player's win, tie or loss as a conclusion item of kind NormalWinLose.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Whether the player has won.</summary>
[ProtoContract]
public class BattleConclusion_NormalWinLose(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    /// <summary>
    /// Lose is zero, so an unset field reads as a loss.
    /// </summary>
    [ProtoMember(110)] public EBattleResult normalWinLose;

    public BattleConclusion_NormalWinLose() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.NormalWinLose;
}

/*
 * Carries the result code and game mode as one conclusion item of kind Basic; both fields stay at
 * their enum's zero value until set.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>How and in which mode the battle ended.</summary>
[ProtoContract]
public class BattleConclusion_Basic(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    [ProtoMember(110)] public GameOPResultCode result;
    [ProtoMember(120)] public EGameMode gameMode;

    public BattleConclusion_Basic() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.Basic;
}

using ProtoBuf;

namespace ZarnGame;

/// <summary>A match of the tournament is over. The code stays with the server.</summary>
[ProtoContract]
public class BattleConclusion_Knockout(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    public GameOPResultCode resultCode;

    public BattleConclusion_Knockout() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.Knockout;
}

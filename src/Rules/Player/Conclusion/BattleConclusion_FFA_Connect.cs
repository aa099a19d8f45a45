/*
 * Wraps the player's party event record as a conclusion item of kind FFA_Connect.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>The player's record of the party event.</summary>
[ProtoContract]
public class BattleConclusion_FFA_Connect(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    /// <summary>
    /// Starts as a blank record, so readers of a new item need no null test.
    /// </summary>
    [ProtoMember(10, IsRequired = true)] public MultiFFA_PlayerDBEntity ffaPlayer = new();

    public BattleConclusion_FFA_Connect() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.FFA_Connect;
}

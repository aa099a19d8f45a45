/*
 * Carries a number per card in an integer table, as a conclusion item.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>How often each card was used.</summary>
[ProtoContract]
public class BattleConclusion_UpdateCard(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    [ProtoMember(110)] public Dictionary<int, int> cardExpertPointTable = [];

    public BattleConclusion_UpdateCard() : this(null) { }

    /// <summary>
    /// The kind is named UpdateCardWeight, although the class is named UpdateCard.
    /// </summary>
    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.UpdateCardWeight;
}

/*
 * Holds the player's campaign record as a conclusion item of kind Campaign; the record is null
 * until somebody sets it.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>How the player has done in the campaign.</summary>
[ProtoContract]
public class BattleConclusion_Campaign(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    [ProtoMember(110)] public PlayerCampaignDBEntity? playerCampaign;

    public BattleConclusion_Campaign() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.Campaign;
}

/*
 * Delivers new shop records by string key as a conclusion item of kind UpdateArenaAndShop; the
 * table is empty when there are none.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>The shops of a new arena.</summary>
[ProtoContract]
public class BattleConclusion_UpdateArenaAndShop(HashSet<EBattleConclusionParam>? parameters) : BattleConclusionItemBase(parameters)
{
    [ProtoMember(10)] public Dictionary<string, ShopMainDBEntity> newShops = [];

    public BattleConclusion_UpdateArenaAndShop() : this(null) { }

    public override EBattleConclusionType battleConclusionType => EBattleConclusionType.UpdateArenaAndShop;
}

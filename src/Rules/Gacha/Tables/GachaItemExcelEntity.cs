/*
 * Stores one gacha row, whose id is built from its own fields.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What a gacha may give.</summary>
[ProtoContract]
public partial class GachaItemExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string GachaID { get; init; } = "";
    [ProtoMember(10)] public string GachaItemIDFormat { get; init; } = "";
    [ProtoMember(15)] public string GachaItemPrefabName { get; init; } = "";
    [ProtoMember(17)] public EGachaEggRarity GachaEggRarity { get; init; }
    [ProtoMember(20)] public FinalRewardType GachaRewardType { get; init; }
    [ProtoMember(30)] public string itemName { get; init; } = "";
    [ProtoMember(40)] public int quantity { get; init; }
    /// <summary>
    /// A relative weight, not a percentage: 1 beside 3 means a quarter.
    /// </summary>
    [ProtoMember(50)] public float probability { get; init; }
    [ProtoMember(60)] public bool isPickUpItem { get; init; }

    /// <summary>
    /// The format "{0}_{2}" turns gacha "g1" and item "7" into "g1_7"; fields that it omits cannot
    /// tell rows apart.
    /// </summary>
    public override string ID => string.Format(GachaItemIDFormat, GachaID, GachaRewardType, itemName, quantity);
}

public enum EGachaEggRarity
{
    GachaEgg_N,
    GachaEgg_R,
    GachaEgg_SR,
    GachaEgg_SSR,
}

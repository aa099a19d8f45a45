/*
 * Holds one multiplier for each pair of multiplierId and level.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>How an item's quantity grows with a level.</summary>
[ProtoContract]
public class ShopQuantityExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string multiplierId { get; init; } = "";
    [ProtoMember(10)] public EShopQuantityMultiplierType multiplyType { get; init; }
    [ProtoMember(20)] public int levelIndex { get; init; }
    [ProtoMember(30)] public float multiplier { get; init; }

    /// <summary>
    /// ShopQuantityExcelManager.GetExcel builds the same text to find a row, so both must change
    /// together: "gold" at level 3 is "gold_3".
    /// </summary>
    public override string ID => $"{multiplierId}_{levelIndex}";
}

public enum EShopQuantityMultiplierType
{
    OriginalValue,
    ByArenaLv,
    ByPlayerLv,
}

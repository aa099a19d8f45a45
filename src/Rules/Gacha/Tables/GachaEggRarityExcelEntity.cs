/*
 * Finds the egg image for an egg type and a rarity through an id joined from both.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The egg in which an item of a rarity comes.</summary>
[ProtoContract]
public class GachaEggRarityExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string GachaEggTypeID { get; init; } = "";
    [ProtoMember(10)] public EGachaEggRarity GachaEggRarity { get; init; }
    [ProtoMember(20)] public string GachaEggRarityImage { get; init; } = "";

    public override string ID => $"{GachaEggTypeID}_{GachaEggRarity}";
}

public sealed class GachaEggRarityExcelManager : ExcelManager<GachaEggRarityExcelManager, GachaEggRarityExcelEntity, string>
{
    /// <summary>
    /// Takes the egg type's id, not the gacha's. The key, such as "box_GachaEgg_SR", must be built
    /// just as in ID.
    /// </summary>
    public GachaEggRarityExcelEntity? GetDataByGachaMainIdAndEggRarity(string eggTypeId, EGachaEggRarity rarity) => GetDataByID($"{eggTypeId}_{rarity}");
}

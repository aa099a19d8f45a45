/*
 * Describes a rarity's look and its price in pieces. Decorations reach their row through the name
 * of their EDecoRarity value, and DecoPieceCombineGOP reads the price from it.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A rarity of decorations.</summary>
[ProtoContract]
public class HomeLandDecoRarityExcelEntity : DataWithID<string>
{
    /// <summary>
    /// Must equal the name of the EDecoRarity value, such as "SSR", or decoRarityExcel finds no
    /// row.
    /// </summary>
    [ProtoMember(1)] public string decoRarityID { get; init; } = "";
    [ProtoMember(10)] public EDecoRarity decoRarity { get; init; }
    /// <summary>
    /// Pieces for one decoration: at 20, three decorations cost 60.
    /// </summary>
    [ProtoMember(20)] public int requirNum { get; init; }
    [ProtoMember(30)] public string flagImg { get; init; } = "";
    [ProtoMember(31)] public string frameImg { get; init; } = "";
    [ProtoMember(32)] public string backgroundImg { get; init; } = "";
    [ProtoMember(40)] public string pieceBackImg1 { get; init; } = "";
    [ProtoMember(50)] public string pieceBackImg2 { get; init; } = "";
    [ProtoMember(60)] public string gachaImg { get; init; } = "";
    [ProtoMember(70)] public string rarityColor { get; init; } = "";
    [ProtoMember(80)] public string rarityParticalPrefab { get; init; } = "";

    public override string ID => decoRarityID;

    /// <summary>
    /// The enum name is the text key, so SR looks up "SR".
    /// </summary>
    public string rarityName => Localizer.GetLocalization("UIHomeLandDesc", $"{decoRarity}");
}

public sealed class HomeLandDecoRarityExcelManager : ExcelManager<HomeLandDecoRarityExcelManager, HomeLandDecoRarityExcelEntity, string>;

/*
 * Describes a decoration: its size in cells, its images and texts, and its type and rarity, which
 * lead to further tables. The type's row gives the layer and the rarity's row the price in pieces.
 * The geometry methods convert between the corner that is stored and the middle, both by way of
 * the footprint for the given facing.
 */
using System.Numerics;
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A decoration.</summary>
[ProtoContract]
public class HomeLandFacilityExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string DecoID { get; init; } = "";
    [ProtoMember(10)] public int Width { get; init; }
    [ProtoMember(20)] public int Height { get; init; }
    [ProtoMember(25)] public List<float> ScaleOfPrefab { get; init; } = [];
    [ProtoMember(26)] public List<float> ShiftOfImage { get; init; } = [];
    [ProtoMember(30)] public string EntityImage { get; init; } = "";
    [ProtoMember(34)] public string UIImage { get; init; } = "";
    [ProtoMember(40)] public string PrefabName { get; init; } = "";
    /// <summary>For a background: the sky behind it.</summary>
    [ProtoMember(50)] public string MaterialName { get; init; } = "";
    /// <summary>
    /// Determines the layer by way of the type table, so changing it can change where the
    /// decoration may stand.
    /// </summary>
    [ProtoMember(60)] public EDecoType DecoType { get; init; }
    [ProtoMember(70)] public EDecoRarity decoRarity { get; init; }
    [ProtoMember(80)] public int limitCount { get; init; }
    [ProtoMember(90)] public bool IsGachible { get; init; }

    public override string ID => DecoID;

    public string itemName => Localizer.GetLocalization("UIHomeLandItemName", DecoID);

    public string itemNameInPieceFormat => Localizer.GetTextOrName("DecoUI", "DecoPieceFormat", itemName);

    /// <summary>
    /// Null if the rarity's name has no row; combining pieces then fails with DecoPieceNotExist.
    /// </summary>
    public HomeLandDecoRarityExcelEntity? decoRarityExcel => HomeLandDecoRarityExcelManager.Instance.GetDataByID(decoRarity.ToString());

    /// <summary>
    /// Keeps the row once found. A miss isn't kept, so the search is repeated at the next read.
    /// </summary>
    public HomeLandDecoTypeExcelEntity? decoTypeExcel => field ??= HomeLandDecoTypeExcelManager.Instance.GetDataByID(DecoType.ToString());

    public string itemDesc => Localizer.GetLocalization("UIHomeLandItemDesc", DecoID);

    /// <summary><c>null</c> if its type has no row.</summary>
    public EHomelandDecoLayer? Layer => decoTypeExcel?.DecoLayerType;

    /// <summary>The footprint in cells.</summary>
    public Vector2 GetBuildingScale(EDecoFaceDir faceDir) => faceDir switch
    {
        EDecoFaceDir.FaceFront or EDecoFaceDir.FaceBack => new(Width, Height),
        EDecoFaceDir.FaceLeft or EDecoFaceDir.FaceRight => new(Height, Width),
        _ => Vector2.Zero,
    };

    /// <summary>
    /// A 4 by 2 decoration facing front with its corner at (3, 5) has its middle at (4.5, 5.5).
    /// </summary>
    public Vector2 GetMiddlePos(int cornerX, int cornerY, EDecoFaceDir faceDir) => new Vector2(cornerX, cornerY) + CornerToMiddle(faceDir);

    /// <summary>Truncates toward zero; turning a decoration relies on that.</summary>
    public Vector2 GetCornerPos(float middleX, float middleY, EDecoFaceDir faceDir) =>
        Vector2.Truncate(new Vector2(middleX, middleY) - CornerToMiddle(faceDir));

    /// <summary>
    /// One is subtracted because positions name cells and the corner cell is part of the footprint:
    /// a single cell gives (0, 0), its own middle. Turning a 2 by 1 piece at (3, 5) from front to
    /// left keeps the middle (3.5, 5), but the offset changes from (0.5, 0) to (0, 0.5), so the
    /// corner becomes (3.5, 4.5), truncated to (3, 4).
    /// </summary>
    private Vector2 CornerToMiddle(EDecoFaceDir faceDir) => (GetBuildingScale(faceDir) - Vector2.One) / 2;
}

public sealed class HomeLandFacilityExcelManager : ExcelManager<HomeLandFacilityExcelManager, HomeLandFacilityExcelEntity, string>
{
    /// <summary>
    /// Scans the whole table and returns a new list, empty if nothing matches.
    /// </summary>
    public List<HomeLandFacilityExcelEntity> GetAllFacilityByType(EDecoType type) => GetList().FindAll(row => row.DecoType == type);

    public List<HomeLandFacilityExcelEntity> GetAllFacilityByRarity(EDecoRarity rarity) => GetList().FindAll(row => row.decoRarity == rarity);
}

/// <summary>
/// The names are row ids in the type table, so renaming a value here breaks the lookup in
/// decoTypeExcel.
/// </summary>
public enum EDecoType
{
    Floor = 0,
    Ground = 10,
    Garden = 11,
    Goods = 12,
    Door = 101,
    Traffic = 102,
    Furniture = 103,
    Building = 104,
    Sights = 105,
    Background = 999,
}

/// <summary>
/// The names serve as row ids in the rarity table and as text keys.
/// </summary>
public enum EDecoRarity
{
    NotEnable = -1,
    None = 0,
    N = 1,
    R = 2,
    SR = 3,
    SSR = 4,
}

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
    [ProtoMember(50)] public string MaterialName { get; init; } = "";
    [ProtoMember(60)] public EDecoType DecoType { get; init; }
    [ProtoMember(70)] public EDecoRarity decoRarity { get; init; }
    [ProtoMember(80)] public int limitCount { get; init; }
    [ProtoMember(90)] public bool IsGachible { get; init; }

    public override string ID => DecoID;

    public string itemName => Localizer.GetLocalization("UIHomeLandItemName", DecoID);

    public string itemNameInPieceFormat => Localizer.GetTextOrName("DecoUI", "DecoPieceFormat", itemName);

    public HomeLandDecoRarityExcelEntity? decoRarityExcel => HomeLandDecoRarityExcelManager.Instance.GetDataByID(decoRarity.ToString());

    public HomeLandDecoTypeExcelEntity? decoTypeExcel => HomeLandDecoTypeExcelManager.Instance.GetDataByID(DecoType.ToString());
}

public sealed class HomeLandFacilityExcelManager : ExcelManager<HomeLandFacilityExcelManager, HomeLandFacilityExcelEntity, string>;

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

public enum EDecoRarity
{
    NotEnable = -1,
    None = 0,
    N = 1,
    R = 2,
    SR = 3,
    SSR = 4,
}

/*
 * Lists what HomelandLayouts.GiveDefault grants and where it is placed; a row on the Background
 * layer sets the layout's background instead, and its position is ignored.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A decoration of the first layout.</summary>
[ProtoContract]
public class HomeLandDefaultDecoExcelEntity : DataWithID<string>
{
    /// <summary>
    /// Separate from DecoID, so several rows can place the same decoration.
    /// </summary>
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public string DecoID { get; init; } = "";
    [ProtoMember(20)] public int cornerPosX { get; init; }
    [ProtoMember(21)] public int cornerPosY { get; init; }
    [ProtoMember(25)] public EDecoFaceDir EFaceDir { get; init; }

    public override string ID => id;

    public HomeLandDecoTypeExcelEntity? decoTypeExcel => HomeLandFacilityExcelManager.Instance.GetDataByID(DecoID)?.decoTypeExcel;
}

public sealed class HomeLandDefaultDecoExcelManager : ExcelManager<HomeLandDefaultDecoExcelManager, HomeLandDefaultDecoExcelEntity, string>;

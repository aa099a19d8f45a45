/*
 * Links a kind of decoration to its layer, and a layer to the ownership rule for placing on it.
 * The edit check asks the manager for that rule and then calls CheckOwnCount on it.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A kind of decoration.</summary>
[ProtoContract]
public class HomeLandDecoTypeExcelEntity : DataWithID<string>
{
    /// <summary>
    /// Holds the name of an EDecoType value, such as "Furniture", not the id of a single
    /// decoration: HomeLandFacilityExcelEntity searches with DecoType.ToString().
    /// </summary>
    [ProtoMember(1)] public string DecoID { get; init; } = "";
    [ProtoMember(5)] public EDecoType DecoType { get; init; }
    [ProtoMember(10)] public EHomelandDecoLayer DecoLayerType { get; init; }
    [ProtoMember(30)] public string icon { get; init; } = "";
    [ProtoMember(40)] public int limitCount { get; init; }

    public override string ID => DecoID;

    public string decoName => Localizer.GetLocalization("UIHomeLandDesc", DecoID);
}

public sealed class HomeLandDecoTypeExcelManager : ExcelManager<HomeLandDecoTypeExcelManager, HomeLandDecoTypeExcelEntity, string>
{
    /// <summary>
    /// Background has no entry, so an edit that tries to place one is refused. A new placeable
    /// layer needs an entry here and a case in PlayerHomeLand.LayerOf.
    /// </summary>
    private readonly Dictionary<EHomelandDecoLayer, Homeland_DecoLayerFunction_Base> layerFunctions = new()
    {
        [EHomelandDecoLayer.Floor] = new Homeland_DecoLayerFunction_Floor(),
        [EHomelandDecoLayer.Terrain] = new Homeland_DecoLayerFunction_Terrain(),
        [EHomelandDecoLayer.Building] = new Homeland_DecoLayerFunction_Building(),
    };

    /// <summary><c>null</c> for a layer on which nothing can be placed.</summary>
    public Homeland_DecoLayerFunction_Base? GetDecoLayerFunction(EHomelandDecoLayer? layer) =>
        layer is { } known ? layerFunctions.GetValueOrDefault(known) : null;
}

public enum EHomelandDecoLayer
{
    Floor = 0,
    Terrain = 1,
    Building = 2,
    Background = 999,
}

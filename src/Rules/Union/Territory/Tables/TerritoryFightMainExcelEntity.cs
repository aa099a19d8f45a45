/*
 * Describes a territory war's map as a table row, with its image, its stages and their places on
 * the map. The manager finds a row by ID, which is how UnionActivity_TerritoryEventData gets from
 * a stored war to its map. Positions arrive as text and are parsed once, on the first read of
 * StagePosition, so later changes to stagePosList don't show there.
 */
using System.Globalization;
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A territory war and its map.</summary>
[ProtoContract]
public class TerritoryFightMainExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(2)] public string mapImage { get; init; } = "";
    [ProtoMember(3)] public string territoryPositionPrefabName { get; init; } = "";
    [ProtoMember(4)] public List<string> stageList { get; init; } = [];
    [ProtoMember(5)] public int maxTerritoryCount { get; init; }
    [ProtoMember(10)] public List<string> stagePosList { get; init; } = [];

    public override string ID => id;

    /// <summary>Where the stages stand on the map. An entry that doesn't begin with two numbers, as in "120,-40", is skipped.</summary>
    public List<(float X, float Y)> StagePosition => field ??= [.. stagePosList.Select(Parse).OfType<(float, float)>()];

    public override string ToString() =>
        $"[UnionEvent] TerritoryFightMainExcelEntity: SubID={id}, MapImage={mapImage}, TerritoryLocation={territoryPositionPrefabName}";

    /// <summary>
    /// Invariant culture makes "1.5,2" read the same on every machine. "120,-40" gives (120, -40),
    /// text after a second comma is ignored, and "120" or "a,5" gives null. OfType then drops the
    /// nulls, so positions after a skipped entry move up by one index.
    /// </summary>
    private static (float, float)? Parse(string position) =>
        position.Split(',') is [var first, var second, ..]
        && float.TryParse(first, CultureInfo.InvariantCulture, out float x) && float.TryParse(second, CultureInfo.InvariantCulture, out float y)
            ? (x, y)
            : null;
}

public sealed class TerritoryFightMainExcelManager : ExcelManager<TerritoryFightMainExcelManager, TerritoryFightMainExcelEntity, string>;

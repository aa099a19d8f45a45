using System.Globalization;
using System.Numerics;

namespace ZarnGame.Content;

/// <summary>
/// Reads the plan of a map. Its lines are a picture of the whole board, north at the top, one code per cell:
/// <code>
/// .    no slot                     1&gt; 2^ ...  where a player starts, with the direction
/// P1 P2 ...  gates, each leading to the next   ?a ?b ...  drawn from the list after "draw:", the same for the same letter
/// W0 W1 ...  a wonder beside the track         w0 w1 ...  the slots that belong to it
/// </code>
/// Every other code stands in the legend, and a line that begins with # is a remark. Settings say what the picture can't:
/// <code>
/// npc: x y name level              start: player x y direction
/// slot: x y effect [values]        replaces a cell's effect; the picture shows * where no code fits
/// group: name effect...            object: index kind x y z direction [template]
/// camera: orthographic|perspective size fieldOfView x y z angleX angleY angleZ
/// </code>
/// </summary>
internal sealed partial class MapPlan(string file, MapLegend legend, List<ContentFault> faults)
{
    public const string DrawnGroup = "GainCard";
    public const string Explained = "*";
    public const float CellSize = 10;
    private const float StepBack = 4;

    public static readonly Dictionary<char, EDirection> Arrows = new()
    {
        ['>'] = EDirection.Right, ['<'] = EDirection.Left, ['^'] = EDirection.Up, ['v'] = EDirection.Down,
    };

    private sealed record Cell(int Line, int X, int Y, string Code);

    private readonly FullMapData map = new();
    private readonly List<Cell> cells = [];
    private readonly SortedDictionary<int, StartPointData> starts = [];

    public FullMapData Read(string[] lines)
    {
        var rows = new List<(int Line, string[] Codes)>();
        var settings = new List<(int Line, string[] Words)>();
        for (var i = 0; i < lines.Length; i++)
        {
            var line = lines[i].Trim();
            if (line.Length == 0 || line[0] == '#') continue;
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words[0].EndsWith(':')) settings.Add((i + 1, words));
            else rows.Add((i + 1, words));
        }
        for (var row = 0; row < rows.Count; row++)
            for (var x = 0; x < rows[row].Codes.Length; x++)
                if (rows[row].Codes[x] != ".") cells.Add(new Cell(rows[row].Line, x, rows.Count - 1 - row, rows[row].Codes[x]));

        // Boards are walked by x, then y; stored so, a file reads the same however it was drawn.
        foreach (var cell in cells.OrderBy(cell => cell.X).ThenBy(cell => cell.Y)) Place(cell);
        foreach (var (line, words) in settings) ReadSetting(line, words);
        map.startPoints.AddRange(starts.Values);
        if (!starts.Keys.SequenceEqual(Enumerable.Range(1, starts.Count))) Fault(0, "start points are numbered 1, 2, 3 …");
        map.xSize = rows.Select(static row => row.Codes.Length).DefaultIfEmpty().Max();
        map.ySize = rows.Count;
        map.cameraData = camera ?? CameraData.Framing(map.xSize, map.ySize);
        return map;
    }

    private void Place(Cell cell)
    {
        if (cell.Code[0] == 'W' && Number(cell) is { } wonder)
        {
            var sundry = IsParty ? new MultiWonderSundry() : new WonderSundry();
            var place = AwayFromTrack(cell);
            sundry.index = wonder;
            sundry.x = place.X;
            sundry.z = place.Y;
            sundry.direction = EDirection.Down;
            if (!map.originSundryData.TryAdd(wonder, sundry)) Fault(cell.Line, $"{cell.Code} stands on the plan twice");
        }
        else map.originListData.Add(new MapGridSlot(cell.X, cell.Y, EffectOf(cell), map.originListData.Count));
    }

    /// <summary>Buildings are tall: they step back from the track, so that they hide less of it.</summary>
    private Vector2 AwayFromTrack(Cell cell)
    {
        const float SlotsOfAWall = 3;
        var away = Vector2.Zero;
        foreach (var other in cells)
        {
            var way = new Vector2(cell.X - other.X, cell.Y - other.Y);
            // Two wonders that face each other keep their distance.
            if (way.LengthSquared() <= (other.Code[0] == 'W' ? 4 : 2)) away += way;
        }
        var step = Vector2.Clamp(away / SlotsOfAWall, -Vector2.One, Vector2.One) * StepBack;
        return new Vector2(cell.X, cell.Y) * CellSize + new Vector2(MathF.Round(step.X), MathF.Round(step.Y));
    }

    private MapSlotEffectBase EffectOf(Cell cell)
    {
        var code = cell.Code;
        if (legend.Create(code) is { } effect) return effect;
        if (code.Length == 2 && char.IsAsciiDigit(code[0]) && Arrows.TryGetValue(code[1], out var direction))
        {
            if (!starts.TryAdd(code[0] - '0', new StartPointData(cell.X, cell.Y, direction))) Fault(cell.Line, $"player {code[0]} starts twice");
            return new MapSlotEffect_None();
        }
        if (code == Explained) return new MapSlotEffect_None();
        if (code[0] == '?') return new MapSlotEffect_PreEffect { mainGroupName = DrawnGroup, subGroupName = code[1..] };
        if (code[0] == 'w' && Number(cell) is { } wonder) return WonderSlot(cell, wonder);
        if (code[0] == 'P' && Number(cell) is { } gate) return Gate(gate);
        Fault(cell.Line, $"{code} stands for nothing");
        return new MapSlotEffect_None();
    }

    /// <summary>Boards for more than two players colour their wonders by player.</summary>
    private bool IsParty => cells.Exists(cell => cell.Code[0] == '3' && cell.Code.Length == 2 && Arrows.ContainsKey(cell.Code[1]));

    private MapSlotEffect_Wonder WonderSlot(Cell cell, int wonder)
    {
        if (!cells.Exists(other => other.Code == $"W{wonder}")) Fault(cell.Line, $"{cell.Code} belongs to no wonder");
        return IsParty
            ? new MapSlotEffect_WonderMulti { linkWonderId = wonder }
            : new MapSlotEffect_Wonder { linkWonderId = wonder };
    }

    private MapSlotEffect_Portal Gate(int gate)
    {
        var target = cells.Find(cell => cell.Code == $"P{gate + 1}") ?? cells.Find(cell => cell.Code == "P1")!;
        return new MapSlotEffect_Portal { targetSlotX = target.X, targetSlotY = target.Y };
    }

    private static int? Number(Cell cell) =>
        int.TryParse(cell.Code.AsSpan(1), NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : null;

    private void Fault(int line, string message) => faults.Add(new ContentFault(file, line, message));
}

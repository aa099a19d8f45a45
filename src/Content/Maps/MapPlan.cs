using System.Globalization;
using System.Numerics;

namespace ZarnGame;

/// <summary>
/// Reads the plan of a map. Its lines are a picture of the board, north at the top, one code per cell:
/// <code>
/// .    no slot                     1&gt; 2^ ...  where a player starts, with the direction
/// P1 P2 ...  gates, each leading to the next   ?a ?b ...  drawn from the list after "draw:", the same for the same letter
/// W0 W1 ...  a wonder beside the track         w0 w1 ...  the slots that belong to it
/// </code>
/// Every other code stands in the legend. A line "npc: x y name level" places an NPC, and one that begins with #
/// is a remark.
/// </summary>
internal sealed class MapPlan(string file, MapLegend legend, List<ContentFault> faults)
{
    private const string DrawnGroup = "GainCard";
    private const float CellSize = 10;
    private const float StepBack = 4;
    private const float CameraDistance = 200;
    private const float CameraSizePerCell = 7.14f;

    /// <summary>
    /// How far the board lies under the screen's middle, as a share of the camera's size: over the highest slot stand a hero, his name and the
    /// arrow of his turn.
    /// </summary>
    private const float Lowered = .02f;

    private static readonly Dictionary<char, EDirection> Arrows = new()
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
        for (int i = 0; i < lines.Length; i++)
        {
            string line = lines[i].Trim();
            if (line.Length == 0 || line[0] == '#') continue;
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words[0].EndsWith(':')) ReadSetting(i + 1, words);
            else rows.Add((i + 1, words));
        }
        for (int row = 0; row < rows.Count; row++)
            for (int x = 0; x < rows[row].Codes.Length; x++)
                if (rows[row].Codes[x] != ".") cells.Add(new Cell(rows[row].Line, x, rows.Count - 1 - row, rows[row].Codes[x]));

        // Boards are walked by x, then y; stored so, a file reads the same however it was drawn.
        foreach (var cell in cells.OrderBy(cell => cell.X).ThenBy(cell => cell.Y)) Place(cell);
        map.startPoints.AddRange(starts.Values);
        if (!starts.Keys.SequenceEqual(Enumerable.Range(1, starts.Count))) Fault(0, "start points are numbered 1, 2, 3 …");
        map.renewSize();
        PlaceCamera();
        return map;
    }

    private void Place(Cell cell)
    {
        if (cell.Code[0] == 'W' && Number(cell) is { } wonder)
        {
            WonderSundry sundry = IsParty ? new MultiWonderSundry() : new WonderSundry();
            var place = AwayFromTrack(cell);
            (sundry.index, sundry.x, sundry.z) = (wonder, place.X, place.Y);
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
        string code = cell.Code;
        if (legend.Create(code) is { } effect) return effect;
        if (code.Length == 2 && char.IsAsciiDigit(code[0]) && Arrows.TryGetValue(code[1], out var direction))
        {
            if (!starts.TryAdd(code[0] - '0', new StartPointData(cell.X, cell.Y, direction)))
                Fault(cell.Line, $"player {code[0]} starts twice");
            return new MapSlotEffect_None();
        }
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

    private void ReadSetting(int line, string[] words)
    {
        switch (words[0])
        {
            case "draw:":
                map.effectByGroup[DrawnGroup] = [.. words[1..].Select(code => DrawnEffect(line, code))];
                break;
            case "npc:" when words.Length == 5 && int.TryParse(words[1], out int x) && int.TryParse(words[2], out int y)
                && int.TryParse(words[4], out int level):
                map.originNPCs.Add(new StartNPCData(x, y, words[3], level));
                break;
            case "start:" when words.Length == 5 && int.TryParse(words[1], out int player) && int.TryParse(words[2], out int x)
                && int.TryParse(words[3], out int y) && Enum.TryParse(words[4], out EDirection direction):
                if (!starts.TryAdd(player, new StartPointData(x, y, direction))) Fault(line, $"player {player} starts twice");
                break;
            default:
                Fault(line, $"{words[0]} is no setting, or lacks a value");
                break;
        }
    }

    private MapSlotEffectBase DrawnEffect(int line, string code)
    {
        if (legend.Create(code) is { } effect) return effect;
        Fault(line, $"{code} stands for nothing");
        return new MapSlotEffect_None();
    }

    /// <summary>The whole board in view.</summary>
    private void PlaceCamera()
    {
        var middle = new Vector3(map.xSize - 1, 0, map.ySize - 1) * (CellSize / 2);
        var camera = map.cameraData;
        camera.orthogonalSize = CameraSizePerCell * (map.xSize + map.ySize) / 2;
        float down = camera.angX * MathF.PI / 180, round = camera.angY * MathF.PI / 180;
        var view = new Vector3(MathF.Sin(round) * MathF.Cos(down), -MathF.Sin(down), MathF.Cos(round) * MathF.Cos(down));
        var up = new Vector3(MathF.Sin(round) * MathF.Sin(down), MathF.Cos(down), MathF.Cos(round) * MathF.Sin(down));
        var position = middle - view * CameraDistance + up * (Lowered * camera.orthogonalSize);
        // Sine and cosine differ in their last bits between machines, and the file must not.
        (camera.posX, camera.posY, camera.posZ) = (MathF.Round(position.X), MathF.Round(position.Y), MathF.Round(position.Z));
    }

    private static int? Number(Cell cell) =>
        int.TryParse(cell.Code.AsSpan(1), NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : null;

    private void Fault(int line, string message) => faults.Add(new ContentFault(file, line, message));
}

using System.Collections.Concurrent;
using System.Numerics;

namespace ZarnGame.Ui;

/// <summary>Where an island has slots and wonders, as its map's plan shows it.</summary>
public sealed class BoardPlan
{
    private static readonly ConcurrentDictionary<string, Lazy<BoardPlan>> Known = new(StringComparer.Ordinal);

    private readonly Dictionary<(int X, int Z), string> slots = [];
    private readonly List<(int X, int Z)> wonders = [];

    /// <param name="rows">The northern one first. A "." is an empty cell, "W" and a number a wonder, all else a slot.</param>
    public BoardPlan(IReadOnlyList<string> rows)
    {
        Depth = rows.Count;
        for (var row = 0; row < rows.Count; row++)
        {
            var codes = rows[row].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            Width = Math.Max(Width, codes.Length);
            for (var x = 0; x < codes.Length; x++)
            {
                if (codes[x] is ['W', _]) wonders.Add((x, rows.Count - 1 - row));
                else if (codes[x] != ".") slots.Add((x, rows.Count - 1 - row), codes[x]);
            }
        }
    }

    /// <summary>Cells along x.</summary>
    public int Width { get; }

    /// <summary>Cells along z.</summary>
    public int Depth { get; }

    public IReadOnlyCollection<(int X, int Z)> Slots => slots.Keys;

    public IReadOnlyList<(int X, int Z)> Wonders => wonders;

    /// <summary>The board's middle on the stage, where its camera looks.</summary>
    public Vector3 Middle => new Vector3(Width - 1, 0, Depth - 1) * (BoardSpace.CellSize / 2);

    public bool IsFree(int x, int z) => !slots.ContainsKey((x, z)) && !wonders.Contains((x, z));

    /// <summary>The plan of a map of the game.</summary>
    /// <exception cref="FormatException">There is no such map.</exception>
    public static BoardPlan OfMap(string name) => Known.GetOrAdd(name, _ => new(() => Read(name))).Value;

    /// <summary>The texture that shows what a slot of a map does.</summary>
    public string TextureAt(int x, int z) => slots[(x, z)][0] switch
    {
        'm' => "Mana30",
        'M' => "Mana50",
        'w' => "WonderRoad",
        '?' => "PreEffect",
        'P' => "Portal",
        'T' => "RandomTeleport",
        'G' => "RandomGods",
        '!' => "MultiMissile",
        'g' => "Glove",
        '+' => "GoodEvent",
        '-' => "BadEvent",
        '[' => "ChestLeft",
        ']' => "ChestRight",
        'x' => "GainMissile",
        'b' => "GainBasicBomb",
        'B' => "GainBombSuper",
        'c' => "GainBombCannon",
        'f' => "GainFireTrap",
        'i' => "GainTrapFreezeCard",
        'r' => "GainRoadBlock",
        'd' => "GainStepControl",
        'h' => "GainHelmet",
        's' => "GainStunGun",
        'a' => "GainAirdrop",
        'j' => "GainSpring",
        'n' => "GainNormal",
        'R' => "GainRare",
        'E' => "GainEpic",
        _ => "MissionSpace",
    };

    private static BoardPlan Read(string name)
    {
        var file = ArtFiles.Path("maps", name + ".map");
        if (!File.Exists(file)) throw new FormatException($"there is no map {name}");
        return new([.. File.ReadLines(file).Select(line => line.Trim()).Where(line => line.Length > 0 && line[0] != '#' && !line.Split(' ')[0].EndsWith(':'))]);
    }
}

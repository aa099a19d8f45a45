/*
 * Turns a drawing of digits into tiles that a figure can walk on. GenerateMap runs three steps
 * that build on each other: the first fills map with kinds, DrawMap makes the tiles and stores
 * their cells in Grids, and FindNeighbours links these cells. Test_Move then follows the links.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>Builds a small board of tiles, to try out walks without a battle.</summary>
public class MapHandler : Component
{
    /// <summary>One loop; a row for each x.</summary>
    private static readonly string[] Loop =
    [
        "000011111",
        "000010001",
        "001110001",
        "001000001",
        "111000111",
        "100000100",
        "100011100",
        "100010000",
        "111110000",
    ];

    /// <summary>The tile kinds; 0 is empty.</summary>
    [NotCopied] public int[,] map = new int[0, 0];
    [NotCopied] private int mapSizeX;
    [NotCopied] private int mapSizeY;
    [NotCopied] private float length;
    [Part] public SceneObject singleGridPrefab = null!;

    /// <summary>By kind, from 1 on.</summary>
    public List<string> singleGridName = [];
    /// <summary>
    /// Parallel to singleGridName: kind 1 takes entry 0 of both, so each list needs as many entries
    /// as the highest kind in the map.
    /// </summary>
    public List<Material> singleGridMaterials = [];

    [field: NotCopied]
    public SingleGrid?[,] Grids { get; set; } = new SingleGrid?[0, 0];

    /// <param name="l">From one cell to the next.</param>
    public void GenerateMap(int x, int y, float l)
    {
        mapSizeX = x;
        mapSizeY = y;
        length = l;
        InitializeMap_HardCode();
        DrawMap();
        FindNeighbours();
    }

    public void InitializeMap_HardCode()
    {
        // The sizes of the drawing replace those given to GenerateMap.
        mapSizeX = Loop.Length;
        mapSizeY = Loop[0].Length;
        // Subtracting '0' turns a digit into its number. The first string is x = 0, with tiles
        // from y = 4 to y = 8.
        Fill((x, y) => Loop[x][y] - '0');
    }

    /// <summary>A ring with a row and a column through its middle.</summary>
    public void InitializeMap_FunctionSet()
    {
        Fill((x, y) => x == 0 || y == 0 || x == mapSizeX - 1 || y == mapSizeY - 1 ? 1 : 0);
        AddRow(mapSizeX / 2);
        AddCol(mapSizeY / 2);
    }

    public void AddRow(int idx)
    {
        for (var i = 0; i < mapSizeX; i++) map[i, idx] = 1;
    }

    public void AddCol(int idx)
    {
        for (var j = 0; j < mapSizeY; j++) map[idx, j] = 1;
    }

    public void AddGridScript(SceneObject tile, int mapType, int x, int y)
    {
        // Other kinds get a tile but no cell, so nobody can walk there.
        if (mapType == 1) Grids[x, y] = tile.AddComponent<SingleGrid>();
    }

    /// <summary>
    /// Makes a new array from mapSizeX and mapSizeY, so both must be set before.
    /// </summary>
    private void Fill(Func<int, int, int> kind)
    {
        map = new int[mapSizeX, mapSizeY];
        for (var x = 0; x < mapSizeX; x++)
        {
            for (var y = 0; y < mapSizeY; y++) map[x, y] = kind(x, y);
        }
    }

    private void DrawMap()
    {
        Grids = new SingleGrid?[mapSizeX, mapSizeY];
        var index = 0;
        for (var x = 0; x < mapSizeX; x++)
        {
            for (var y = 0; y < mapSizeY; y++)
            {
                if (map[x, y] is not (> 0 and var kind)) continue;
                var tile = SceneObject.Instantiate(singleGridPrefab, Transform);
                tile.Transform.Position = new(length * x, 0, length * y);
                tile.Name = singleGridName[kind - 1];
                if (tile.GetComponentInChildren<Renderer>() is { } face) face.Material = singleGridMaterials[kind - 1];
                AddGridScript(tile, kind, x, y);
                // A tile without a cell takes no number, so index has no gaps; it rises by x, then
                // by y.
                if (Grids[x, y] is not { } cell) continue;
                cell.tileX = x;
                cell.tileY = y;
                cell.index = index++;
                cell.vectorPosition = tile.Transform.Position;
            }
        }
    }

    private void FindNeighbours()
    {
        // OfType drops the nulls of the places without a cell.
        var cells = Grids.Cast<SingleGrid?>().OfType<SingleGrid>().ToList();
        foreach (var cell in cells)
        {
            // The distances along x and y add up to 1 for cells that share an edge, to 2 for
            // diagonal ones. The neighbours keep the order of cells, by which Test_Move picks its
            // way.
            cell.neighbours.AddRange(cells.Where(other => Math.Abs(cell.tileX - other.tileX) + Math.Abs(cell.tileY - other.tileY) == 1));
            // More than two ways make a fork. In Loop each cell has two, so none is a junction.
            cell.isJunction = cell.neighbours.Count > 2;
        }
    }
}

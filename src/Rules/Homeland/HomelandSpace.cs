namespace ZarnGame;

/// <summary>The space that a layout's decorations have taken so far, by the same rules as the editor shows while one is being placed.</summary>
public sealed class HomelandSpace
{
    private readonly int cellCount = HomelandGrid.Cells.Count();

    private readonly HashSet<(int X, int Y)> built = [];
    private readonly Dictionary<EHomelandDecoLayer, int> pieces = [];

    /// <summary>
    /// Buildings stand neither on the board nor on each other. Floors and terrain may lie anywhere on the island, and terrain in any
    /// number that the island has cells for.
    /// </summary>
    /// <returns>False, with nothing taken, if there is no room for the decoration.</returns>
    public bool TryTake(PlayerUsingDecoDBEntity deco)
    {
        if (deco.excel is not { Layer: { } layer } row || !Enum.IsDefined(deco.faceDir) || !HomelandGrid.IsInTotalRange(deco.Corner.X, deco.Corner.Y))
            return false;
        var size = row.GetBuildingScale(deco.faceDir);
        List<(int X, int Y)> cells = [.. HomelandGrid.Footprint(deco.Corner.X, deco.Corner.Y, (int)size.X, (int)size.Y)];
        if (!cells.TrueForAll(static cell => HomelandGrid.IsInTotalRange(cell.X, cell.Y)) || pieces.GetValueOrDefault(layer) == cellCount) return false;
        if (layer == EHomelandDecoLayer.Building)
        {
            if (cells.Exists(cell => HomelandGrid.IsInBattleSlot(cell.X, cell.Y) || built.Contains(cell))) return false;
            built.UnionWith(cells);
        }
        pieces[layer] = pieces.GetValueOrDefault(layer) + 1;
        return true;
    }
}

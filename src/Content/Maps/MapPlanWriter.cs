using static System.FormattableString;

namespace ZarnGame.Content;

/// <summary>
/// Writes a map as the text that <see cref="MapPlan"/> reads. It draws the picture, reads that back, and adds a setting line for everything
/// that came back differently.
/// </summary>
internal sealed class MapPlanWriter(FullMapData map, MapLegend legend)
{
    private const int ColumnWidth = 4;

    private readonly Dictionary<(int X, int Y), string> codes = [];

    public List<string> Write()
    {
        // The picture has one digit for a player, and its start slots have no effect.
        var drawsStarts = map.startPoints.Count <= 9 && map.startPoints.DistinctBy(start => (start.x, start.y)).Count() == map.startPoints.Count
            && map.startPoints.TrueForAll(start => SlotAt(start.x, start.y)?.slotEffect is MapSlotEffect_None && ArrowOf(start) != default);
        DrawWonders();
        foreach (var slot in map.originListData) codes[(slot.x, slot.y)] = CodeOf(slot.slotEffect);
        DrawPortals();
        List<string> settings = [];
        foreach (var (index, start) in map.startPoints.Index())
        {
            if (drawsStarts) codes[(start.x, start.y)] = Invariant($"{index + 1}{ArrowOf(start)}");
            else settings.Add(Invariant($"start: {index + 1} {start.x} {start.y} {start.startDirection}"));
        }
        settings.AddRange(map.effectByGroup.Select(group => GroupLine(group.Key, group.Value)));
        settings.AddRange(map.originNPCs.Select(npc => Invariant($"npc: {npc.x} {npc.y} {npc.npcName} {npc.npcLv}")));

        List<string> lines = [.. Picture(), .. settings];
        return [.. lines, .. DetailLines(map).Except(DetailLines(ReadBack(lines)))];
    }

    private FullMapData ReadBack(List<string> lines) => new MapPlan("", legend, []).Read([.. lines]);

    private MapGridSlot? SlotAt(int x, int y) => map.originListData.Find(slot => slot.x == x && slot.y == y);

    private bool IsOnBoard(int x, int y) => x >= 0 && y >= 0 && x < map.xSize && y < map.ySize;

    private static char ArrowOf(StartPointData start) => MapPlan.Arrows.FirstOrDefault(arrow => arrow.Value == start.startDirection).Key;

    private void DrawWonders()
    {
        foreach (var (index, thing) in map.originSundryData)
        {
            var (x, y) = ((int)MathF.Round(thing.x / MapPlan.CellSize), (int)MathF.Round(thing.z / MapPlan.CellSize));
            if (thing is WonderSundry && index >= 0 && IsOnBoard(x, y) && SlotAt(x, y) == null) codes.TryAdd((x, y), Invariant($"W{index}"));
        }
    }

    /// <summary>Numbers the portals in the order in which they lead to each other.</summary>
    private void DrawPortals()
    {
        var left = map.originListData.FindAll(slot => slot.slotEffect is MapSlotEffect_Portal);
        MapGridSlot? next = null;
        for (var number = 1; left.Count > 0; number++)
        {
            var slot = next != null && left.Contains(next) ? next : left[0];
            left.Remove(slot);
            codes[(slot.x, slot.y)] = Invariant($"P{number}");
            var portal = (MapSlotEffect_Portal)slot.slotEffect!;
            next = SlotAt(portal.targetSlotX, portal.targetSlotY);
        }
    }

    private string CodeOf(MapSlotEffectBase? effect) => effect switch
    {
        MapSlotEffect_Wonder wonder when codes.ContainsValue(Invariant($"W{wonder.linkWonderId}")) => Invariant($"w{wonder.linkWonderId}"),
        MapSlotEffect_PreEffect drawn when drawn.subGroupName.All(char.IsAsciiLetterOrDigit) => $"?{drawn.subGroupName}",
        _ => legend.CodeOf(effect ?? new MapSlotEffect_None()) ?? MapPlan.Explained,
    };

    private IEnumerable<string> Picture()
    {
        var column = codes.Values.Select(static code => code.Length + 1).Append(ColumnWidth).Max();
        for (var y = map.ySize - 1; y >= 0; y--)
            yield return string.Concat(Enumerable.Range(0, map.xSize).Select(x => codes.GetValueOrDefault((x, y), ".").PadRight(column))).TrimEnd();
    }

    private string GroupLine(string name, List<MapSlotEffectBase> effects) =>
        name == MapPlan.DrawnGroup && effects.TrueForAll(effect => legend.CodeOf(effect) != null)
            ? string.Join(' ', ["draw:", .. effects.Select(legend.CodeOf)])
            : string.Join(' ', ["group:", Uri.EscapeDataString(name), .. effects.Select(MapSlotEffectGetter.NameOf)]);

    /// <summary>Slots, objects and camera of a map, each as the setting line that would make it.</summary>
    private static IEnumerable<string> DetailLines(FullMapData board)
    {
        foreach (var slot in board.originListData) yield return Invariant($"slot: {slot.x} {slot.y} {Describe(slot.slotEffect ?? new MapSlotEffect_None())}");

        foreach (var (index, thing) in board.originSundryData)
        {
            var kind = MapPlan.ObjectKinds.First(entry => entry.Value == thing.GetType()).Key;
            yield return Invariant($"object: {index} {kind} {thing.x} {thing.y} {thing.z} {thing.direction} {thing.prefabName}").TrimEnd();
        }

        var view = board.cameraData;
        yield return Invariant($"camera: {(view.orthographic ? "orthographic" : "perspective")} {view.orthogonalSize} {view.fieldOfView} ")
            + Invariant($"{view.posX} {view.posY} {view.posZ} {view.angX} {view.angY} {view.angZ}");
    }

    private static string Describe(MapSlotEffectBase effect) => MapSlotEffectGetter.NameOf(effect) + effect switch
    {
        MapSlotEffect_Wonder wonder => Invariant($" {wonder.linkWonderId}"),
        MapSlotEffect_Portal portal => Invariant($" {portal.targetSlotX} {portal.targetSlotY}"),
        MapSlotEffect_PreEffect drawn => $" {Uri.EscapeDataString(drawn.mainGroupName)}/{Uri.EscapeDataString(drawn.subGroupName)}",
        _ => "",
    };
}

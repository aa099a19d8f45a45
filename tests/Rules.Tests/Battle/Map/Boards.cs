/// <summary>Makes boards from pictures: a slot for every letter, the top row having the highest y.</summary>
internal static class Boards
{
    /// <summary>A ring of twelve slots, four on each side.</summary>
    public static FullMapData Ring() => Draw(
        "####",
        "#  #",
        "#  #",
        "####");

    /// <summary>Two rings that share a side: slots (3,0) and (3,3) are forks.</summary>
    public static FullMapData Eight() => Draw(
        "#######",
        "#  #  #",
        "#  #  #",
        "#######");

    public static FullMapData Draw(params string[] rows) => DrawWith([], rows);

    /// <param name="effects">What a letter stands for; others are slots without effect.</param>
    public static FullMapData DrawWith(Dictionary<char, Func<MapSlotEffectBase>> effects, params string[] rows)
    {
        var map = new FullMapData();
        for (var row = 0; row < rows.Length; row++)
            for (var x = 0; x < rows[row].Length; x++)
                if (rows[row][x] != ' ')
                    map.originListData.Add(new MapGridSlot(
                        x, rows.Length - 1 - row, effects.GetValueOrDefault(rows[row][x])?.Invoke(), 0));
        map.renewSize();
        map.init();
        return map;
    }

    /// <summary>The slots as one text, such as "0,0 0,1".</summary>
    public static string Text(this IEnumerable<MapGridSlot?> slots) =>
        string.Join(' ', slots.Select(slot => slot == null ? "none" : $"{slot.x},{slot.y}"));
}

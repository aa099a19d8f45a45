namespace ZarnGame.Content;

/// <summary>Reads the plan of every map under maps.</summary>
internal static class MapReader
{
    private const string Pattern = "*.map";

    public static SortedDictionary<string, FullMapData> Read(ContentFolder content, List<ContentFault> faults)
    {
        var legend = MapLegend.Read(content, faults);
        var maps = new SortedDictionary<string, FullMapData>(StringComparer.Ordinal);
        foreach (var path in content.Files("maps", Pattern))
            maps[Path.GetFileNameWithoutExtension(path)] =
                new MapPlan(content.Name(path), legend, faults).Read(File.ReadAllLines(path));
        return maps;
    }
}

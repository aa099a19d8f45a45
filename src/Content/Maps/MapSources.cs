using Files;

namespace ZarnGame.Content;

/// <summary>The plans under <c>content/maps</c>, for the map editor.</summary>
public sealed class MapSources(ContentFolder content)
{
    public IReadOnlyDictionary<string, FullMapData> ReadAll() => MapReader.Read(content, []);

    /// <summary>Writes the map's plan, keeping the remarks of the plan that it replaces.</summary>
    /// <returns>What <c>./run check</c> will say about this map.</returns>
    public List<string> Write(string name, FullMapData map)
    {
        var path = Path.Combine(content.Root, "maps", name + ".map");
        var remarks = File.Exists(path) ? File.ReadAllLines(path).Where(static line => line.StartsWith('#')) : [];
        var text = string.Concat(remarks.Concat(new MapPlanWriter(map, MapLegend.Read(content, [])).Write()).Select(static line => line + "\n"));
        SafeFile.Write(path, text);

        List<ContentFault> faults = [];
        MapCheck.Run(ContentSource.Read(content, faults), faults);
        return [.. faults.Where(fault => fault.File == content.Name(path)).Select(static fault => fault.Message)];
    }
}

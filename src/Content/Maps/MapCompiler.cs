/*
 * Reads the legend once, then turns each plan into serialized bytes, keyed by its file name.
 * Mistakes go to the caller's list, so the result is only complete when that list stays empty.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Makes a map file of every plan under maps.</summary>
static class MapCompiler
{
    public static Dictionary<string, byte[]> Compile(ContentFolder content, List<ContentFault> faults)
    {
        var legend = MapLegend.Read(content, faults);
        var maps = new Dictionary<string, byte[]>();
        foreach (string path in content.Files("maps", "*.map"))
        {
            var map = new MapPlan(content.Name(path), legend, faults).Read(File.ReadAllLines(path));
            using var bytes = new MemoryStream();
            Serializer.Serialize(bytes, map);
            // The key leaves out the sub-folder, so of two plans with the same name the later path
            // in ordinal order wins.
            maps[Path.GetFileNameWithoutExtension(path)] = bytes.ToArray();
        }
        return maps;
    }
}

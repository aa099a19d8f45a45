using ProtoBuf;

namespace ZarnGame;

public class MapLoader
{
    public static MapLoader Instance { get; } = new();

    /// <summary>Set by the program: returns a map file's bytes by map name, preferring a downloaded file to the shipped one, or <c>null</c>.</summary>
    public Func<string, byte[]?> ReadFile { get; set; } = static _ => null;

    /// <summary>Loads the map and draws its pre-effects; logs an error and returns <c>null</c> on any failure. The slots are not laid out yet.</summary>
    /// <param name="generator">null uses the shared random source.</param>
    public FullMapData? LoadMap(string name, SeededRandom? generator)
    {
        try
        {
            byte[] content = ReadFile(name) ?? throw new FileNotFoundException("there is no such map");
            var map = Serializer.Deserialize<FullMapData>(content.AsSpan());
            map.Check();
            map.initPreSlot(generator);
            return map;
        }
        catch (Exception fault)
        {
            MorviaLogger.m_errorLogger($"Map {name}.txt cannot be loaded: {fault.Message}");
            return null;
        }
    }
}

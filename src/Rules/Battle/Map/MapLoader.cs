using ProtoBuf;

namespace ZarnGame;

public class MapLoader
{
    public static MapLoader Instance { get; } = new();

    /// <summary>
    /// Set by the program: gives the content of a map's file by the map's name, a downloaded one before the one that
    /// came with the game, or none.
    /// </summary>
    public Func<string, byte[]?> ReadFile { get; set; } = static _ => null;

    /// <summary>
    /// The map with its pre-effects drawn, or none, with an error in the log, when anything fails. Its slots are not
    /// laid out yet.
    /// </summary>
    /// <param name="generator">None draws from the shared source.</param>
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

using System.Runtime.CompilerServices;
using ProtoBuf;

namespace ZarnGame;

public class MapLoader
{
    public static MapLoader Instance { get; } = new();

    /// <summary>The stored maps as they were read, so that each is read once and not for every battle.</summary>
    private static readonly ConditionalWeakTable<byte[], FullMapData> Stored = [];

    /// <summary>The bytes of a map by its name, or <c>null</c>. By default they come from the current context's tables.</summary>
    public Func<string, byte[]?> ReadFile { get; init; } = static name => GameContext.Current.Tables.MapBytes(name);

    /// <summary>Loads the map and draws its pre-effects; logs an error and returns <c>null</c> on any failure. The slots are not laid out yet.</summary>
    /// <param name="generator">null uses the shared random source.</param>
    public FullMapData? LoadMap(string name, SeededRandom? generator)
    {
        try
        {
            var content = ReadFile(name) ?? throw new FileNotFoundException("there is no such map");
            var map = Stored.GetValue(content, Read).DirectToGeneral();
            map.initPreSlot(generator);
            return map;
        }
        catch (Exception fault)
        {
            MorviaLogger.m_errorLogger($"Map {name}.txt cannot be loaded: {fault.Message}");
            return null;
        }
    }

    private static FullMapData Read(byte[] content)
    {
        var map = Serializer.Deserialize<FullMapData>(content.AsSpan());
        map.Check();
        map.KnownTrack = map.MakeBoard().Track;
        return map;
    }
}

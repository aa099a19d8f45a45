namespace ZarnGame;

public class MapLoader
{
    public static MapLoader Instance { get; } = new();

    /// <summary>The board of that map with its pre-effects drawn, or none when anything fails.</summary>
    /// <param name="generator">None draws from the shared source.</param>
    public FullMapData? LoadMap(string name, SeededRandom? generator) => throw new NotImplementedException();
}

namespace ZarnGame;

/// <summary>The popup that lists what the chests of an arena level hold.</summary>
public interface IChestCatalogue
{
    void Init(int arenaLevel);
}

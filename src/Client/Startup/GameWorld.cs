using Engine;

namespace ZarnGame;

/// <summary>Makes the current world one of this game's. It comes before the first object.</summary>
public static class GameWorld
{
    public static void Enter()
    {
        GameFonts.Use();
        var clock = World.Current.Clock;
        TimeControl.UseHere(() => clock.Now);
        // So a headless world's seed decides what the rules draw for its screens, too.
        RandomGenerator.UseHere(new SeededRandom(World.Current.Random.NextSeed()));
        UITapWindowController.Init();
    }
}

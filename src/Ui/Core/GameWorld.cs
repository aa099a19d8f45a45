using Engine;

namespace ZarnGame.Ui;

/// <summary>Makes the current world one of this game's.</summary>
public static class GameWorld
{
    private static readonly WorldLocal<GameContext?> OwnContext = new();

    /// <summary>Call it before the first object is made, and after the world's seed is set.</summary>
    public static void Enter()
    {
        GameFonts.Use();
        EnterContext();
        // So a headless world's seed decides what the rules draw for its screens, too.
        OwnContext.Value!.Reseed(World.Current.Random.NextSeed());
        UITapWindowController.Init();
        // One screen fades out before the next comes; through black, that would flash.
        World.Current.System<DrawingSystem>().Backdrop = Palette.Night6;
    }

    /// <summary>
    /// Gives the current world a <see cref="GameContext"/> of its own, with the world's clock and the engine's log.
    /// From then on it is the current context whenever the world is the current world.
    /// </summary>
    public static void EnterContext()
    {
        var world = World.Current;
        var context = OwnContext.Value ??= new GameContext(new WorldTime(world.Clock), world.Random.Seed)
        {
            Log = new LogSinks(Log.Info, Log.Warning, Log.Error),
        };
        // The world ends the scope: it restores what was current before when it is left or disposed.
        context.Enter();
        world.KeepAsyncLocals();
        if (Config.StreamAddressForLoad == "") Config.StreamAddressForLoad = ArtFiles.Path("stream") + "/";
    }
}

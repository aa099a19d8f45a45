using Engine;

/// <summary>Measures what the client does in frames that also step a scene's server, as the game never does: there it has a thread of its own.</summary>
internal sealed class ClientClock
{
    private readonly World world;

    /// <param name="open">Opens the scene, and with it the server.</param>
    public ClientClock(World world, Action open)
    {
        this.world = world;
        // Systems step in the order in which they are made, so the server's lies between these two.
        world.System<Before>();
        open();
        world.System<After>();
    }

    /// <returns>Milliseconds of an action that steps the world.</returns>
    public double Time(Action work)
    {
        world.System<After>().OfServer = 0;
        var all = ThreadClock.Time(work);
        return all - world.System<After>().OfServer;
    }

    private sealed class Before : FrameSystem
    {
        public double Since { get; private set; }

        protected override void Arrange() => Since = ThreadClock.Now();
    }

    private sealed class After : FrameSystem
    {
        public double OfServer { get; set; }

        protected override void Arrange() => OfServer += ThreadClock.Now() - World.System<Before>().Since;
    }
}

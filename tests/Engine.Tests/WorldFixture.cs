/*
 * Gives each test its own World and gathers the errors logged on the test's thread. Dispose ends
 * the world and then demands that no error is left, so a test that expects some has to take or
 * forget them before. Probes from Make all write to the fixture's Calls, which shows the order of
 * hooks across objects.
 */
using Engine;

/// <summary>A world for one test. An error in the log fails the test unless it was expected.</summary>
public abstract class WorldFixture : IDisposable
{
    private readonly List<string> errors = [];
    /// <summary>
    /// Log.Written is static, so errors of tests on other threads arrive here too and have to be
    /// told apart.
    /// </summary>
    private readonly Thread thread = Thread.CurrentThread;

    protected WorldFixture()
    {
        World = new World();
        Log.Written += Listen;
    }

    protected World World { get; }

    protected List<string> Calls { get; } = [];

    public void Dispose()
    {
        // The world goes first, so that errors from its end are still heard; the listener goes
        // before the check, which may throw.
        World.Dispose();
        Log.Written -= Listen;
        Assert.Empty(errors);
        GC.SuppressFinalize(this);
    }

    protected void Step(int frames = 1, double seconds = 1 / 60.0)
    {
        for (var i = 0; i < frames; i++) World.Step(seconds);
    }

    protected string TakeError()
    {
        var error = Assert.Single(errors);
        errors.Clear();
        return error;
    }

    protected string[] TakeErrors()
    {
        string[] taken = [.. errors];
        errors.Clear();
        return taken;
    }

    protected void ForgetErrors()
    {
        Assert.NotEmpty(errors);
        errors.Clear();
    }

    /// <summary>
    /// Calls is set before the component is added, so even the first hook lands in the shared list.
    /// </summary>
    protected Probe Make(string name, Transform? parent = null) => (Probe)new SceneObject(name, parent).AddComponent(new Probe { Calls = Calls });

    private void Listen(LogLevel level, string text)
    {
        if (level == LogLevel.Error && Thread.CurrentThread == thread) errors.Add(text);
    }

    /// <summary>Writes down its hooks as "name.Hook".</summary>
    public class Probe : Component
    {
        public List<string> Calls { get; init; } = [];

        public Dictionary<string, Action> Then { get; } = [];

        protected override void OnCreated() => Note("Created");

        protected override void OnEnabled() => Note("Enabled");

        protected override void OnDisabled() => Note("Disabled");

        protected override void OnStarted() => Note("Started");

        protected override void OnFrame() => Note("Frame");

        protected override void OnLateFrame() => Note("LateFrame");

        protected override void OnDestroyed() => Note("Destroyed");

        protected override void OnQuit() => Note("Quit");

        private void Note(string hook)
        {
            Calls.Add($"{Name}.{hook}");
            // The action is removed before it runs, so it runs once and may set another for the
            // same hook.
            if (Then.Remove(hook, out var action)) action();
        }
    }
}

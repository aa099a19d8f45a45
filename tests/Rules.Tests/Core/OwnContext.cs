/// <summary>For tests that change the clock, language, log or tables, which the other tests share.</summary>
internal static class OwnContext
{
    /// <summary>Enters a new context. It lasts until the test ends, because each test runs in its own async flow.</summary>
    public static GameContext Enter()
    {
        var context = new GameContext(TimeProvider.System, seed: 0);
        context.Enter();
        return context;
    }
}

namespace ZarnGame;

/// <summary>
/// Brings the computer accounts and their unions up to date after the start and after midnight, one at a time with pauses for requests. Otherwise
/// the day's first request for a board or a search does all of it at once, and the server stands still for half a second.
/// </summary>
internal sealed class ComputerWarmUp() : DailyJob(TimeSpan.Zero), IStartHook
{
    /// <summary>Leaves the processor to the game's own start and the login.</summary>
    private static readonly TimeSpan StartDelay = TimeSpan.FromSeconds(6);

    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(100);

    public void OnStart() => Begin();

    public override void Settle(DateTime due) => Begin();

    private void Begin()
    {
        if (Server.Options.WarmsUp)
            Server.After(StartDelay, Step);
    }

    private void Step()
    {
        if (Get<Contestants>().GrowNextComputer() || Get<ComputerUnions>().FoundNext())
            Server.After(Pause, Step);
    }
}

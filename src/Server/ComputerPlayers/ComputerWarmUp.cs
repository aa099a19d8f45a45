using System.Collections;

namespace ZarnGame.Server;

/// <summary>
/// Reads the computer accounts and brings them and their unions up to date after the start and after midnight, one at a time with pauses for
/// requests, so that the day's first board or search needn't wait for them. After the start, the <see cref="Rehearsal"/> comes first.
/// </summary>
internal sealed class ComputerWarmUp() : DailyJob(TimeSpan.Zero), IStartHook
{
    /// <summary>Leaves the processor to the game's own start and the login.</summary>
    private static readonly TimeSpan StartDelay = TimeSpan.FromSeconds(6);

    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(50);

    private bool hasBegun;

    public void OnStart()
    {
        if (Server.Options.WarmsUp) Server.After(StartDelay, Rehearse);
    }

    public override void Settle(DateTime due)
    {
        if (hasBegun) Begin();
    }

    private void Rehearse()
    {
        var tables = Server.Context.Tables;
        Server.RunInBackground(
            () =>
            {
                Rehearsal.Run(tables);
                return true;
            },
            _ => Begin(),
            Begin);
    }

    private void Begin()
    {
        hasBegun = true;
        Continue(Work().GetEnumerator());
    }

    private void Continue(IEnumerator work)
    {
        if (work.MoveNext()) Server.After(Pause, () => Continue(work));
    }

    private IEnumerable Work()
    {
        foreach (var pause in Get<ComputerPlayers>().MakeReady(Get<ComputerPlayers>().Profiles)) yield return pause;
        while (Get<Contestants>().GrowNextComputer() || Get<ComputerUnions>().FoundNext()) yield return null;
    }
}

using System.Collections;

namespace ZarnGame.Server;

/// <summary>
/// Reads the computer accounts and brings them and their unions up to date after the start and after midnight, one at a time with pauses for
/// requests, so that the day's first board or search needn't wait for them. After the start, the <see cref="Rehearsal"/> comes first, and the first
/// login, whose language gives new computer players their names.
/// </summary>
internal sealed class ComputerWarmUp() : DailyJob(TimeSpan.Zero), IStartHook, ILoginHook
{
    /// <summary>Leaves the processor to the game's own start and the login.</summary>
    private static readonly TimeSpan StartDelay = TimeSpan.FromSeconds(6);

    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(50);

    private bool hasPlayer;

    public bool IsRehearsed { get; private set; }

    public void OnStart()
    {
        if (Server.Options.WarmsUp) Server.After(StartDelay, Rehearse);
    }

    public void OnLoggedIn(Account account)
    {
        if (hasPlayer || !Server.Options.WarmsUp) return;
        if (account.Data.playerSetting!.language is var language && Localizer.Languages.Contains(language)) Server.Context.Language = language;
        hasPlayer = true;
        if (IsRehearsed) Server.After(Pause, Begin);
    }

    public override void Settle(DateTime due) => Begin();

    private void Rehearse()
    {
        var tables = Server.Context.Tables;
        Server.RunInBackground(
            () =>
            {
                Rehearsal.Run(tables);
                return true;
            },
            _ => EndRehearsal(),
            EndRehearsal);
    }

    private void EndRehearsal()
    {
        IsRehearsed = true;
        Begin();
    }

    private void Begin()
    {
        if (IsRehearsed && hasPlayer) Continue(Work().GetEnumerator());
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

/*
 * Times the cup's requests through a client and the opening of its panels through a player of the
 * same test game. The draw comes first, because the later requests ask for matches of the same
 * season by its key. The clock is then moved on between the schedule panel and the reward panel.
 */
using Morvia.Game.Relay.Operations;
using ZarnGame;

/// <summary>What the knockout cup costs: the draw, a match to watch, a replay, and the opening of its screens.</summary>
internal static class KnockoutOpening
{
    public static void Measure()
    {
        using var game = new TestGame(configure: static options => options with { VerifiesPeeks = false }, startedAt: TestServer.DefaultStart.AddMinutes(88));
        var (player, client) = (game.LogIn(AccountStage.WeekOld), game.Server.LogIn());
        var key = player.Data.knockoutData!.seasonData!.key;
        Time("the draw and the first round", () => client.Do(new GetKnockoutDataRequest(key)));
        Time("the data again", () => client.Do(new GetKnockoutDataRequest(key)));
        Time("a match to watch", () => client.Ask<TryEnterKnockoutBattleResponse>(new TryEnterKnockoutBattleRequest(key, 2, 0)));
        Time("a replay", () => client.Ask<KnockoutGetDetailAndReplayResponse>(new KnockoutGetDetailAndReplayRequest(key, 1, 0)));
        OpenTwice<Knockout_SchedulePanel>(player);
        // Moves the game's date on before the reward panel is opened, which is thus measured later
        // in the season than the schedule.
        game.MoveDate(TimeSpan.FromMinutes(40));
        OpenTwice<Knockout_RewardPanel>(player);
    }

    private static void OpenTwice<T>(TestPlayer player) where T : KnockoutPanel
    {
        foreach (var visit in (string[])["first", "second"])
        {
            Time($"{typeof(T).Name}, {visit} opening with its answer", () => player.Do(static () => OverlapUIManager.Instance.ShowPanel<T>()));
            // WaitFor is evaluated before Do is called, so the panel is there when it is told to
            // go back. Neither this nor the wait below is timed.
            player.Do(player.WaitFor<T>().OnClick_PrevPage);
            player.Host.Wait(1);
        }
    }

    private static void Time(string what, Action work) => Console.WriteLine($"{what}: {ThreadClock.Time(work):0.0} ms");
}

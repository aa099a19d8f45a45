namespace ZarnGame.Server;

/// <summary>Computer accounts are always online. Those who are somebody's friend are shown in a battle now and then, so that they can be watched.</summary>
internal sealed class ComputerPresence : CalendarJob, IStatusSource, ILoginHook
{
    private const int OneBusyIn = 4;

    private static readonly TimeSpan Period = TimeSpan.FromMinutes(4);

    private HashSet<string> busy = [];

    public override bool SkipsMissedDates => true;

    /// <summary>After the rooms, which know of real battles.</summary>
    public override int Order => 10;

    public override DateTime NextAfter(DateTime time) => new((Math.Max(time.Ticks / Period.Ticks, Now.Ticks / Period.Ticks - 1) + 1) * Period.Ticks);

    public override void Settle(DateTime due) => ChooseBusy();

    public void OnLoggedIn(Account account) => ChooseBusy();

    public PeerCurrentStatus? StatusOf(string playerKey) =>
        busy.Contains(playerKey) ? PeerCurrentStatus.InBattle : Accounts.Peek(playerKey) is { IsComputer: true } ? PeerCurrentStatus.Online : null;

    private void ChooseBusy()
    {
        var before = busy;
        var period = Now.Ticks / Period.Ticks;
        busy = [.. Server.Presence.OnlineKeys.SelectMany(Get<Friendships>().Of)
            .Where(key => (period + long.Parse(key)) % OneBusyIn == 0 && Get<ComputerPlayers>().ProfileOf(key) != null)];
        Server.OnRollback(() => busy = before);
        foreach (var key in busy.Except(before).Concat(before.Except(busy)).Order(StringComparer.Ordinal)) Server.Presence.AnnounceStatus(key);
    }
}

namespace ZarnGame.Server;

/// <summary>The people who are searching for a battle. It isn't stored: a search ends with its connection.</summary>
public sealed class MatchQueue : ServerService, ILogoutHook, IStatusSource
{
    // The client needs a moment between the answer and the match: to open its waiting popup, or to raise its bar.
    private const float LeastSearchSeconds = 2;
    private const float SecondsWithoutSearch = 1;
    private const float LeastSecondsUntilComputer = 3;
    private const float MostSecondsUntilComputer = 4.75f;

    private static readonly TimeSpan Interval = TimeSpan.FromSeconds(0.25);

    /// <summary>The longest wait first.</summary>
    private readonly List<Search> searches = [];

    private bool isTicking;

    public BattleMode? ModeOf(EGameMode gameMode) => Server.All<BattleMode>().FirstOrDefault(mode => mode.GameMode == gameMode);

    public bool Contains(string playerKey) => searches.Exists(search => search.Player.Key == playerKey);

    /// <summary><c>null</c> if the player isn't searching.</summary>
    public BattleMode? ModeSearchedBy(string playerKey) => searches.Find(search => search.Player.Key == playerKey)?.Mode;

    public void Add(BattleMode mode, Participant player)
    {
        var entry = player.Entry;
        entry.waitOffsetTime = mode.SearchesPeople ? LeastSearchSeconds : SecondsWithoutSearch;
        entry.mmToAITime = mode.SearchesPeople ? RandomGenerator.nextFloat(LeastSecondsUntilComputer, MostSecondsUntilComputer) : SecondsWithoutSearch;
        var widest = mode.ArenaOf(entry.eloValue).matchmakingEndRange;
        entry.absoluteMinELO = entry.eloValue - widest;
        entry.absoluteMaxELO = entry.eloValue + widest;

        var search = new Search(mode, player, Server.Uptime);
        searches.Add(search);
        Server.OnRollback(() => searches.Remove(search));
        Server.Presence.AnnounceStatus(player.Key);
        Server.Post(StartTicking);
    }

    /// <param name="mode">Ends only a search in this mode; <c>null</c> for any.</param>
    /// <returns>False if the player wasn't searching.</returns>
    public bool Remove(string playerKey, BattleMode? mode = null)
    {
        if (searches.Find(search => search.Player.Key == playerKey && search.Mode == (mode ?? search.Mode)) is not { } search) return false;
        searches.Remove(search);
        Server.OnRollback(() => searches.Add(search));
        Server.Presence.AnnounceStatus(playerKey);
        return true;
    }

    public void OnLoggedOut(Account account) => Remove(account.Key);

    public PeerCurrentStatus? StatusOf(string playerKey) => Contains(playerKey) ? PeerCurrentStatus.IsMatchMaking : null;

    private void StartTicking()
    {
        if (isTicking || searches.Count == 0) return;
        isTicking = true;
        Server.After(Interval, Tick);
    }

    private void Tick()
    {
        isTicking = false;
        foreach (var search in searches) Widen(search);
        foreach (var search in searches.Where(static search => !search.Player.Entry.hasMatched))
        {
            if (FindGroup(search) is not { } group) continue;
            foreach (var member in group) member.Player.Entry.hasMatched = true;
            // Each room gets a transaction of its own, so that one that fails takes no other with it.
            Server.Post(() => Seat(group));
        }
        StartTicking();
    }

    private void Widen(Search search)
    {
        var entry = search.Player.Entry;
        var arena = search.Mode.ArenaOf(entry.eloValue);
        var share = Math.Min(1, SecondsWaited(search) / entry.mmToAITime);
        var range = (int)double.Lerp(arena.matchmakingStartRange, arena.matchmakingEndRange, share);
        entry.currentMinELO = entry.eloValue - range;
        entry.currentMaxELO = entry.eloValue + range;
    }

    /// <returns>The people to seat now, the searcher first; <c>null</c> to keep waiting.</returns>
    private List<Search>? FindGroup(Search searcher)
    {
        var mode = searcher.Mode;
        List<Search> group = [searcher];
        foreach (var other in searches.Where(other => mode.SearchesPeople && other != searcher && other.Mode == mode && !other.Player.Entry.hasMatched))
        {
            if (group.Count < mode.SeatCount && group.TrueForAll(member => CanMeet(mode, member.Player.Entry, other.Player.Entry))) group.Add(other);
        }
        // A person who has only just come is worth waiting for.
        if (group.Exists(member => SecondsWaited(member) < member.Player.Entry.waitOffsetTime)) return null;
        var hasWaitedEnough = SecondsWaited(searcher) >= searcher.Player.Entry.mmToAITime;
        return group.Count == mode.SeatCount || (hasWaitedEnough && mode.FillsSeatsFor(searcher.Player)) ? group : null;
    }

    private static bool CanMeet(BattleMode mode, ZezMM_MatchingData one, ZezMM_MatchingData other) => mode.Accepts(one, other) && mode.Accepts(other, one);

    private void Seat(List<Search> group)
    {
        foreach (var (mode, player, _) in group)
        {
            if (mode.CheckBeforeOpening(player) is var result && !result.IsGeneralSuccsess() && Remove(player.Key))
                Server.Send(player.Key, new StartMatchmakingEvent(result));
        }
        if (!group.TrueForAll(searches.Contains))
        {
            // Somebody cancelled in between; the others search on.
            foreach (var member in group) member.Player.Entry.hasMatched = false;
            return;
        }
        // A rollback doesn't put them back: the same room would fail again.
        searches.RemoveAll(group.Contains);
        Get<BattleRooms>().Open(group[0].Mode, group.ConvertAll(static member => member.Player));
    }

    private double SecondsWaited(Search search) => (Server.Uptime - search.Since).TotalSeconds;

    private sealed record Search(BattleMode Mode, Participant Player, TimeSpan Since);
}

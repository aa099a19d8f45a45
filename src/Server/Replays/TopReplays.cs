using System.Collections;

namespace ZarnGame.Server;

/// <summary>The best ladder battles of each arena level. A list that is too short when it is asked for is filled with battles of computer accounts.</summary>
internal sealed class TopReplays : ServerService, IReplayList, IReplayKeeper
{
    private const int FullList = 10;

    /// <summary>Battles that have been played and are stored one by one, because each is large.</summary>
    private readonly Queue<CompleteBattleReplay> played = [];

    /// <summary>
    /// How many battles a day has brought for a list. The accounts' ratings move, so some battles belong to another arena than expected. This list
    /// then stays short until the next day.
    /// </summary>
    private readonly Dictionary<(int ArenaLevel, DateTime Day), int> attempts = [];

    public EReplayListType ListType => EReplayListType.Top;

    public IEnumerable<int> ListedReplays => ArenaExcelManager.Instance.GetListByType(EArenaType.Standard).SelectMany(arena => BestOf(arena.arenaLv, FullList));

    public List<int> KeysFor(GetListReplaySetting query, Account viewer, int limit) => BestOf(query.arenaLv, limit);

    public Preparation? Missing(GetListReplaySetting query, Account viewer)
    {
        if (played.Count > 0) return Preparation.OnLoop("top replays", StorePlayed());

        var wanted = Math.Clamp(query.limit, 0, FullList);
        var keys = KeysFor(query, viewer, wanted);
        var list = (query.arenaLv, Now.Date);
        var lacking = Math.Min(wanted - keys.Count, FullList - attempts.GetValueOrDefault(list));
        if (lacking == 0) return Get<ReplayTable>().MissingInMemory(keys);

        var computers = Get<ComputerPlayers>();
        if (computers.Missing(query.arenaLv) is { } account) return account;
        var duels = computers.Profiles.Where(profile => profile.Arena.arenaLv == query.arenaLv).Take(lacking)
            .Select(profile => ArrangeDuel(profile)).ToList();
        return duels.Count == 0 ? null : Preparation.OnPool(
            $"top replays {query.arenaLv}",
            () => duels.AsParallel().AsOrdered().Select(static play => play()).ToList(),
            battles =>
            {
                attempts[list] = attempts.GetValueOrDefault(list) + battles.Count;
                battles.ForEach(played.Enqueue);
            });
    }

    private IEnumerable StorePlayed()
    {
        while (played.TryDequeue(out var battle))
        {
            Get<ReplayStore>().Add(battle, new BattleSetting());
            yield return null;
        }
    }

    /// <summary>Only battles of the present version, since clients can't play others.</summary>
    private List<int> BestOf(int arenaLevel, int limit) => Get<ReplayTable>().Keys($"""
        WHERE arena_level = {arenaLevel} AND game_mode = {(int)EGameMode.PvP} AND version = {GameContent.Version.fullIntVersion} AND score > 0
        ORDER BY score DESC, key DESC LIMIT {limit}
        """);

    /// <returns>Plays the battle, on any thread.</returns>
    private Func<CompleteBattleReplay> ArrangeDuel(ComputerProfile profile)
    {
        var (setting, seated) = Get<ComputerPlayers>().ArrangeDuel(profile);
        var seed = RandomGenerator.Instance.Next();
        return () =>
        {
            using var entered = GameContext.Current.WithRandom(new SeededRandom(seed)).Enter();
            var battle = ComputerBattle.Play(setting, seated);
            foreach (var info in battle.battleSetting.playerInfoList.Where(static info => !info.isTie))
                info.afterELO = PlayerELOChangeComputer.FightWithSameElo(info.elo, info.highestELO, info.rank == 1).afterElo;
            return ReplayStore.RecordOf(battle);
        };
    }
}

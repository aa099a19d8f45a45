using System.Collections;

namespace ZarnGame;

/// <summary>The best ladder battles of each arena level. A list that is too short when it is asked for is filled with battles of computer accounts.</summary>
internal sealed class TopReplays : ServerService, IReplayList
{
    private const int FullList = 10;

    /// <summary>Battles that have been played and are stored one by one, because each is large.</summary>
    private readonly Queue<CompleteBattleReplay> played = [];

    public EReplayListType ListType => EReplayListType.Top;

    /// <summary>Only battles of the client's version, since it can't play others.</summary>
    public List<int> KeysFor(GetListReplaySetting query, Account viewer, int limit) => Get<ReplayTable>().Keys($"""
        WHERE arena_level = {query.arenaLv} AND game_mode = {(int)EGameMode.PvP} AND version = {VersionOf(viewer)} AND score > 0
        ORDER BY score DESC, key DESC LIMIT {limit}
        """);

    public Preparation? Missing(GetListReplaySetting query, Account viewer)
    {
        if (played.Count > 0)
            return Preparation.OnLoop("top replays", StorePlayed());

        int wanted = Math.Clamp(query.limit, 0, FullList), lacking = wanted - KeysFor(query, viewer, wanted).Count;
        if (lacking == 0)
            return null;

        var computers = Get<ComputerPlayers>();
        if (computers.Missing(query.arenaLv) is { } account)
            return account;
        var duels = computers.Profiles.Where(profile => profile.Arena.arenaLv == query.arenaLv).Take(lacking)
            .Select(profile => (Duel: computers.ArrangeDuel(profile, $"{VersionOf(viewer)}"), Seed: RandomGenerator.Instance.Next())).ToList();
        return duels.Count == 0 ? null : Preparation.OnPool(
            $"top replays {query.arenaLv}/{VersionOf(viewer)}",
            () => duels.AsParallel().AsOrdered().Select(static duel => Play(duel.Duel, duel.Seed)).ToList(),
            battles => battles.ForEach(played.Enqueue));
    }

    private IEnumerable StorePlayed()
    {
        while (played.TryDequeue(out var battle))
        {
            Get<ReplayStore>().Add(battle, new BattleSetting());
            yield return null;
        }
    }

    private static int VersionOf(Account viewer) => int.TryParse(viewer.Player.lastGameVersion, out int number) ? number : 0;

    private static CompleteBattleReplay Play((BattleSetting Setting, List<Participant> Seated) duel, int seed)
    {
        using var entered = GameContext.Current.WithRandom(new SeededRandom(seed)).Enter();
        var battle = ComputerBattle.Play(duel.Setting, duel.Seated);
        foreach (var info in battle.battleSetting.playerInfoList.Where(static info => !info.isTie))
            info.afterELO = PlayerELOChangeComputer.FightWithSameElo(info.elo, info.highestELO, info.rank == 1).afterElo;
        return ReplayStore.RecordOf(battle);
    }
}

namespace ZarnGame;

/// <summary>The best ladder battles of each arena level. A list that is too short when it is asked for is filled with battles of computer accounts.</summary>
internal sealed class TopReplays : ServerService
{
    private const int FullList = 10;

    /// <summary>Battles that are being played. Everybody who asks for the same list meanwhile waits for the same ones.</summary>
    private readonly Dictionary<(int Level, int Version), Lazy<List<CompleteBattleReplay>>> playing = [];

    /// <summary>Only battles of the client's version, since it can't play others.</summary>
    public List<int> Keys(int arenaLevel, int version, int limit) => Get<ReplayTable>().Keys($"""
        WHERE arena_level = {arenaLevel} AND game_mode = {(int)EGameMode.PvP} AND version = {version} AND score > 0
        ORDER BY score DESC, key DESC LIMIT {limit}
        """);

    /// <returns>Work for the pool that plays the missing battles; <c>null</c> if none is missing.</returns>
    public Func<List<CompleteBattleReplay>>? Missing(int arenaLevel, int version)
    {
        if (!playing.TryGetValue((arenaLevel, version), out var battles))
        {
            var computers = Get<ComputerPlayers>();
            var duels = computers.Profiles.Where(profile => profile.Arena.arenaLv == arenaLevel).Take(FullList - Keys(arenaLevel, version, FullList).Count)
                .Select(profile => (Duel: computers.ArrangeDuel(profile, $"{version}"), Seed: RandomGenerator.Instance.Next())).ToList();
            if (duels.Count == 0)
                return null;
            playing[(arenaLevel, version)] = battles = new(() => [.. duels.AsParallel().AsOrdered().Select(static duel => Play(duel.Duel, duel.Seed))]);
            Server.OnRollback(() => playing.Remove((arenaLevel, version)));
        }
        return () => battles.Value;
    }

    public void Fill(int arenaLevel, int version, List<CompleteBattleReplay> played)
    {
        if (!playing.Remove((arenaLevel, version)))
            return;
        foreach (var record in played)
            Get<ReplayStore>().Add(record, new BattleSetting());
    }

    private static CompleteBattleReplay Play((BattleSetting Setting, List<Participant> Seated) duel, int seed)
    {
        using var entered = GameContext.Current.WithRandom(new SeededRandom(seed)).Enter();
        var battle = ComputerBattle.Play(duel.Setting, duel.Seated);
        foreach (var info in battle.battleSetting.playerInfoList.Where(static info => !info.isTie))
            info.afterELO = PlayerELOChangeComputer.FightWithSameElo(info.elo, info.highestELO, info.rank == 1).afterElo;
        return ReplayStore.RecordOf(battle);
    }
}

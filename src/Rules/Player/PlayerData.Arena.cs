/*
 * Keeps the player's arena records, the recent opponents of each mode and the pick of recommended
 * friends. Arena records and opponent lists are created when first needed. Opponents are read and
 * written under the key from BlockingMode, so both sides must go through it.
 */
namespace ZarnGame;

public partial class PlayerData
{
    /// <summary>
    /// Creates the dictionary even for a mere lookup; GetArenaFightData relies on this when it adds
    /// a record.
    /// </summary>
    public PlayerArenaDataDBEntity? GetArenaFightDataAllowNull(int arenaLevel) => (playerArenaData ??= []).GetValueOrDefault(arenaLevel);

    public PlayerArenaDataDBEntity GetArenaFightData(int arenaLevel) =>
        GetArenaFightDataAllowNull(arenaLevel)
        ?? (playerArenaData![arenaLevel] = new PlayerArenaDataDBEntity { PlayerKey = playerDBEntity?.PlayerKey ?? "", arenaLevel = arenaLevel });

    public PlayerArenaDataDBEntity AddArenaFightData(int arenaLevel, EBattleResult result)
    {
        var record = GetArenaFightData(arenaLevel);
        record.AddRecord(result);
        return record;
    }

    public List<string> GetBlockPlayerList(EGameMode mode) => blockPlayerTable.GetValueOrDefault(BlockingMode(mode), []);

    /// <summary>Remembers a recent opponent of a mode; only the latest few are kept.</summary>
    public void AddBlockPlayer(EGameMode mode, string playerKey)
    {
        mode = BlockingMode(mode);
        // A mode without a row, or with a count below 1, remembers nobody.
        var most = GameModeExcelManager.Instance.GetDataByID((int)mode)?.notEncounterCount ?? 0;
        if (most < 1) return;
        if (!blockPlayerTable.TryGetValue(mode, out var players)) blockPlayerTable[mode] = players = [];
        players.Add(playerKey);
        // The oldest is at the front: with a limit of 3, a fourth opponent pushes out the first.
        if (players.Count > most) players.RemoveAt(0);
    }

    /// <summary>Players whom the server recommends as friends, drawn anew each time.</summary>
    public List<SmallPlayerData> GetRandomRecommendPlayer(int num)
    {
        var players = (serverRecommendPlayer ?? [])
            .Where(player => player.Key != playerDBEntity?.PlayerKey && friendStatus?.ContainsKey(player.Key) != true)
            .Select(static player => player.Value.Copy())
            .ToList();
        RandomGenerator.GetRandomSortList(players);
        // Asking for 5 of 3 players gives 3; a negative number gives an empty list.
        return players[..Math.Clamp(num, 0, players.Count)];
    }

    /// <summary>Battles against people and against the computer share a list.</summary>
    private static EGameMode BlockingMode(EGameMode mode) => mode == EGameMode.PvAI ? EGameMode.PvP : mode;
}

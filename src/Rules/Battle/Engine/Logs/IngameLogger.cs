/*
 * Keeps one PlayerLog per player index and sums the battle's statistics in it. Init creates the
 * records and has to run before values are written, since writers index the dictionary directly
 * and throw for an unknown player. Readers go through Find and fall back to a default instead.
 */
namespace ZarnGame;

/// <summary>Every player's statistics. Reading an unwritten value gives zero or an empty result; writing needs a known player.</summary>
public class IngameLogger
{
    public Dictionary<int, PlayerLog> playerLogDic = [];

    public IngameLogger() { }

    public IngameLogger(IngameLogger source)
    {
        // The copy constructor of PlayerLog creates new tables, so counting in one logger leaves
        // the other unchanged.
        foreach (var (index, log) in source.playerLogDic) playerLogDic.Add(index, new PlayerLog(log));
    }

    public void Init(List<PlayerBase> players)
    {
        // Without this, a second Init would throw in Add on the indexes already there.
        playerLogDic.Clear();
        foreach (var player in players) playerLogDic.Add(player.playerIndex, new PlayerLog(player.playerIndex));
    }

    public void Log(ELogType type, int playerIdx, int value)
    {
        if (type == ELogType.GameResult) return;
        var values = playerLogDic[playerIdx].logDic;
        // A missing entry counts as 0, so logging 3 and then 4 leaves 7; a negative value lowers
        // the sum.
        values[type] = values.GetValueOrDefault(type) + value;
    }

    public void LogGameResult(ELogType type, int playerIdx, bool isWin)
    {
        if (type == ELogType.GameResult) playerLogDic[playerIdx].isWin = isWin;
    }

    public void LogWithTypeAndIntKey(ELogType type, int keyID, int playerIdx, int value)
    {
        var values = playerLogDic[playerIdx].logDicWithTupleAsKey;
        values[(type, keyID)] = values.GetValueOrDefault((type, keyID)) + value;
    }

    public int GetIntLog(ELogType type, int playerId) => Find(playerId)?.logDic.GetValueOrDefault(type) ?? 0;

    /// <summary>
    /// Since isWin starts as true, a known player reads as winner until a loss is logged, while an
    /// unknown player gives false.
    /// </summary>
    public bool GetBoolLog(ELogType type, int playerId) => type == ELogType.GameResult && (Find(playerId)?.isWin ?? false);

    public int GetIntLogFromSeceondLogger(ELogType type, int intKey, int playerIndex) =>
        Find(playerIndex)?.logDicWithTupleAsKey.GetValueOrDefault((type, intKey)) ?? 0;

    /// <summary>Every keyed value of that type.</summary>
    public Dictionary<int, int> GetLogTableFromSecondLogger(ELogType logType, int playerIndex)
    {
        // Keys can't collide in this table: the source is keyed by type and key together, so
        // within one type a key occurs once.
        var table = new Dictionary<int, int>();
        if (Find(playerIndex) is { } log)
            foreach (var ((type, key), value) in log.logDicWithTupleAsKey)
                if (type == logType) table.Add(key, value);
        return table;
    }

    /// <returns>An empty record for a player without one.</returns>
    public PlayerLog GetPlayerLogByIndex(int playerIndex) => Find(playerIndex) ?? new PlayerLog(playerIndex) { isWin = false };

    private PlayerLog? Find(int playerIndex) => playerLogDic.GetValueOrDefault(playerIndex);
}

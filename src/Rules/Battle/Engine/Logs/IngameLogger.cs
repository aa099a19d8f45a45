namespace ZarnGame;

/// <summary>Every player's statistics.</summary>
public class IngameLogger
{
    public Dictionary<int, PlayerLog> playerLogDic = [];

    public IngameLogger() { }

    public IngameLogger(IngameLogger source) => throw new NotImplementedException();

    public void Init(List<PlayerBase> players) => throw new NotImplementedException();

    public void Log(ELogType type, int playerIdx, int value) => throw new NotImplementedException();

    public void LogGameResult(ELogType type, int playerIdx, bool isWin) => throw new NotImplementedException();

    public void LogWithTypeAndIntKey(ELogType type, int keyID, int playerIdx, int value) => throw new NotImplementedException();

    public int GetIntLog(ELogType type, int playerId) => throw new NotImplementedException();

    public bool GetBoolLog(ELogType type, int playerId) => throw new NotImplementedException();

    public int GetIntLogFromSeceondLogger(ELogType type, int intKey, int playerIndex) => throw new NotImplementedException();

    /// <summary>Every keyed value of that type.</summary>
    public Dictionary<int, int> GetLogTableFromSecondLogger(ELogType logType, int playerIndex) => throw new NotImplementedException();

    public PlayerLog GetPlayerLogByIndex(int playerIndex) => throw new NotImplementedException();
}

using System.Globalization;

namespace ZarnGame;

/// <summary>The text log of a battle. This base class discards everything; pass a derived one to read the log.</summary>
public class GameLogHandler
{
    public string filepath = "";
    public string recordData = "";
    public bool isRecordKeyStored;

    /// <summary>Whether log lines are wanted; the battle doesn't build them otherwise.</summary>
    public virtual bool shouldRecord => false;

    /// <param name="accountName">The player at this device.</param>
    public void StartGame(EBattleConnectionType connectionType, string accountName)
    {
        isRecordKeyStored = true;
        AddDirectLog(connectionType == EBattleConnectionType.Online
            ? $"***** CONNECT *****\n\n{accountName}\n\n"
            : "***** LOCAL *****\n\n");
    }

    public void StoreRecordKey(int recordKey, List<string> playerKeys)
    {
        recordData = $"_R_{recordKey}_";
        isRecordKeyStored = true;
        AddDirectLog($"Record key:{recordKey} \r\n{string.Concat(playerKeys.Select(static key => $"player key:{key}\r\n"))}");
    }

    public void GetFilePath(string playerKey)
    {
        var time = TimeControl.GetNowTime().ToString("yyyy-MM-dd-HH-mm-ss", CultureInfo.InvariantCulture);
        filepath = $"../gameLog{time}-{playerKey}.txt";
    }

    public virtual void AddDirectLog(string line) { }

    /// <summary>A detail of the input action whose line comes next.</summary>
    public virtual void AddPIASubLog(string line) { }

    public virtual void AddPIActionLog(string line) { }

    public virtual void WriteStoredString() { }
}

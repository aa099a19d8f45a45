namespace ZarnGame;

/// <summary>The text log of a battle: it is handed every line and keeps none.</summary>
public class GameLogHandler
{
    public string filepath = "";
    public string recordData = "";
    public bool isRecordKeyStored;

    public bool shouldRecord => false;

    public void StartGame() => throw new NotImplementedException();

    public void StoreRecordKey(int recordKey, List<string> playerKeys) => throw new NotImplementedException();

    public void GetFilePath() => throw new NotImplementedException();

    public void AddDirectLog(string line) { }

    public void AddPIASubLog(string line) { }

    public void AddPIActionLog(string line) { }

    public void WriteStoredString() { }
}

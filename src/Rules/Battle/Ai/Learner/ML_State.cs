namespace ZarnGame;

/// <summary>A battle as one player's learner sees it.</summary>
public class ML_State : ML_DataBase
{
    public int currentTurn;
    public int currentPlayerIndex;
    public ML_StateMapData mapData = new();
    public ML_StatePlayer aiPlayerData = new();
    public ML_StatePlayer enemyPlayerData = new();
    // A block that is null writes nothing.
    public ML_StateValidAction? validActions;
    public ML_StateAIPreferAction? preferAction;

    public override List<int> GetMLEncode() => [currentTurn, .. EncodeAll([aiPlayerData, enemyPlayerData, mapData, validActions, preferAction])];

    public string GetMLEncodeString() => GetMLEncode() is { Count: > 0 } numbers ? string.Join(',', numbers) : "EMPTY";
}

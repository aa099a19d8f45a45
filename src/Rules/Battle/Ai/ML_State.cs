namespace ZarnGame;

/// <summary>A battle as one player's learner sees it.</summary>
public class ML_State
{
    public int currentTurn;
    public int currentPlayerIndex;
    public ML_StateMapData mapData = new();
    public ML_StatePlayer aiPlayerData = new();
    public ML_StatePlayer enemyPlayerData = new();
}

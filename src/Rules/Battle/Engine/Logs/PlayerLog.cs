namespace ZarnGame;

/// <summary>One player's statistics.</summary>
public class PlayerLog(int index)
{
    public int index = index;
    /// <summary>True until the battle is lost.</summary>
    public bool isWin = true;
    public Dictionary<ELogType, int> logDic = [];
    /// <summary>Values kept per card or kind of explosion.</summary>
    public Dictionary<(ELogType type, int key), int> logDicWithTupleAsKey = [];

    public PlayerLog(PlayerLog source) : this(source.index)
    {
        isWin = source.isWin;
        logDic = new(source.logDic);
        logDicWithTupleAsKey = new(source.logDicWithTupleAsKey);
    }
}

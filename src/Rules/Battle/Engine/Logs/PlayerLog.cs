namespace ZarnGame;

/// <summary>One player's statistics.</summary>
public class PlayerLog
{
    public int index;
    /// <summary>True until the battle is lost.</summary>
    public bool isWin = true;
    public Dictionary<ELogType, int> logDic = [];
    /// <summary>Values kept per card or kind of explosion.</summary>
    public Dictionary<(ELogType type, int key), int> logDicWithTupleAsKey = [];
}

namespace ZarnGame;

/// <summary>One player's statistics.</summary>
public class PlayerLog(int index)
{
    // As many as most battles fill, so that the tables hardly ever grow.
    private const int ValuesOfABattle = 17;
    private const int KeyedValuesOfABattle = 7;

    public int index = index;
    /// <summary>True until the battle is lost.</summary>
    public bool isWin = true;
    public Dictionary<ELogType, int> logDic = new(ValuesOfABattle);
    /// <summary>Values kept per card or kind of explosion.</summary>
    public Dictionary<(ELogType type, int key), int> logDicWithTupleAsKey = new(KeyedValuesOfABattle);

    public PlayerLog(PlayerLog source) : this(source.index)
    {
        isWin = source.isWin;
        logDic = new(source.logDic);
        logDicWithTupleAsKey = new(source.logDicWithTupleAsKey);
    }
}

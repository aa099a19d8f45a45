namespace ZarnGame;

/// <summary>The board as a learner sees it.</summary>
public class ML_StateMapData : ML_DataBase
{
    public List<ML_StateMapSlot> slots = [];
    public List<ML_StateWonder> wonders = [];

    public override List<int> GetMLEncode() => [.. EncodeAll(slots)];
}

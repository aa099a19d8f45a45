namespace ZarnGame;

/// <summary>A player's fair-fight figures before and after a battle, which the event's panel animates.</summary>
public class StoreDataForFairFightMatchData
{
    public int eventKey;
    public (int Before, int After) bestWinTuple;
    public (int Before, int After) nowWinTuple;
    public (int Before, int After) nowCharWinTuple;
    public (int Before, int After) nowLoseTuple;
}

/*
 * Encodes a buff as 52 integers: fifty flags for its id, then its turns and the extra parameter.
 */
namespace ZarnGame;

public class ML_StateBuff : ML_DataBase
{
    public const int maxBuffID = 50;

    public int buffId;
    public int buffTurn;
    public int otherParam = -1;

    /// <summary>
    /// The id -1 matches no flag, so an empty entry writes fifty zeros and then -1 twice.
    /// </summary>
    public static ML_StateBuff CreateEmpty() => new() { buffId = -1, buffTurn = -1 };

    public override List<int> GetMLEncode() => [.. OneHot(buffId, maxBuffID), buffTurn, otherParam];
}

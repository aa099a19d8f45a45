/*
 * Holds one wonder for a learner, with no owner (-1) and the Empty type until it is filled in.
 */
namespace ZarnGame;

public class ML_StateWonder
{
    public const int maxWonderIndex = 3;

    public int index;
    public int ownerPlayer = -1;
    public EWonderType wonderType = EWonderType.Empty;
    public int level;
}

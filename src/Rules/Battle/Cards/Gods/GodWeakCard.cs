/*
 * Builds a weak spirit from param1 and param2, cut to integers.
 */
namespace ZarnGame;

public class GodWeakCard : GodCardBase
{
    public override GodBuffBase MakeSpirit(int casterIndex)
    {
        var row = cardLevelExcel!;
        return new GodWeakBuff(casterIndex, (int)row.param1, (int)row.param2);
    }
}

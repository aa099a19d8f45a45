/*
 * Builds a poor spirit from param1 and param2, cut to integers.
 */
namespace ZarnGame;

public class GodPoorCard : GodCardBase
{
    public override GodBuffBase MakeSpirit(int casterIndex)
    {
        var row = cardLevelExcel!;
        return new GodPoorBuff(casterIndex, (int)row.param1, (int)row.param2);
    }
}

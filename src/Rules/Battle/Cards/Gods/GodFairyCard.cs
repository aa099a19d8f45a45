/*
 * Builds a fairy spirit from param1 and param2, cut to integers.
 */
namespace ZarnGame;

public class GodFairyCard : GodCardBase
{
    public override GodBuffBase MakeSpirit(int casterIndex)
    {
        var row = cardLevelExcel!;
        return new GodFairyBuff(casterIndex, (int)row.param1, (int)row.param2);
    }
}

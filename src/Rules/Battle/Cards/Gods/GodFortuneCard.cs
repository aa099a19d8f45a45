/*
 * Builds a fortune spirit from three unscaled parameters; a new one replaces the old one.
 */
namespace ZarnGame;

public class GodFortuneCard : GodCardBase
{
    protected override EGodType? OnlyOnce => EGodType.Fortune;

    public override GodBuffBase MakeSpirit(int casterIndex)
    {
        var row = cardLevelExcel!;
        return new GodFortuneBuff(casterIndex, (int)row.param1, (int)row.param2, (int)row.param3);
    }
}

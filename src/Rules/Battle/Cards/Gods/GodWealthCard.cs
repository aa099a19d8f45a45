/*
 * Builds a wealth spirit that also receives the row's card level, between param3 and param4.
 */
namespace ZarnGame;

public class GodWealthCard : GodCardBase
{
    protected override EGodType? OnlyOnce => EGodType.Wealth;

    public override GodBuffBase MakeSpirit(int casterIndex)
    {
        var row = cardLevelExcel!;
        return new GodWealthBuff(casterIndex, (int)row.param1, (int)row.param3, row.cardLevel, (int)row.param4);
    }
}

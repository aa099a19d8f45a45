/*
 * Builds an angel spirit from the level row; only param2, the heal, follows the card's effect
 * ratio.
 */
namespace ZarnGame;

public class GodAngelCard : GodCardBase
{
    protected override EGodType? OnlyOnce => EGodType.Angel;

    public override GodBuffBase MakeSpirit(int casterIndex)
    {
        var row = cardLevelExcel!;
        return new GodAngelBuff(casterIndex, (int)row.param1, GetArea(), ScaledHeal(row.param2), (int)row.param3);
    }
}

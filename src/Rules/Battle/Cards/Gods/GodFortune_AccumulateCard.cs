/*
 * Turns exclusivity off, so a new spirit doesn't replace the earlier one; the AI still holds back
 * while its player has Fortune.
 */
namespace ZarnGame;

/// <summary>Its spirits add up.</summary>
public class GodFortune_AccumulateCard : GodCardBase
{
    protected override EGodType? OnlyOnce => EGodType.Fortune;

    protected override bool IsExclusive => false;

    public override GodBuffBase MakeSpirit(int casterIndex)
    {
        var row = cardLevelExcel!;
        return new GodFortune_AccumulateBuff(casterIndex, (int)row.param1, (int)row.param2);
    }
}

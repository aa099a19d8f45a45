/*
 * Lists the bombs of the area, has StrongerBombs.SetOff raise their damage and blow them up, then
 * gives cards by the number listed.
 */
namespace ZarnGame;

/// <summary>Sets off the bombs of an area, stronger than they were, and gives a card for each.</summary>
public class BlowUpCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var bombs = BombsInArea(model, input);
        // param3 is a percentage: at 150, a bomb of 40 becomes 60. The cast drops any fraction.
        var blasts = StrongerBombs.SetOff(
            bombs, record => record.originValue = (int)((double)cardLevelExcel!.param3 * record.originValue / 100),
            (slot, npc) => new IgniteBomb_SubGroupDA(npc.BlowUp(slot, model, input.casterIndex)));
        return [new IgniteBomb_MainGroupDA(blasts), .. GainCards(bombs.Count, input)];
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => BombsInArea(model, input).Count > 0;

    private List<(MapGridSlot slot, BasicBombNPC npc)> BombsInArea(BattleModel model, UsingCardInput input) => StrongerBombs.In(AreaAt(model, input));

    private IEnumerable<DisplayActionBase> GainCards(int bombCount, UsingCardInput input)
    {
        var (id, most) = ((int)cardLevelExcel!.param1, (int)cardLevelExcel.param2);
        // The card gained has this card's level, but no less than the lowest in its data: level 1
        // with a lowest of 3 gives 3.
        var lowest = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(id)?.cardLevel ?? 1;
        // param2 is the cap: five bombs with param2 3 give three cards.
        for (var i = 0; i < Math.Min(most, bombCount); i++)
            yield return new GainOneCardDA(
                input.casterIndex, id, Math.Max(cardLevelExcel.cardLevel, lowest), ECardGetType.Skill,
                targetIndex: -1, canGetMoreCards: true, closeAnimation: false);
    }
}

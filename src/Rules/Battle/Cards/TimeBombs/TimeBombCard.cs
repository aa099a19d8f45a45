/*
 * Puts a time bomb on the target player. Play and forecast build the same bomb through NewBomb,
 * which also hands over the card's id for the bomb's effects; only the forecast adds it through
 * AddBuffAIUse.
 */
namespace ZarnGame;

public class TimeBombCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        model.players[input.targetPlayerIndex].buffCarrier.AddBuff(NewBomb(input), model);

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        model.players[input.targetPlayerIndex].buffCarrier.AddBuffAIUse(NewBomb(input), model, shouldExclusive: true);

    protected TimeBombBuff NewBomb(UsingCardInput input) =>
        new((int)cardLevelExcel!.param1, Scaled(cardLevelExcel.param2), input.casterIndex, GetArea(), cardBaseExcel!.id);
}

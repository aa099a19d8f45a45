/*
 * Gives the target a LostWayBuff built from the level row and the card's area. GetForecast only
 * adds the buff; GetEffects puts the visual effect on the target's slot before it.
 */
namespace ZarnGame;

public class LostWayCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        [model.players[input.targetPlayerIndex].currentSlot!.ShowEffect("Lost", waitsForTrigger: true), .. GetForecast(model, input)];

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        var row = cardLevelExcel!;
        var spirit = new LostWayBuff(input.casterIndex, (int)row.param1, GetArea(), row.param2);
        return model.players[input.targetPlayerIndex].buffCarrier.AddBuff(spirit, model);
    }
}

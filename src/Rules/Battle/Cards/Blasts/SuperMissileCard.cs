/*
 * Turns the target slot into a missile's action list, which serves both as the card's effects and
 * as its forecast, so a change to GetDAList alters both.
 */
namespace ZarnGame;

public class SuperMissileCard : BlastCardBase
{
    public List<DisplayActionBase> GetDAList(BattleModel model, UsingCardInput input) =>
        Missile(model, model.mapData.getSlot(input.targetSlot)!, input, "SuperMissile");

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) => GetDAList(model, input);

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) => GetDAList(model, input);
}

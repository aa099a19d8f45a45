/*
 * Shows lightning at the target player, then adds a StunGunBuff to them.
 */
namespace ZarnGame;

public class StunGunCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
    [
        new PerformanceDA("Lightning", input.targetPlayerIndex, 0, -20, 0, withTrigger: false),
        .. model.players[input.targetPlayerIndex].buffCarrier.AddBuff(NewBuff(input), model, input.casterIndex, shouldExclusive: true),
    ];

    /// <summary>
    /// Leaves out the lightning and asks AddBuffAIUse for the actions, with the same buff values as
    /// the real play.
    /// </summary>
    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        model.players[input.targetPlayerIndex].buffCarrier.AddBuffAIUse(NewBuff(input), model, shouldExclusive: true);

    /// <summary>
    /// Builds a new buff on each call, so forecast and play don't share an instance.
    /// </summary>
    private StunGunBuff NewBuff(UsingCardInput input) =>
        new((int)cardLevelExcel!.param1, Scaled(cardLevelExcel.param2), GetArea(), input.casterIndex);
}

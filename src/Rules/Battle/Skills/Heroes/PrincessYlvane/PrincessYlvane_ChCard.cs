/*
 * Shows an effect on the target's slot and then adds a TimeBombBuff to the target.
 */
namespace ZarnGame;

/// <summary>Ties a time bomb to the target.</summary>
public class PrincessYlvane_ChCard : CharacterActiveSkillCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        [model.players[input.targetPlayerIndex].currentSlot!.ShowEffect("GodBadAppear2"), .. GetDAList(model, input)];

    /// <summary>
    /// PrincessYlvane_ChCardV2 overrides only this part, so it keeps the effect shown by
    /// GetEffects, and it comes back here when the target has no bomb yet.
    /// </summary>
    public virtual List<DisplayActionBase> GetDAList(BattleModel model, UsingCardInput input)
    {
        var (steps, damage) = ((int)cardLevelExcel!.param1, (int)cardLevelExcel.param2);
        return model.players[input.targetPlayerIndex].buffCarrier.AddBuff(
            new TimeBombBuff(steps, damage, input.casterIndex, GetArea(), cardBaseExcel!.id), model);
    }
}

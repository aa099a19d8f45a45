/*
 * Searches the target for a carried time bomb and changes it in place, or falls back to the base
 * card's new bomb. The forecast runs the same actions as the play.
 */
namespace ZarnGame;

/// <summary>If the target already has a bomb, resets and strengthens that one.</summary>
public class TimeBombCardV2 : TimeBombCard
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        var carried = target.buffCarrier.buffDictionary.Values.FirstOrDefault(static buff => buff.BuffType == EBuffType.TimeBomb);
        // The values stand in the order that TimeBombBuff.ModifySelf reads: steps to set, then
        // damage to add. A bomb of 30 with param3 at 10 becomes 40.
        return carried == null
            ? base.GetEffects(model, input)
            : [new ModifyBuffDA(target.playerIndex, carried.BuffId, [cardLevelExcel!.param1, cardLevelExcel.param3], carried)];
    }

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) => GetEffects(model, input);
}

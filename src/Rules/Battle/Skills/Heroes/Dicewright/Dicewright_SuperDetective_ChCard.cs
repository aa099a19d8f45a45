/*
 * Takes the target's ids from GetDeckCardIdList and passes them to the base's Copy, after a
 * performance and an effect on the target's slot. The forecast uses the same ids with CopyAnywhere
 * and no show.
 */
namespace ZarnGame;

/// <summary>Copies cards of the target's deck and hand.</summary>
public class Dicewright_SuperDetective_ChCard : CardCopyingSkillBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        // Read once, so that StartFor and Copy work on the same list.
        var cards = target.GetDeckCardIdList();
        return
        [
            new PerformanceDA(TriggerEvent.Dicewright_SuperDetector_Ult),
            target.currentSlot!.ShowEffect(Dicewright_SuperDetective_V2_ChCard.detectiveEffectName),
            .. Copy(cards, StartFor(cards, input), ECardGetType.Skill, input),
        ];
    }

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        CopyAnywhere(model.players[input.targetPlayerIndex].GetDeckCardIdList(), ECardGetType.Skill, input);
}

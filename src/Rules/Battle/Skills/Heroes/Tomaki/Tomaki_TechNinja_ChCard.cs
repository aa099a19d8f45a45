/*
 * Plays the skill's performance and an effect on the caster's slot, then queues param1 separate
 * gains of the card whose id is param2. The cards go to the input's target player, but their level
 * comes from the caster's character card.
 */
namespace ZarnGame;

/// <summary>Gives cards: its numbers say how many and which.</summary>
public class Tomaki_TechNinja_ChCard : CharacterActiveSkillCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var (caster, numbers) = (model.players[input.casterIndex], cardLevelExcel!);
        return
        [
            new PerformanceDA(TriggerEvent.Tomaki_TechNinja_Ult),
            caster.currentSlot!.ShowEffect("NinJaLandmine"),
            .. Enumerable.Range(0, (int)numbers.param1).Select(_ => new GainOneCardDA(
                input.targetPlayerIndex, (int)numbers.param2, caster.characterCard.cardLevel, ECardGetType.Skill, targetIndex: -1,
                canGetMoreCards: true, closeAnimation: false)),
        ];
    }
}

/*
 * Fires one missile whose damage grows with a count of cards, then explodes NPCs in the same area.
 * The played skill and the forecast share Blast but count differently: one sums
 * GetSlotDeckCardCount over the caster's character passives, the other only the missile cards that
 * Harrowdel_Arab_Gentleman_PassiveBuff has counted. Their damage can therefore differ.
 */
namespace ZarnGame;

/// <summary>One missile, stronger for each card that the caster has found and used this turn.</summary>
public class Harrowdel_Arab_Gentleman_ChCard : CharacterActiveSkillCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var (caster, slot) = (model.players[input.casterIndex], model.mapData.getSlot(input.targetSlot)!);
        // Without such a passive the sum is 0, which leaves the plain param1 damage.
        var cards = caster.buffCarrier.buffDictionary.Values.OfType<CharacterPassiveBuffBase>().Sum(static passive => passive.GetSlotDeckCardCount());
        return
        [
            new PerformanceDA(TriggerEvent.Harrowdel_Suit_Ult),
            caster.currentSlot!.ShowEffect("GoldLaunch"),
            new Missile_GroupDA(slot.x, slot.y, Blast(model, slot, input, cards), "GoldMissile"),
            .. ExplosionComputer.ExplodeNPC(model, slot, EDirection.Middle, GetArea()),
        ];
    }

    /// <summary>The AI counts missile cards.</summary>
    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        var (caster, slot) = (model.players[input.casterIndex], model.mapData.getSlot(input.targetSlot)!);
        var cards = caster.buffCarrier.buffDictionary.Values
            .OfType<Harrowdel_Arab_Gentleman_PassiveBuff>()
            .Sum(static passive => passive.GetUsedMissileCount());
        return [.. Blast(model, slot, input, cards), .. ExplosionComputer.ExplodeNPC(model, slot, EDirection.Middle, GetArea())];
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => HitsAnything(model, input);

    private List<DisplayActionBase> Blast(BattleModel model, MapGridSlot slot, UsingCardInput input, int cards)
    {
        var numbers = cardLevelExcel!;
        // Each card adds param2 percent of param1: with 100, 20 and 3 cards, (0.6 + 1) * 100 =
        // 160. Dividing by 100f keeps the fraction, which whole-number division would lose.
        var damage = (cards * (int)numbers.param2 / 100f + 1) * (int)numbers.param1;
        return ExplosionComputer.getExplosionDAList(
            model, slot, EDirection.Middle, GetArea(), SkillDamage.Hit(input.casterIndex, damage), TriggerEvent.BigBoom, input.casterIndex,
            isDirectDamage: true);
    }
}

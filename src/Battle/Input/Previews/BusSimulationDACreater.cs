/*
 * Turns a ride into a list of actions: the vehicle moves slot by slot and hits whoever it meets,
 * then a dummy of the caster stands at the end while the vehicle is removed. The price and the
 * card's bonus follow, and the dummy goes last. No slot is returned, so this preview never carries
 * a warning.
 */
namespace ZarnGame.Battle;

/// <summary>A vehicle drives along the track and runs over whoever stands there.</summary>
public class BusSimulationDACreater : CardSimulationDACreaterBase<BusCard>
{
    protected override (List<DisplayActionBase> Actions, MapGridSlot? Last) Show(BusCard card, BattleModel model, PlayerBase caster, UsingCardInput input)
    {
        var (vehicle, numbers, dummy) = (card.CarPrefabName, card.cardLevelExcel!, Guid.NewGuid());
        var route = Route(model, caster, input, card.cardBaseExcel!.areaRule, (int)numbers.param1);
        var end = route[^1];
        var facing = FacingAt(end, caster, model);
        List<DisplayActionBase> actions = [new ZephineActiveSkillDA(caster.playerIndex, vehicle, null, 0)];
        // Pairs each slot with the next: four slots give three drives, and a route of only the
        // caster's slot gives none.
        foreach (var (from, to) in route.Zip(route.Skip(1)))
        {
            actions.Add(Drive(vehicle, from, to, caster.playerIndex));
            // A param4 that truncates to 0 adds no hits at all, rather than hits of zero.
            if ((int)numbers.param4 is not 0 and var damage)
                actions.AddRange(Met(to, caster, model).Select(player => Hit(player, caster, EDamageSourceType.TrafficAccident, damage)));
        }
        actions.AddRange(
        [
            Stand(dummy, caster, end, facing, TeamType.Alliance),
            new WalkingAnimationRemoveDA(vehicle, 0),
            ShowAt(input, end, facing),
        ]);
        if ((int)numbers.param2 != 0) actions.Add(Price(caster, numbers.param2));
        actions.AddRange(card.GetBonus(caster, model));
        actions.Add(new RemovePlayerCharacterDummyDA(dummy));
        return (actions, null);
    }

    /// <summary>Life that the caster pays, unaffected by attack and defence.</summary>
    private static ReceiveDamageDA Price(PlayerBase caster, float percent)
    {
        var damage = new DamageData(EDamageSourceType.UseCard)
        {
            damageType = EDamageType.NormalDamage,
            originValue = (int)(percent / 100 * caster.currentLife),
            casterIndex = caster.playerIndex,
            canBeAmplifie = false,
            canBeDefense = false,
            amplifiedByBaseAttackPercentage = false,
        };
        return new(caster.playerIndex, damage);
    }
}

/*
 * Joins two lists: the ride, which a subclass supplies, and the draining, which is the same for
 * all. Both use one route that starts with the caster's slot, so it is never empty and its last
 * slot can serve as the end and as the place for a warning.
 */
namespace ZarnGame.Battle;

/// <summary>Previews a hero riding along the track and draining the players on the way.</summary>
public abstract class DrainingRidePreview<T> : CardSimulationDACreaterBase<T> where T : RideSkillBase
{
    protected sealed override (List<DisplayActionBase> Actions, MapGridSlot? Last) Show(T card, BattleModel model, PlayerBase caster, UsingCardInput input)
    {
        var numbers = card.cardLevelExcel!;
        var route = Route(model, caster, input, card.cardBaseExcel!.areaRule, (int)numbers.param1);
        return ([.. Ride(route, caster, model, input), .. Drain(route, caster, model, (int)numbers.param2)], route[^1]);
    }

    protected abstract List<DisplayActionBase> Ride(List<MapGridSlot> route, PlayerBase caster, BattleModel model, UsingCardInput input);

    private static List<DisplayActionBase> Drain(List<MapGridSlot> route, PlayerBase caster, BattleModel model, int life)
    {
        // Skips the caster's slot, so players sharing it at the start aren't drained.
        var (end, met) = (route[^1], route.Skip(1).SelectMany(slot => Met(slot, caster, model)).ToList());
        if (life == 0 || met.Count == 0) return [];
        // Everyone met loses the same amount and the caster gains the sum: with 20 life and three
        // players, three hits of 20 and a heal of 60.
        return
        [
            new PerformanceDA("VampBoom", [.. met.Select(static player => player.currentSlot!)],
                useFirstOneAsTrigger: true, waitAnimFinish: true, AddSortingOrder: 0),
            new AbsorbEffectSimulationDA([.. met.Select(static player => player.playerIndex)], end.x, end.y),
            end.ShowEffect("VampGetHP", waitsForTrigger: true),
            .. met.Select(player => Hit(player, caster, EDamageSourceType.CharacterSkill, life)),
            Hit(caster, caster, EDamageSourceType.CharacterSkill, life * met.Count, EDamageType.Heal),
        ];
    }
}

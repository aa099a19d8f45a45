/*
 * Computes the route from param1, then lets Pass walk it with two callbacks: Drive for each
 * stretch and RunOver for each player met. Ride wraps this with the vehicle's prefab, after which
 * come the life price, the attack bonus and the action that settles the caster on the last slot.
 * Subclasses change only the prefab.
 */
namespace ZarnGame;

/// <summary>Carries its user along the track and runs over the players on the way.</summary>
public class BusCard : AbstractZarnCardBase
{
    public virtual string CarPrefabName => GameDefinitions.Instance.Bus;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        var route = Route(model, input, caster, (int)cardLevelExcel!.param1);
        // The route must hold at least one slot, or this index throws.
        var end = route[^1];
        return
        [
            .. Ride(CarPrefabName, caster, end, model, Pass(
                route, caster, model, (from, to) => Drive(CarPrefabName, from, to, caster.playerIndex), (player, _) => RunOver(player, caster))),
            .. PriceAndBonus(caster, model),
            new New_PlayerStayAtSlotDA(caster.playerIndex, end.GetCoordinate()),
        ];
    }

    private List<DisplayActionBase> RunOver(PlayerBase player, PlayerBase caster)
    {
        // A param4 below 1 is cut to 0 and makes the ride harmless.
        var damage = (int)cardLevelExcel!.param4;
        return damage == 0 ? [] :
        [
            new ReceiveDamageDA(player.playerIndex, new DamageData(EDamageSourceType.TrafficAccident)
            {
                damageType = EDamageType.NormalDamage, originValue = damage, casterIndex = caster.playerIndex,
            }),
        ];
    }

    private IEnumerable<DisplayActionBase> PriceAndBonus(PlayerBase caster, BattleModel model)
    {
        var numbers = cardLevelExcel!;
        // param2 is a percentage of the current life, read while the list is built: 25 percent of
        // 200 costs 50. A value that is cut to 0 costs nothing, and no price action is added.
        if ((int)numbers.param2 != 0) yield return PayLife(caster, (int)(numbers.param2 / 100 * caster.currentLife));
        foreach (var action in GetBonus(caster, model)) yield return action;
    }

    /// <summary>
    /// The pattern binds param3 to attack only if its whole part is not 0, so no empty buff is
    /// added.
    /// </summary>
    public List<DisplayActionBase> GetBonus(PlayerBase caster, BattleModel model) => (int)cardLevelExcel!.param3 is not 0 and var attack
        ? caster.buffCarrier.AddBuff(new TailwindBuff(attack, caster.playerIndex), model)
        : [];
}

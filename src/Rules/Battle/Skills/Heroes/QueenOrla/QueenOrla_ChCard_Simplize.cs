/*
 * Drives the caster along a route in a ship and then drains the players met on the way. Pass
 * builds the drive and fills the hits list through its callback, and Drain takes the list once the
 * ride is over. The route must not be empty, because its last slot is where ride, drain and caster
 * end.
 */
namespace ZarnGame;

/// <summary>Sails along the track and drains life from every player on the way.</summary>
public class QueenOrla_ChCard_Simplize : RideSkillBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var (caster, definitions) = (GetCaster(model, input), GameDefinitions.Instance);
        var route = Route(model, input);
        var damage = (int)cardLevelExcel!.param2;
        var hits = new List<PlayerBase>();
        var way = Pass(
            route, caster, model, (from, to) => Drive(definitions.BattleShip, from, to, caster.playerIndex),
            (player, _) =>
            {
                // Collects the player without an action of its own. A damage of 0 leaves the list
                // empty.
                if (damage != 0) hits.Add(player);
                return [];
            });
        // The idle effect lasts just for the way inside the ride. The caster is set down after the
        // dark part has ended.
        return
        [
            .. InTheDark(input.targetSlot,
            [
                .. Ride(definitions.BattleShip, caster, route[^1], model,
                [
                    new PutEffectOnPlayerDA(caster.playerIndex, definitions.VampIdle_Alt, null, 0),
                    .. way,
                    new RemoveEffectOnSlotDA(definitions.VampIdle_Alt, 0),
                ]),
                .. Drain(hits, damage, caster, route[^1]),
            ]),
            new New_PlayerStayAtSlotDA(caster.playerIndex, route[^1].GetCoordinate()),
        ];
    }
}

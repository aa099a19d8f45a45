/*
 * Turns a route into an ordered list of display actions: the ship drives from slot to slot, the
 * caster's figure is stood at the last one, and only then is the ship removed.
 */
namespace ZarnGame.Battle;

/// <summary>Previews the voyage along the track. The figure stays at the end until the next run.</summary>
public class QueenOrla_ChCardSimulationDACreater : DrainingRidePreview<QueenOrla_ChCard_Simplize>
{
    protected override List<DisplayActionBase> Ride(List<MapGridSlot> route, PlayerBase caster, BattleModel model, UsingCardInput input)
    {
        // The route needs at least one slot. Neighbours are paired below, so three slots give two
        // drives and one slot gives none.
        var (dummy, ship, end) = (Guid.NewGuid(), GameDefinitions.Instance.BattleShip, route[^1]);
        var facing = FacingAt(end, caster, model);
        return
        [
            new ZephineActiveSkillDA(caster.playerIndex, ship, null, 0),
            new RemovePlayerCharacterDummyDA(dummy),
            .. route.Zip(route.Skip(1), (from, to) => Drive(ship, from, to, caster.playerIndex)),
            Stand(dummy, caster, end, facing, TeamType.Alliance),
            new WalkingAnimationRemoveDA(ship, 0),
            ShowAt(input, end, facing),
        ];
    }
}

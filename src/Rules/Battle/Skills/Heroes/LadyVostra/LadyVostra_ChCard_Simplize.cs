/*
 * Moves the caster along a route slot by slot and then drains the players met on it. Pass builds
 * the movement from Slide and fills the hits list through its callback; Drain uses that list
 * afterwards. The route must hold at least one slot, because its last one is read as the place
 * where the caster stops.
 */
namespace ZarnGame;

/// <summary>Slides along the track and takes life from whoever stands there, also from allies.</summary>
public class LadyVostra_ChCard_Simplize : RideSkillBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var (caster, route, damage, idle) = (GetCaster(model, input), Route(model, input), (int)cardLevelExcel!.param2, GameDefinitions.Instance.VampIdle);
        var hits = new List<PlayerBase>();
        var way = Pass(route, caster, model, Slide, (player, _) =>
        {
            // Only remembers the player and adds no action here. With a damage of 0 the list stays
            // empty, so Drain gets nobody.
            if (damage != 0) hits.Add(player);
            return [];
        });
        // The idle effect is put on before the way and removed after it, and the caster is set
        // down on the last slot only after the dark part.
        return
        [
            .. InTheDark(input.targetSlot,
            [
                new New_PlayerLeaveSlotDA(caster.playerIndex),
                new PutEffectOnPlayerDA(caster.playerIndex, idle, null, 0),
                .. way,
                new RemoveEffectOnSlotDA(idle, 0),
                .. Drain(hits, damage, caster, route[^1]),
            ]),
            new New_PlayerStayAtSlotDA(caster.playerIndex, route[^1].GetCoordinate()),
        ];

        DisplayActionBase Slide(MapGridSlot from, MapGridSlot to) => new PlayerMoveOneStep_NewDA(
            caster.playerIndex, from.x, from.y, to.x, to.y, model.mapData.GetTargetDirection_WithClockwise(to, caster.currentClockDirection),
            EMoveType.Slide, GameDefinitions.Instance.LADY_VOSTRA_DASH_ONE_SLOT_TIME);
    }
}

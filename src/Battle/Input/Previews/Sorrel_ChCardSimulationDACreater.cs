/*
 * Follows the beam along its route and gathers actions in three lists: figures and hits appear as
 * the beam reaches a slot, while pulls and clean-up wait for its end. Each player met gets a
 * dummy, whose id links standing, pull and removal.
 */
namespace ZarnGame.Battle;

/// <summary>Previews a beam that damages the players it meets and pulls them towards the caster.</summary>
public class Sorrel_ChCardSimulationDACreater : CardSimulationDACreaterBase<Sorrel_ChCard_Simplize>
{
    protected override (List<DisplayActionBase> Actions, MapGridSlot? Last) Show(Sorrel_ChCard_Simplize card,
        BattleModel model, PlayerBase caster, UsingCardInput input)
    {
        var (numbers, beam, magnet, start) = (card.cardLevelExcel!, GameDefinitions.Instance.HeartBeam,
            GameDefinitions.Instance.AttractFx, caster.currentSlot!);
        var route = Route(model, caster, input, card.GetArea().rule, card.GetArea().range);
        List<DisplayActionBase> actions = [new PutEffectOnSlotDA(start.x, start.y, beam, null, 0)];
        // Put at the front, so that the target lights up before the beam appears. Without a target
        // slot it is left out.
        if (model.mapData.getSlot(input.targetSlot) is { } target) actions.Insert(0, target.ShowEffect("HeartFire"));
        // Nobody is pulled before the beam has reached its end.
        var (pulls, ends) = (new List<DisplayActionBase>(), new List<DisplayActionBase>());
        // Index 0 is only the starting point: players there are not met, and a route of one slot
        // gives no steps.
        for (var i = 1; i < route.Count; i++)
        {
            actions.Add(new EffectMoveOneStepDA(beam, route[i - 1].x, route[i - 1].y, route[i].x, route[i].y, 0));
            foreach (var player in Met(route[i], caster, model))
            {
                var dummy = Guid.NewGuid();
                actions.Add(Stand(dummy, player, route[i], player.currentDirection, TeamType.Opponent));
                // The cast cuts off decimals, so 0.9 counts as no damage. The pull below is
                // switched off in the same way.
                if ((int)numbers.param1 != 0) actions.Add(Hit(player, caster, EDamageSourceType.CharacterSkill, (int)numbers.param1));
                if ((int)numbers.param2 != 0)
                {
                    // A player met at route[3] is passed a 3. A null result adds no pull, but the
                    // effect is still shown.
                    pulls.AddRange(PlayerMoveOneStep_NewDA.GetSimulationAttractEnemyPlayerDAList(dummy, model, caster, player, (int)numbers.param2, i, out _)
                        ?? []);
                    actions.Add(new PutEffectOnPlayerDummyDA(dummy, magnet, TeamType.Alliance));
                    ends.Add(new RemoveEffectOnSlotDA(magnet, player.playerIndex));
                }
                ends.Add(new RemovePlayerCharacterDummyDA(dummy));
            }
        }
        return ([.. actions, new RemoveEffectOnSlotDA(beam, 0), .. pulls, .. ends], route[^1]);
    }
}

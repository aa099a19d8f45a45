/*
 * Previews a ride in which everyone met is shown by a dummy that can be hit and pushed while the
 * real token stays put. One pass over the route adds drives, dummies, hits and pushes in order and
 * collects the removals for later. The closing block then shows the caster at the end and clears
 * up.
 */
namespace ZarnGame.Battle;

/// <summary>Previews a hero driving along the track, hitting and pushing the players on the way.</summary>
/// <param name="vehicle">The vehicle's animation.</param>
/// <param name="isAlerting">Warns about a doubtful use.</param>
public sealed class PushingRidePreview<T>(Func<string> vehicle, bool isAlerting) : CardSimulationDACreaterBase<T> where T : PushingRideSkillBase
{
    protected override (List<DisplayActionBase> Actions, MapGridSlot? Last) Show(T card, BattleModel model, PlayerBase caster, UsingCardInput input)
    {
        var (numbers, ride, marker, self) = (card.cardLevelExcel!, vehicle(), GameDefinitions.Instance.MoveTargetSelf, Guid.NewGuid());
        var route = Route(model, caster, input, card.cardBaseExcel!.areaRule, (int)numbers.param1);
        var end = route[^1];
        var facing = FacingAt(end, caster, model);
        List<DisplayActionBase> actions = [new ZephineActiveSkillDA(caster.playerIndex, ride, null, 0), new PutEffectOnSlotDA(end.x, end.y, marker, null, 0)];
        // Held back until the ride is over, so that pushed figures stay visible while the vehicle
        // drives on.
        var removals = new List<DisplayActionBase>();
        // Starts at 1 because route[0] is the caster's slot. With four slots and a player on
        // route[2], the order is two drives, dummy, hit, push, last drive.
        for (var i = 1; i < route.Count; i++)
        {
            actions.Add(Drive(ride, route[i - 1], route[i], caster.playerIndex));
            foreach (var player in Met(route[i], caster, model))
            {
                var dummy = Guid.NewGuid();
                actions.Add(Stand(dummy, player, route[i], player.currentDirection, TeamType.Opponent));
                if ((int)numbers.param2 != 0) actions.Add(Hit(player, caster, EDamageSourceType.CharacterSkill, (int)numbers.param2));
                // The push moves the dummy by its id, so it must come after Stand has created it.
                if ((int)numbers.param3 != 0)
                    actions.AddRange(PlayerMoveOneStep_NewDA.GetSimulationPushEnemyPlayerDAList(dummy, model, caster, player, (int)numbers.param3, i, out _));
                removals.Add(new RemovePlayerCharacterDummyDA(dummy));
            }
        }
        actions.AddRange(
        [
            new RemoveEffectOnSlotDA(marker, 0),
            Stand(self, caster, end, facing, TeamType.Alliance),
            new WalkingAnimationRemoveDA(ride, 0),
            ShowAt(input, end, facing),
            .. removals,
            new RemovePlayerCharacterDummyDA(self),
        ]);
        return (actions, isAlerting ? end : null);
    }
}

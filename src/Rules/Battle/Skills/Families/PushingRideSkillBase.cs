/*
 * Builds the action list of a ride along the route that RideSkillBase computes. Pass calls Drive
 * for the steps and Ram for the players met, and Ram's hits and pushes stay inside the way, at the
 * point of the meeting. Once the ride is over, the caster and the pushed players are set on their
 * final slots.
 */
namespace ZarnGame;

/// <summary>A ride that hits and pushes the players in its way. Its parameters are the steps, then the damage and the push.</summary>
public abstract class PushingRideSkillBase : RideSkillBase
{
    /// <summary>The animation of what the caster rides.</summary>
    protected abstract string AnimationName { get; }

    public override int getRandomRequireCount() => 1;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        var route = Route(model, input);
        // Needs a route with at least one slot; checkUsing in the base refuses routes shorter than
        // two.
        var (end, marker) = (route[^1], GameDefinitions.Instance.MoveTargetSelf);
        var pushed = new Dictionary<int, MapSlotCoordinate>();
        // Ram fills pushed during this call, so the landings are read only afterwards.
        var way = Pass(
            route, caster, model, (from, to) => Drive(AnimationName, from, to, caster.playerIndex),
            (player, distance) => Ram(player, distance, caster, model, pushed));
        return
        [
            .. InTheDark(input.targetSlot, Ride(
                AnimationName, caster, end, model, [new PutEffectOnSlotDA(end.x, end.y, marker, null, 0), .. way, new RemoveEffectOnSlotDA(marker, 0)])),
            new New_PlayerStayAtSlotDA(caster.playerIndex, end.GetCoordinate()),
            .. pushed.Select(static landing => new New_PlayerStayAtSlotDA(landing.Key, landing.Value)),
        ];
    }

    /// <param name="pushed">Takes the slot where the player lands.</param>
    private List<DisplayActionBase> Ram(PlayerBase player, int distance, PlayerBase caster, BattleModel model, Dictionary<int, MapSlotCoordinate> pushed)
    {
        // The first number is already taken by the route: with 3, 20 and 2 the ride asks for three
        // steps, hits for 20 and pushes by 2.
        var (damage, steps) = ((int)cardLevelExcel!.param2, (int)cardLevelExcel.param3);
        var actions = new List<DisplayActionBase>();
        if (damage != 0) actions.Add(new ReceiveDamageDA(player.playerIndex, SkillDamage.Hit(caster.playerIndex, damage)));
        if (steps == 0) return actions;
        actions.AddRange(PlayerMoveOneStep_NewDA.GetPushEnemyPlayerDAList(model, caster, player, steps, distance, out var landing));
        // A second push of the same player overwrites the first landing, so only the final slot is
        // used.
        pushed[player.playerIndex] = landing;
        return actions;
    }
}

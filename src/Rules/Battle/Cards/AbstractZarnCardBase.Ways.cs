namespace ZarnGame;

// Building blocks for cards and skills that travel along the track, with or without their caster.
public abstract partial class AbstractZarnCardBase
{
    /// <summary>The route from the caster's slot through the target slot and onwards.</summary>
    protected List<MapGridSlot> Route(BattleModel model, UsingCardInput input, PlayerBase caster, int steps)
    {
        var ahead = MapDistanceComputer.GetAllowPosition(
            model.mapData, input.targetSlot, caster.currentDirection, new DistanceStruct(GetArea().rule, steps + 1));
        // The last slot only tells how the track goes on.
        return [caster.currentSlot!, .. ahead.SkipLast(1)];
    }

    /// <summary>Moves something step by step over the route and affects each player it meets, except the caster.</summary>
    /// <param name="meet">Receives the player and their distance from the caster in steps.</param>
    protected static List<DisplayActionBase> Pass(
        List<MapGridSlot> route, PlayerBase caster, BattleModel model, Func<MapGridSlot, MapGridSlot, DisplayActionBase> move,
        Func<PlayerBase, int, List<DisplayActionBase>> meet)
    {
        var actions = new List<DisplayActionBase>();
        for (var i = 1; i < route.Count; i++)
        {
            actions.Add(move(route[i - 1], route[i]));
            foreach (var player in route[i].GetPlayersOnSlot(model))
                if (player.playerIndex != caster.playerIndex) actions.AddRange(meet(player, i));
        }
        return actions;
    }

    /// <summary>The caster gets into a vehicle or onto a beast, and out of it at the end.</summary>
    protected static List<DisplayActionBase> Ride(
        string animationName, PlayerBase caster, MapGridSlot end, BattleModel model, List<DisplayActionBase> onTheWay) =>
    [
        new New_PlayerLeaveSlotDA(caster.playerIndex),
        Vanish(caster.playerIndex, caster),
        new ZephineActiveSkillDA(caster.playerIndex, animationName, null, 0),
        .. onTheWay,
        new ShowToPosDA(
            caster.playerIndex, end.x, end.y, model.mapData.GetTargetDirection_WithClockwise(end, caster.currentClockDirection),
            isSkill: false, shouldShowDest: true, specialEffName: ""),
        new WalkingAnimationRemoveDA(animationName, 0),
    ];

    /// <summary>The target slot and those ahead of it.</summary>
    protected static List<MapGridSlot> WayAhead(BattleModel model, UsingCardInput input, PlayerBase caster, DistanceStruct distance) =>
        MapDistanceComputer.GetAllowPosition_Front(
            model.mapData, input.targetSlot, caster.WayOnFrom(input.targetSlot, model.mapData), distance, includeSelf: true);

    /// <summary>Whether something that runs ahead from the target slot meets an enemy.</summary>
    protected bool MeetsEnemy(BattleModel model, UsingCardInput input)
    {
        var caster = model.getCurrentPlayer()!;
        var way = WayAhead(model, input, caster, GetArea());
        return model.getEnemyPlayer(caster.playerIndex).Exists(enemy => way.Contains(enemy.currentSlot!));
    }

    /// <summary>Whether any other player stands in the area that starts at the caster.</summary>
    protected bool IsAnybodyAhead(BattleModel model, PlayerBase caster) =>
        MapDistanceComputer.GetAllowPosition(model.mapData, caster.currentSlot!.GetCoordinate(), caster.currentDirection, GetArea())
            .Exists(slot => slot.GetPlayersOnSlot(model).Exists(player => player.playerIndex != caster.playerIndex));

    /// <summary>Wraps the actions so that the board is darkened while they are shown.</summary>
    protected static List<DisplayActionBase> InTheDark(MapSlotCoordinate center, List<DisplayActionBase> actions)
    {
        var darkness = GameDefinitions.Instance.UltBlack;
        return [new PutEffectOnSlotDA(center.x, center.y, darkness, null, 0), .. actions, new RemoveEffectOnSlotDA(darkness, 0)];
    }
}

namespace ZarnGame;

/// <summary>Moves a player on a copy of the battle without asking for input; at a fork it takes the first branch.</summary>
public static class ImaginaryWalk
{
    /// <summary>Walks the given number of steps and applies the effect of the final slot.</summary>
    public static void Move(BattleModel model, PlayerBase walker, int steps)
    {
        FindEnd(model, walker, steps);
        walker.isMoving = false;
        Stay(model, walker);
    }

    /// <summary>Walks without the final slot's effect.</summary>
    /// <returns>The final slot, or <c>null</c> if the walker is off the board.</returns>
    internal static MapGridSlot? FindEnd(BattleModel model, PlayerBase walker, int steps)
    {
        Depart(model, walker, steps);
        while (walker is { remainStep: > 0, currentSlot: not null }) Step(model, walker);
        return walker.currentSlot;
    }

    internal static void Depart(BattleModel model, PlayerBase walker, int steps)
    {
        if (walker.playerIndex == model.currentPlayerIndex) model.ImagineThrow();
        walker.isMoving = true;
        walker.remainStep = steps;
        if (walker.currentSlot is { } departure) Apply(model, departure.OnPlayerDepart(walker, model));
    }

    internal static void Step(BattleModel model, PlayerBase walker)
    {
        var from = walker.currentSlot!;
        if (!from.neighborSlot.TryGetValue(walker.currentDirection, out var to))
        {
            walker.remainStep--;
            return;
        }
        new MoveOneStepDA(walker.playerIndex, walker.currentDirection, from, to).ExcuteOutside(model);
        var reactions = DisplayActionBase.Join(to.OnPlayerMoveThrough(walker, model), walker.OnPlayerMoveThrough(model));
        foreach (var other in model.players)
            if (other != walker && other.currentSlot == to) reactions = DisplayActionBase.Join(reactions, other.OnOtherPlayerPassBy(model, walker));
        Apply(model, reactions);

        // At a dead end the only way is back.
        var wayBack = walker.currentDirection.GetOppositeDirection();
        var next = to.FirstDirectionExcept(wayBack, otherwise: wayBack);
        if (next != walker.currentDirection) new SetDirectionDA(walker.playerIndex, next, false, false).ExcuteOutside(model);
    }

    public static void Stay(BattleModel model, PlayerBase walker)
    {
        if (walker.currentSlot is not { } slot) return;
        if (walker.GetAbleToTriggerNPC())
            Apply(model, DisplayActionBase.Join(slot.OnPlayerStayTriggerNPC(walker, model), slot.TriggerNeighbors(walker, model)));
        new StayAtSlotDA(walker.playerIndex, slot.GetCoordinate()).ExcuteOutside(model);
        Apply(model, slot.OnPlayerStayTriggerGridAI(walker, model));
        Apply(model, walker.buffCarrier.OnStaySlot(slot.GetCoordinate(), model));
        foreach (var player in model.players)
            if (player.currentSlot != null && player.BuffsToRead.CountsTurnOf(walker))
                Apply(model, player.buffCarrier.GodBuffTurnCountDown(model, walker.playerIndex));
    }

    private static void Apply(BattleModel model, List<DisplayActionBase>? actions)
    {
        if (actions == null) return;
        foreach (var action in actions) action.ExcuteOutside(model);
    }
}

namespace ZarnGame;

// A weak computer player that picks its own dice value: it prefers steps that cost it life. No player is one now.
public partial class RollDicePIAction
{
    const int Faces = 6;

    public bool CurrentPlayerIsPoorAI(BattleController controller) => false;

    /// <summary>The life that walking 1 to 6 steps would cost.</summary>
    public List<int> GetNextSixTileLifeOffset(BattleController controller)
    {
        var losses = new List<int>();
        for (int steps = 1; steps <= Faces; steps++)
        {
            var model = controller.dataModel.CopyForAI();
            var walker = model.getCurrentPlayer()!;
            int before = walker.currentLife;
            ImaginaryModelUpdateAsIfPlayerMove(model, walker, steps);
            losses.Add(before - walker.currentLife);
        }
        return losses;
    }

    public int ReturnDiceValueForAI(BattleController controller)
    {
        var weights = GetNextSixTileLifeOffset(controller).ConvertAll(static loss => Math.Max(0, loss));
        int mark = RandomGenerator.nextInt(0, weights.Sum());
        int sum = 0;
        return 1 + weights.FindIndex(weight => (sum += weight) >= mark);
    }

    public void ImaginaryModelUpdateAsIfPlayerMove(BattleModel model, PlayerBase walker, int steps)
    {
        (walker.isMoving, walker.remainStep) = (true, steps);
        if (walker.currentSlot is { } departure) Apply(model, departure.OnPlayerMoveThrough(walker, model));
        while (walker is { remainStep: > 0, currentSlot: { } from })
        {
            if (!from.neighborSlot.TryGetValue(walker.currentDirection, out var to))
            {
                walker.remainStep--;
                continue;
            }
            Apply(model, [new MoveOneStepDA(walker.playerIndex, walker.currentDirection, from, to)]);
            List<DisplayActionBase> reactions = [.. to.OnPlayerMoveThrough(walker, model), .. walker.OnPlayerMoveThrough(model)];
            foreach (var other in model.alivePlayers)
                if (other != walker && other.currentSlot == to) reactions.AddRange(other.OnOtherPlayerPassBy(model, walker));
            Apply(model, reactions);

            // Where the track ends the way back is the only one on.
            var wayBack = walker.currentDirection.GetOppositeDirection();
            var next = to.FirstDirectionExcept(wayBack, otherwise: wayBack);
            if (next != walker.currentDirection) Apply(model, [new SetDirectionDA(walker.playerIndex, next, false, false)]);
        }
        walker.isMoving = false;
        ImaginaryModelUpdateAsIfPlayerStay(model, walker);
    }

    public void ImaginaryModelUpdateAsIfPlayerStay(BattleModel model, PlayerBase walker)
    {
        if (walker.currentSlot is not { } slot) return;
        var actions = new List<DisplayActionBase>();
        if (walker.GetAbleToTriggerNPC())
        {
            actions.AddRange(slot.OnPlayerStayTriggerNPC(walker, model));
            foreach (var (_, neighbor) in slot.neighborSlot) actions.AddRange(neighbor.OnPlayerBeside(walker, model));
        }
        actions.Add(new StayAtSlotDA(walker.playerIndex, slot.GetCoordinate()));
        Apply(model, actions);
        Apply(model, slot.OnPlayerStayTriggerGridAI(walker, model));
        Apply(model, walker.buffCarrier.OnStaySlot(slot.GetCoordinate(), model));
        foreach (var player in model.alivePlayers) Apply(model, player.buffCarrier.GodBuffTurnCountDown(model, walker.playerIndex));
    }

    static void Apply(BattleModel model, List<DisplayActionBase> actions)
    {
        foreach (var action in actions) action.ExcuteOutside(model);
    }
}

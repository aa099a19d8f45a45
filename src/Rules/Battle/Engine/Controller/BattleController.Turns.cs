namespace ZarnGame;

// The steps of a turn after the dice throw. Each calls the next one, unless one of its actions interrupts: then the
// input action that answers goes on from there.
public partial class BattleController
{
    public void MainSequence_StartMoveSteps(PlayerBase player)
    {
        if (player.currentSlot is { } departure)
        {
            // A walk that stopped at a fork to ask has only just reached the slot.
            var hasJustCome = player.isMoving;
            player.isMoving = true;
            EnqueueDisplayAction(new New_PlayerLeaveSlotDA(player.playerIndex));
            EnqueueDisplayActionList(hasJustCome ? ReactToStep(player, departure) : departure.OnPlayerDepart(player, dataModel));
            while (player is { remainStep: > 0, currentSlot: { } slot } && !IsEnding)
                if (TakeStep(player, slot)) return;
            if (IsEnding) return;
            player.isMoving = false;
        }
        MainSequence_TriggerCurrentSlotNPC(player);
    }

    /// <returns>Whether the walk must wait or end on the new slot.</returns>
    private bool TakeStep(PlayerBase player, MapGridSlot from)
    {
        if (!from.neighborSlot.TryGetValue(player.currentDirection, out var to))
            throw new DAExecuteExcetion(
                null, $"Now Turn:{dataModel.turnCount},Index:{dataModel.currentPlayerIndex} Direction no slot");
        EnqueueDisplayAction(new MoveOneStepDA(player.playerIndex, player.currentDirection, from, to));

        // At a fork the player chooses first; the step has its effects when the walk continues.
        var wayOn = FindWayOn(player, to);
        if (wayOn is SelectDirectionDA question) return EnqueueDisplayAction(question);
        return EnqueueDisplayActionList(DisplayActionBase.Join(wayOn == null ? null : [wayOn], ReactToStep(player, to)));
    }

    /// <summary>What the slot, the walker's own effects and the others on the slot do about a step.</summary>
    private List<DisplayActionBase>? ReactToStep(PlayerBase player, MapGridSlot slot)
    {
        var reactions = DisplayActionBase.Join(slot.OnPlayerMoveThrough(player, dataModel), player.OnPlayerMoveThrough(dataModel));
        foreach (var other in dataModel.players)
            if (other != player && other.currentSlot == slot) reactions = DisplayActionBase.Join(reactions, other.OnOtherPlayerPassBy(dataModel, player));
        return reactions;
    }

    /// <returns>null if the track goes straight on.</returns>
    private static DisplayActionBase? FindWayOn(PlayerBase player, MapGridSlot slot)
    {
        var facing = player.currentDirection;
        var wayBack = facing.GetOppositeDirection();
        var ways = slot.neighborSlot.Count;
        if (ways > 2 && player.GetAbleToControlChar()) return new SelectDirectionDA(player.playerIndex, player.playerIndex, WaysExcept(wayBack, slot));

        var next = ways switch
        {
            1 => wayBack,
            2 => slot.FirstDirectionExcept(wayBack),
            _ => slot.GetRightHandSideDirection(facing),
        };
        return next == facing ? null : new SetDirectionDA(player.playerIndex, next, isSkill: false, isClockwise: false);
    }

    private static List<EDirection> WaysExcept(EDirection wayBack, MapGridSlot slot) =>
        [.. slot.neighborSlot.Keys.Where(direction => direction != wayBack)];

    public virtual void MainSequence_TriggerCurrentSlotNPC(PlayerBase player)
    {
        if (player.currentSlot is { } slot && player.GetAbleToTriggerNPC()
            && EnqueueDisplayActionList(slot.OnPlayerStayTriggerNPC(player, dataModel))) return;
        MainSequence_TriggerNeighborSlotNPC(player);
    }

    public void MainSequence_TriggerNeighborSlotNPC(PlayerBase player)
    {
        if (player.currentSlot is { } slot && player.GetAbleToTriggerNPC()
            && EnqueueDisplayActionList(slot.TriggerNeighbors(player, dataModel))) return;
        MainSequence_TriggerCurrentSlotEffect(player);
    }

    public void MainSequence_TriggerCurrentSlotEffect(PlayerBase player)
    {
        if (player.currentSlot is { } slot)
        {
            EnqueueDisplayAction(new StayAtSlotDA(player.playerIndex, slot.GetCoordinate()));
            if (EnqueueDisplayActionList(slot.OnPlayerStayTriggerGrid(player, dataModel))) return;
        }
        MainSequence_TriggerOnStaySlotBuff(player);
    }

    /// <summary>
    /// A slot's offer has been answered. After a walk the turn goes on to its end. If a card or skill brought the player to the slot, they haven't thrown
    /// the dice yet and may still act.
    /// </summary>
    public void MainSequence_ResumeAfterOffer(PlayerBase player)
    {
        if (dataModel.HasWalkedThisTurn) MainSequence_TriggerOnStaySlotBuff(player);
    }

    public void MainSequence_TriggerOnStaySlotBuff(PlayerBase player)
    {
        if (player.currentSlot is { } slot
            && EnqueueDisplayActionList(player.buffCarrier.OnStaySlot(slot.GetCoordinate(), dataModel))) return;
        MainSequence_SomeoneTurnEnd(player);
    }

    public void MainSequence_SomeoneTurnEnd(PlayerBase player)
    {
        // Whoever gives up at a fork walks no further.
        player.isMoving = false;
        // Whoever died in their turn has left the board, but has had the turn.
        List<DisplayActionBase>? ending = null;
        foreach (var other in dataModel.players)
            if (other.currentSlot != null) ending = DisplayActionBase.Join(ending, other.buffCarrier.GodBuffTurnCountDown(dataModel, player.playerIndex));
        if (player.currentSlot != null) ending = DisplayActionBase.Join(ending, player.CreateTurnEndDA(dataModel));
        if (EnqueueDisplayActionList(ending)) return;
        MainSequence_GeneralChangeTurn();
    }

    public void MainSequence_GeneralChangeTurn()
    {
        if (IsEnding) return;
        // Cancel any open prompt of the player whose turn ends here.
        dataModel.modelState = EBattleModelState.WaitingSystemAction;
        var isNewRound = dataModel.nextPlayer(out int next);
        if (gameLogHandler.shouldRecord) gameLogHandler.AddDirectLog($"[ChangeTurn] {dataModel.currentPlayerIndex}->{next},{isNewRound}");

        if (!isNewRound) MainSequence_PrepareNextTurn(dataModel.players[next]);
        else if (dataModel.turnCount < MaxRound) EnqueuePlayerInputActionInside(new StartTurnPIAction());
        else
        {
            var gameOver = TimeIsUp(dataModel);
            ApplyAndQueue(new PreGameOverDA());
            HandOverGameOver(gameOver);
        }
    }

    public void MainSequence_PrepareNextTurn(PlayerBase player)
    {
        if (player.status == EPlayerStatus.Death)
        {
            dataModel.currentPlayerIndex = player.playerIndex;
            MainSequence_GeneralChangeTurn();
        }
        else EnqueuePlayerInputActionInside(new PlayerStartTurnPIAction(player.playerIndex));
    }

    public virtual void Sync_TurnEnd(PlayerBase player) { }
}

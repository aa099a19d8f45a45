namespace ZarnGame;

// The two queues and the main step that works them off. The step is one loop: a call that arrives while it runs only
// marks that there is more to do, so a battle without display doesn't deepen the stack.
public partial class BattleController
{
    /// <summary>The entry for input actions that rules make: a server-only one is dropped unless this side is the server.</summary>
    public virtual void EnqueuePlayerInputActionInside(PlayerInputActionBase pia) => throw new NotImplementedException();

    /// <summary>The entry for input actions that players or the server send.</summary>
    /// <returns>Success when it was taken up at once, NotExcute when it waits.</returns>
    public virtual GameOPResultCode EnqueuePlayerInputAction(PlayerInputActionBase pia) => throw new NotImplementedException();

    public void EnqueuePlayerInputActionList(List<PlayerInputActionBase> list) => throw new NotImplementedException();

    /// <summary>The check before an input handler passes an action on.</summary>
    public virtual GameOPResultCode CheckForcePIAction(PlayerInputActionBase pia) => pia.CheckAction(this);

    public virtual void ExecutePlayerInputAction(PlayerInputActionBase pia) => throw new NotImplementedException();

    /// <summary>Runs an input action at once, past the queue: a player has left.</summary>
    public void ExecutePlayerInputActionSurrender(PlayerInputActionBase pia) => throw new NotImplementedException();

    /// <summary>Applies the action to the data model and queues it for display.</summary>
    /// <returns>Whether the rule step that made it must stop.</returns>
    public virtual bool EnqueueDisplayAction(DisplayActionBase da) => throw new NotImplementedException();

    /// <summary>Stops at the first action that interrupts; those behind it are dropped.</summary>
    public bool EnqueueDisplayActionList(List<DisplayActionBase>? list) => throw new NotImplementedException();

    /// <summary>For an action that the data model has already seen.</summary>
    public void EnqueueDisplayActionToRuntime(DisplayActionBase da) => displayActionQueue.Enqueue(da);

    /// <summary>Shows one action.</summary>
    public virtual void ExecuteDActionByHandler(DisplayActionBase da) => throw new NotImplementedException();

    /// <summary>An action has been shown.</summary>
    public virtual void FinishDA(DisplayActionBase da) => throw new NotImplementedException();

    public void FetchNextAction() => throw new NotImplementedException();

    public void ResetSlowMotion() => isSlowMotionMode = false;

    public virtual void RecordBattleDA(DisplayActionBase da) { }

    public virtual void CallAddBattleHistroy() { }

    /// <summary>Completes a history row from the data model.</summary>
    public BattleHistory AnalysisHistory(BattleHistory history) => throw new NotImplementedException();

    public void BattleCampaign_HandleDisplayAction(DisplayActionBase da) => campaignController.HandleDisplayAction(da);

    public void BattleCampaign_UpdateMissionUI(DisplayActionBase da) => throw new NotImplementedException();
}

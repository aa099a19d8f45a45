namespace ZarnGame;

// The two queues and the main step that works them off. The step is one loop: a call that arrives while it runs only
// marks that there is more to do, so a battle without display doesn't deepen the stack.
public partial class BattleController
{
    private bool m_isWorking;
    private bool m_hasMoreToDo;
    /// <summary>One at a time; while it is on display, whatever else arrives waits.</summary>
    private DisplayActionBase? m_shownAction;

    /// <summary>The entry for input actions that rules make: a server-only one is dropped unless this side is the server.</summary>
    public virtual void EnqueuePlayerInputActionInside(PlayerInputActionBase pia)
    {
        if (pia.IsServerSendOnly && !battleSetting.isServer) m_awaitedFromServer = pia.GetType();
        else EnqueuePlayerInputAction(pia);
    }

    /// <summary>The entry for input actions that players at this device or the server send.</summary>
    /// <returns>Success when it was taken up at once, NotExcute when it waits.</returns>
    public virtual GameOPResultCode EnqueuePlayerInputAction(PlayerInputActionBase pia)
    {
        if (gameLogHandler.shouldRecord) gameLogHandler.AddDirectLog($"-- Enqueue PIA: {pia}");
        playerInputActionQueue.Enqueue(pia);
        return TakeUpInputs();
    }

    public void EnqueuePlayerInputActionList(List<PlayerInputActionBase> list)
    {
        if (gameLogHandler.shouldRecord) gameLogHandler.AddDirectLog($"-- Enqueue piaList: {list.Count}");
        foreach (var pia in list) playerInputActionQueue.Enqueue(pia);
        TakeUpInputs();
    }

    private GameOPResultCode TakeUpInputs()
    {
        if (m_shownAction != null || displayActionQueue.Count > 0 || runtimeModel.modelState == EBattleModelState.Running) return GameOPResultCode.NotExcute;
        FetchNextAction();
        return GameOPResultCode.Success;
    }

    /// <summary>The main step: shows what is queued, then runs the next input action, then asks for more.</summary>
    public void FetchNextAction()
    {
        m_hasMoreToDo = true;
        if (m_isWorking) return;
        m_isWorking = true;
        try
        {
            while (m_hasMoreToDo)
            {
                m_hasMoreToDo = false;
                if (m_shownAction == null && runtimeModel.modelState != EBattleModelState.Finish) TakeNextAction();
            }
        }
        finally { m_isWorking = false; }
    }

    private void TakeNextAction()
    {
        var stateBefore = runtimeModel.modelState;
        // The last actions of a battle are shown after the input that ends it.
        var inputsFirst = stateBefore == EBattleModelState.NearFinish && playerInputActionQueue.Count > 0;
        if (displayActionQueue.Count > 0 && !inputsFirst)
        {
            ShowDeathInSlowMotion();
            ExecuteDActionByHandler(displayActionQueue.Dequeue());
        }
        else if (playerInputActionQueue.TryDequeue(out var pia))
        {
            runtimeModel.modelState = EBattleModelState.Running;
            pia.SetBeforeModelState(stateBefore);
            ExecutePlayerInputAction(pia);
        }
        else
        {
            if (stateBefore == EBattleModelState.Running) runtimeModel.modelState = EBattleModelState.WaitingSystemAction;
            AskForNextInput();
        }
    }

    /// <summary>The check before an input handler passes an action on.</summary>
    public virtual GameOPResultCode CheckForcePIAction(PlayerInputActionBase pia) => pia.CheckAction(this);

    public virtual void ExecutePlayerInputAction(PlayerInputActionBase pia)
    {
        // Actions enqueued by the rule step wait until it has ended, even if the caller is not the main step.
        var wasWorking = m_isWorking;
        m_isWorking = true;
        try
        {
            m_isAsking = false;
            if (dataModel.modelState == EBattleModelState.AcceptInputAction) dataModel.modelState = EBattleModelState.WaitingSystemAction;
            var result = Judge(pia);
            if (result.IsGeneralSuccsess()) RunRuleStep(pia);
            else
            {
                LogRefused(pia, result);
                if (result != GameOPResultCode.BattlePIA_ErrorPlayer)
                    playerInputs.GetValueOrDefault(dataModel.currentPlayerIndex)?.CallBackWhenUsePlayerInputFail(result, pia);
            }
            CountRefusals(pia, result);
        }
        finally { m_isWorking = wasWorking; }
        FetchNextAction();
    }

    /// <returns>Whether the action may run now, or why not.</returns>
    private GameOPResultCode Judge(PlayerInputActionBase pia)
    {
        var state = dataModel.modelState == EBattleModelState.AcceptInputAction
            ? EBattleModelState.WaitingSystemAction
            : dataModel.modelState;
        if (pia.AllowBreakState != EBattleModelState.PIACanBreakAnyState && pia.AllowBreakState != state) return GameOPResultCode.BattlePIA_ErrorState;
        try
        {
            var result = pia.CheckAction(this);
            var isOthersTurn = pia.requirePlayerIndex && pia.playerIndex != dataModel.currentPlayerIndex;
            return result.IsGeneralSuccsess() && isOthersTurn ? GameOPResultCode.BattlePIA_ErrorPlayer : result;
        }
        catch (Exception exception)
        {
            ReportBrokenStep(pia, exception);
            return GameOPResultCode.Battle_UnknownError;
        }
    }

    /// <summary>The input has passed its checks and has its random values. Its rule step, which may change it, comes next.</summary>
    protected virtual void OnInputAccepted(PlayerInputActionBase pia) { }

    private void RunRuleStep(PlayerInputActionBase pia)
    {
        playerInputs.GetValueOrDefault(dataModel.currentPlayerIndex)?.CallBackWhenUsePlayerInputSuccess(pia);
        if (m_awaitedFromServer == pia.GetType()) m_awaitedFromServer = null;
        pastPIAQueue.Enqueue(pia);
        try
        {
            if (battleSetting.shouldDetermineRandomValue) pia.DetermineRandomValue(this);
            OnInputAccepted(pia);
            pia.ExecuteAction(this);
        }
        catch (Exception exception)
        {
            ReportBrokenStep(pia, exception);
            // Advance the turn even if its start threw; otherwise the previous player's turn would restart for ever.
            if (pia is PlayerStartTurnPIAction start && dataModel.currentPlayerIndex != start.playerIndex)
                EnqueueDisplayAction(new SomeoneTurnStartDA(start.playerIndex, start.turnTime));
        }
        LogExecuted(pia);
    }

    /// <summary>Runs an input action immediately, bypassing the queue; used when a player has left.</summary>
    public void ExecutePlayerInputActionSurrender(PlayerInputActionBase pia)
    {
        // An action that runs in any state leaves a question to another player open.
        if (pia.AllowBreakState != EBattleModelState.PIACanBreakAnyState) dataModel.modelState = EBattleModelState.WaitingSystemAction;
        ExecutePlayerInputAction(pia);
    }
}

namespace ZarnGame;

// Display actions: applied to the data model when they are enqueued, shown one at a time on the runtime model.
public partial class BattleController
{
    /// <summary>Whether the result is decided, so that no player dies, moves or is prompted any more.</summary>
    public bool IsEnding => dataModel.modelState >= EBattleModelState.NearFinish;

    /// <summary>Applies the action to the data model and queues it for display.</summary>
    /// <returns>Whether the rule step that made it must stop: the action waits for a player, or the battle is over.</returns>
    public virtual bool EnqueueDisplayAction(DisplayActionBase da)
    {
        ApplyAndQueue(da);
        if (!IsEnding) SettleConsequences(da);
        return da.isInterruptAction || IsEnding;
    }

    /// <summary>Stops at the first action that interrupts; those behind it are dropped.</summary>
    public bool EnqueueDisplayActionList(List<DisplayActionBase>? list)
    {
        var stops = false;
        for (var i = 0; i < list?.Count && !stops; i++)
        {
            if (list[i].IsPointless(dataModel)) continue;
            m_blow = new(list, i);
            stops = EnqueueDisplayAction(list[i]);
        }
        m_blow = null;
        return stops || IsEnding;
    }

    /// <summary>For an action that the data model has already seen.</summary>
    public void EnqueueDisplayActionToRuntime(DisplayActionBase da) => displayActionQueue.Enqueue(da);

    private void ApplyAndQueue(DisplayActionBase da)
    {
        try
        {
            da.ExcuteOutside(dataModel);
            BattleCampaign_HandleDisplayAction(da);
        }
        catch (Exception exception) { ReportBrokenStep(da, exception); }
        dataModel.RecalculatePoint();
        displayActionQueue.Enqueue(da);
        if (gameLogHandler.shouldRecord) gameLogHandler.AddPIASubLog($"-- Enqueue DA: {da.GetType().Name}");
    }

    /// <summary>Shows one action.</summary>
    public virtual void ExecuteDActionByHandler(DisplayActionBase da)
    {
        m_shownAction = da;
        m_isAsking = false;
        runtimeModel.modelState = EBattleModelState.Running;
        try { da.ExcuteOutside(runtimeModel); }
        catch (Exception exception) { ReportBrokenStep(da, exception); }
        runtimeModel.RecalculatePoint();
        if (gameLogHandler.shouldRecord) gameLogHandler.AddDirectLog($" Exec DA: {da.GetDALog()}");
        RecordBattleDA(da);

        if (!handlerTable.TryGetValue(da.GetType(), out var handler)) FinishDA(da);
        else
        {
            try { handler.Clone().ExecuteDA(da, this, FinishDA); }
            catch (Exception exception)
            {
                // A handler that threw will never report its end, and the battle would wait for ever.
                ReportBrokenStep(da, exception);
                FinishDA(da);
            }
        }
    }

    /// <summary>Reports that an action has been shown. Ignored unless it is the action on display, and only counted once.</summary>
    public virtual void FinishDA(DisplayActionBase da)
    {
        if (da != m_shownAction) return;
        m_shownAction = null;
        daHandlerRecorder.RecordDA(da);
        FetchAfterDisplay();
    }

    /// <summary>Goes on after an action has been shown.</summary>
    protected virtual void FetchAfterDisplay() => FetchNextAction();

    public virtual void RecordBattleDA(DisplayActionBase da) { }

    public virtual void CallAddBattleHistroy() { }

    /// <summary>Completes a history row from the data model.</summary>
    public BattleHistory AnalysisHistory(BattleHistory history)
    {
        history.turn = dataModel.turnCount;
        if (history.casterIndex != -1) history.caster = dataModel.getPlayer(history.casterIndex);
        if (history.receiverIndex != -1) history.receiver = dataModel.getPlayer(history.receiverIndex);
        if (history.slot_x != -1 && history.slot_y != -1) history.slot = dataModel.mapData.getSlot(history.slot_x, history.slot_y);
        if (history.skill != null) history.skill = history.caster?.activeSkillCard;
        history.triggerWonder = (WonderSundry?)history.triggerWonder?.Clone();
        return history;
    }

    public void BattleCampaign_HandleDisplayAction(DisplayActionBase da) => campaignController.HandleDisplayAction(da);

    public void BattleCampaign_UpdateMissionUI(DisplayActionBase da)
    {
        campaignController.HandleDisplayActionForUI(da);
        foreach (var input in playerInputs.Values) input.UpdateBattleMission(campaignController.subQuestsForUI);
    }
}

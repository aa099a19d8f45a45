namespace ZarnGame.Battle;

// The actions that one action consists of. Those without a handler count as shown at once.
public partial class ClientDAHandlerBase<T>
{
    private int subCount;
    private int totalSubCount;
    private Action? onFinishAllSubsDelegate;

    /// <summary>Shows all at the same time.</summary>
    /// <param name="OnFinishSubs">Called when the last one has been shown.</param>
    protected void ExecuteAllSubDA(Action? OnFinishSubs)
    {
        if (!BeginSubs(OnFinishSubs)) return;
        foreach (var sub in currentAction.subActions.ToArray()) Show(sub, FinishOneSub);
    }

    /// <summary>Shows one after the other.</summary>
    protected void SequentiallyExecuteAllSubDA(Action OnFinishSubs)
    {
        if (BeginSubs(OnFinishSubs)) Show(currentAction.subActions[0], FetchNextSubAction);
    }

    private bool BeginSubs(Action? onFinish)
    {
        totalSubCount = currentAction.subActions.Count;
        subCount = 0;
        onFinishAllSubsDelegate = onFinish;
        if (totalSubCount == 0) onFinish?.Invoke();
        return totalSubCount > 0;
    }

    private void FinishOneSub(DisplayActionBase cmd)
    {
        if (++subCount == totalSubCount) onFinishAllSubsDelegate?.Invoke();
    }

    private void FetchNextSubAction(DisplayActionBase cmd)
    {
        if (++subCount < totalSubCount) Show(currentAction.subActions[subCount], FetchNextSubAction);
        else onFinishAllSubsDelegate?.Invoke();
    }

    private void Show(DisplayActionBase sub, Action<DisplayActionBase> onFinish)
    {
        // An effect may end later than its battle.
        if (!displayController.IsInScene) return;
        if (controller.handlerTable.TryGetValue(sub.GetType(), out var handler)) handler.Clone().ExecuteDA(sub, controller, onFinish);
        else onFinish(sub);
    }
}

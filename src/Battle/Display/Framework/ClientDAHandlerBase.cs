using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// Shows display actions of one class on the battle's stage. A class that derives from it is found and used
/// by itself. It reports its action once, with <see cref="FinishHandler"/>; the battle then shows the next one.
/// </summary>
[HandlerFamily]
public abstract partial class ClientDAHandlerBase<T> : DAHandlerBase<T, ClientBattleControllerBase> where T : DisplayActionBase
{
    /// <summary>All three are set when the handler starts.</summary>
    protected T currentAction = null!;
    protected BattleController controller = null!;
    protected ClientBattleControllerBase displayController = null!;

    private Action<DisplayActionBase>? OnFinishDelegate;
    private ReportWatch? watch;

    public override void ExecuteDA(DisplayActionBase cmd, BattleController controller, Action<DisplayActionBase> OnFinish)
    {
        Take(cmd, controller);
        OnFinishDelegate = OnFinish;
        watch = ReportWatch.Of(displayController);
        watch.Add(this, cmd, () => FinishHandler(currentAction));
        // A routine that threw would keep the battle waiting for ever.
        displayController.StartRoutine(ExecuteDAInternal(currentAction, displayController)).WhenEnded(routine =>
        {
            if (routine.State == RoutineState.Failed) FinishHandler(currentAction);
        });
    }

    /// <summary>Shows the action. It may continue after reporting, alongside the next action.</summary>
    protected virtual IEnumerator ExecuteDAInternal(T action, ClientBattleControllerBase controller)
    {
        yield return null;
        FinishHandler(action);
    }

    /// <summary>The action has been shown. Further calls do nothing.</summary>
    protected void FinishHandler(T action)
    {
        var report = OnFinishDelegate;
        OnFinishDelegate = null;
        StopWatching();
        report?.Invoke(action);
    }

    /// <summary>For handlers that wait for the player or never report: <see cref="ReportWatch"/> leaves them alone.</summary>
    protected void StopWatching()
    {
        if (watch != null) watch.Remove(this);
        watch = null;
    }

    /// <summary>Reports at once if the effect whose strike would end the action doesn't exist.</summary>
    protected void FinishWithout(SceneObject? effect)
    {
        if (effect == null) FinishHandler(currentAction);
    }

    private void Take(DisplayActionBase cmd, BattleController controller)
    {
        currentAction = (T)cmd;
        this.controller = controller;
        displayController = (ClientBattleControllerBase)controller;
    }
}

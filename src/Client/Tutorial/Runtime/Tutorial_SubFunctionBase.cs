using Engine;

namespace ZarnGame.Client;

/// <summary>One piece of behaviour in a leaf's template, started by the action <c>RunSubFunction</c>. It is destroyed with its leaf.</summary>
public abstract class Tutorial_SubFunctionBase : Component
{
    /// <summary>False only rechecks the tree, so the leaf stays while its conditions hold.</summary>
    public bool closeCurrentLeafWhenFinish = true;

    /// <summary>Run by <see cref="Finish"/>. A template separates them with semicolons.</summary>
    public List<TutorialActionData> finishActions = [];

    [NotCopied] private List<TutorialActionData> triggerActions = [];

    protected static TutorialRuntimeManager Runtime => TutorialRuntimeManager.instance!;

    /// <summary>False once the leaf has ended, which any action can cause.</summary>
    private bool IsLeafCurrent => Runtime.currentLeaf == GetComponentInParent<TutorialTreeLeaf>(includeInactive: true);

    public virtual void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions) =>
        this.triggerActions = [.. triggerActions];

    public void TriggerActions() => RunInLeaf(triggerActions);

    public void Finish(bool callFinishAction)
    {
        if (callFinishAction) RunInLeaf(finishActions);
        FinishThisSubFunction();
    }

    public void FinishThisSubFunction()
    {
        if (closeCurrentLeafWhenFinish && IsLeafCurrent) Runtime.ForceToFinishLeaf();
        else Runtime.RecheckTutorial();
    }

    protected void RunInLeaf(IEnumerable<TutorialActionData> actions)
    {
        if (IsLeafCurrent && !Runtime.Run(actions)) Runtime.AbandonLeaf($"an action of {Name} failed");
    }
}

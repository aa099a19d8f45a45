namespace ZarnGame;

/// <summary>
/// One change of a battle's state. It is applied to the data model when it is enqueued and to the runtime model when it is shown; the AI also undoes it.
/// Derived classes change the model in <see cref="Execute"/> only.
/// </summary>
public abstract partial class DisplayActionBase
{
    public bool mShouldShowAnimation = true;
    public List<DisplayActionBase>? mSubActions;
    /// <summary>Sub-actions are prepared once, on the first model; the others get the same ones.</summary>
    public bool isAlreadyPrepareSubActions;

    protected DisplayActionBase() { }

    protected DisplayActionBase(List<DisplayActionBase>? subActions) => mSubActions = subActions;

    /// <summary>The model's turn count when the action was last applied.</summary>
    public int turn { get; set; }

    public List<DisplayActionBase> subActions => mSubActions ??= [];

    /// <summary>Adds nothing for <c>null</c>, which is what most buffs and slots answer.</summary>
    protected void AddSubActions(List<DisplayActionBase>? actions) => mSubActions = Join(mSubActions, actions);

    /// <summary>Appends to the first list. Both may be <c>null</c>, because a battle asks thousands of times what happens, and mostly nothing does.</summary>
    internal static List<DisplayActionBase>? Join(List<DisplayActionBase>? first, List<DisplayActionBase>? second)
    {
        if (first == null || second == null) return first ?? second;
        first.AddRange(second);
        return first;
    }

    /// <summary>Whether the controller looks for dead players afterwards.</summary>
    public virtual bool ShouldCheckDeath => mSubActions?.Exists(static action => action.ShouldCheckDeath) ?? false;

    public virtual bool shouldShowAnimation => mShouldShowAnimation;

    /// <summary>Whether the rule step that enqueued the action must stop and wait.</summary>
    public virtual bool isInterruptAction => false;

    /// <summary>Whether the action goes into the replay record.</summary>
    public virtual bool shouldRecordDA => false;

    /// <summary>Whether what came before it in its list has made it pointless, such as an offer to a player who has just died.</summary>
    public virtual bool IsPointless(BattleModel model) => false;

    public virtual void Execute(BattleModel model) { }

    /// <summary>Builds the sub-actions.</summary>
    public virtual void PrepareSubActions(BattleModel model) => isAlreadyPrepareSubActions = true;

    public virtual void Undo(BattleModel model) { }

    /// <summary>Applies the action and its sub-actions; the only entry point for that.</summary>
    public void ExcuteOutside(BattleModel model)
    {
        if (!isAlreadyPrepareSubActions)
        {
            isAlreadyPrepareSubActions = true;
            PrepareSubActions(model);
        }
        ExecuteSelfAndSub(model);
    }

    public void ExecuteSelfAndSub(BattleModel model)
    {
        turn = model.turnCount;
        model.RecordLastDA(this);
        Execute(model);
        for (var i = 0; i < mSubActions?.Count; i++)
        {
            if (mSubActions[i].IsPointless(model)) mSubActions.RemoveAt(i--);
            else mSubActions[i].ExcuteOutside(model);
        }
        if (shouldRecordDA && model is { modelType: EBattleModelType.Data, ISAIUSE: false }) model.pastDAQueue.Enqueue(this);
    }

    /// <summary>Undoes the action and its sub-actions, in reverse order.</summary>
    public void UndoOutside(BattleModel model)
    {
        for (var i = (mSubActions?.Count ?? 0) - 1; i >= 0; i--) mSubActions![i].UndoOutside(model);
        Undo(model);
    }

    /// <summary>
    /// A copy for the history of a copied model. The default is a deep copy; an action that refers to players, cards or slots must override it with a
    /// shallow one, or the whole board is copied.
    /// </summary>
    public virtual DisplayActionBase SelfCopy() => this.Copy();

    protected DisplayActionBase ShallowCopy() => (DisplayActionBase)MemberwiseClone();
}

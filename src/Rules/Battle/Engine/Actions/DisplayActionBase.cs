namespace ZarnGame;

/// <summary>
/// One change of a battle's state. It is applied to the data model when it is enqueued and to the runtime model when
/// it is shown; the AI also takes it back. Derived classes change the model in <see cref="Execute"/> only.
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

    /// <summary>Whether the controller looks for dead players afterwards.</summary>
    public virtual bool ShouldCheckDeath => mSubActions?.Exists(static action => action.ShouldCheckDeath) ?? false;

    public virtual bool shouldShowAnimation => mShouldShowAnimation;

    /// <summary>Whether the rule step that enqueued the action must stop and wait.</summary>
    public virtual bool isInterruptAction => false;

    /// <summary>Whether the action goes into the replay record.</summary>
    public virtual bool shouldRecordDA => false;

    public virtual void Execute(BattleModel model) { }

    /// <summary>Builds the sub-actions.</summary>
    public virtual void PrepareSubActions(BattleModel model) => isAlreadyPrepareSubActions = true;

    public virtual void Undo(BattleModel model) { }

    /// <summary>The one way to apply an action.</summary>
    public void ExcuteOutside(BattleModel model) => throw new NotImplementedException();

    public void ExecuteSelfAndSub(BattleModel model) => throw new NotImplementedException();

    /// <summary>The one way to take an action back.</summary>
    public void UndoOutside(BattleModel model) => throw new NotImplementedException();

    /// <summary>A copy for the past of a copied model.</summary>
    public virtual DisplayActionBase SelfCopy() => throw new NotImplementedException();

    protected DisplayActionBase ShallowCopy() => (DisplayActionBase)MemberwiseClone();
}

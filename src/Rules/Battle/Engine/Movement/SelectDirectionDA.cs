/*
 * Opens the prompt at a fork by switching the model to AcceptDirectionAction, the state in which
 * SelectDirectionPIAction can run. That input later finds this action in the model's history and
 * checks its answer against the target and directions kept here.
 */
namespace ZarnGame;

/// <summary>Asks a player which way to turn.</summary>
public class SelectDirectionDA : DisplayActionBase
{
    public int controllerPlayerIndex;
    public int targetPlayerIndex;
    public List<EDirection> direction;
    public EBattleModelState storedState;

    public SelectDirectionDA(int controllerPlayerIndex, int targetPlayerIndex, List<EDirection> directions)
    {
        this.controllerPlayerIndex = controllerPlayerIndex;
        this.targetPlayerIndex = targetPlayerIndex;
        direction = directions;
    }

    /// <summary>
    /// Marks the action as a prompt; New_PlayerStayAtSlotDA drops such actions for a player who
    /// isn't the current one.
    /// </summary>
    public override bool isInterruptAction => true;

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        this.FindPlayer(model, controllerPlayerIndex);
        this.FindPlayer(model, targetPlayerIndex);
        storedState = model.modelState;
        model.modelState = EBattleModelState.AcceptDirectionAction;
    }

    public override void Undo(BattleModel model) => model.modelState = storedState;
}

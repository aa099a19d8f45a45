/*
 * Execute looks up the player and the wonder, sets the time to answer and puts the model into
 * AcceptBuildingWonder, the state that ConstructWonderPIAction declares as its own. That action
 * later compares the player's answer with the fields of this offer.
 */
namespace ZarnGame;

/// <summary>Asks a player what to build.</summary>
public class SelectBuildWonderDA : DisplayActionBase
{
    public int controllerPlayerIndex;
    public int targetWonderIndex;
    public List<EWonderType> allowWonderType;
    /// <summary>
    /// The level to build up from; an answer must ask for exactly one more, so 1 calls for 2.
    /// </summary>
    public int originLevel = 1;
    public bool canCancel = true;
    public EBattleModelState storedState;

    public SelectBuildWonderDA(
        int controllerPlayerIndex, int targetWonderIndex, List<EWonderType> allowWonderType, int originLevel,
        bool canCancel)
    {
        this.controllerPlayerIndex = controllerPlayerIndex;
        this.targetWonderIndex = targetWonderIndex;
        this.allowWonderType = allowWonderType;
        this.originLevel = originLevel;
        this.canCancel = canCancel;
    }

    public override bool isInterruptAction => true;

    /// <summary>
    /// Holds when the player is missing, stands on no slot or has no life left.
    /// </summary>
    public override bool IsPointless(BattleModel model) =>
        model.getPlayer(controllerPlayerIndex) is not { currentSlot: not null, currentLife: > 0 };

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        this.FindPlayer(model, controllerPlayerIndex);
        this.FindWonder(model, targetWonderIndex);
        storedState = model.modelState;
        // Skipped when no handler is set; the offer still opens.
        model.SetRemainTime?.Invoke(GameDefinitions.Instance.ServerForceMoveTime_SelectBuildWonderState, false);
        model.modelState = EBattleModelState.AcceptBuildingWonder;
    }

    /// <summary>
    /// Relies on Execute having stored the state before replacing it.
    /// </summary>
    public override void Undo(BattleModel model) => model.modelState = storedState;

    public override string GetDALog() =>
        base.GetDALog() + $"[player = {controllerPlayerIndex}, wonderId = {targetWonderIndex}]";
}

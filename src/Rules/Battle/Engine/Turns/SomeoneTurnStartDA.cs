/*
 * Makes the given player the current one, hands the turn time to the model's clock and opens the
 * model for input. Execute saves the former player and state before it overwrites them, and Undo
 * restores both from those fields. Undo therefore needs an earlier Execute of the same instance.
 */
namespace ZarnGame;

/// <summary>Starts the phase in which the player acts.</summary>
public class SomeoneTurnStartDA : DisplayActionBase
{
    public int playerIndex;
    public float turnTime;
    public int storedPlayerIndex;
    public EBattleModelState storedState;

    public SomeoneTurnStartDA(int playerIndex, float turnTime)
    {
        this.playerIndex = playerIndex;
        this.turnTime = turnTime;
    }

    public override void Execute(BattleModel model)
    {
        this.CheckPlayerIndex(model, playerIndex);
        storedPlayerIndex = model.currentPlayerIndex;
        storedState = model.modelState;
        model.currentPlayerIndex = playerIndex;
        model.SetRemainTime?.Invoke(turnTime, true);
        // Set on every type of model, unlike in SomeoneTurnEndDA, so Undo restores it without a
        // condition.
        model.modelState = EBattleModelState.AcceptInputAction;
    }

    public override void Undo(BattleModel model)
    {
        model.currentPlayerIndex = storedPlayerIndex;
        model.modelState = storedState;
    }

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}]";

    public override List<BattleHistory> GetDAHistorys() =>
        [new BattleHistory { casterIndex = playerIndex, isAdd = false, DAname = GetType().Name }];
}

/*
 * Makes the given player the current one and, on the data model, closes the phase in which input
 * is accepted. Execute first saves the former player and state in the stored fields. Undo reads
 * them back, so it must follow an Execute of the same instance.
 */
namespace ZarnGame;

public class SomeoneTurnEndDA : DisplayActionBase
{
    public int playerIndex;
    public EBattleModelState storedState;
    public int storedCurrentPlayer;

    public SomeoneTurnEndDA(int playerIndex) => this.playerIndex = playerIndex;

    public override void Execute(BattleModel model)
    {
        this.CheckPlayerIndex(model, playerIndex);
        storedCurrentPlayer = model.currentPlayerIndex;
        model.currentPlayerIndex = playerIndex;
        storedState = model.modelState;
        // Only the data model changes state here; the runtime model's state follows the queues.
        if (model.modelType == EBattleModelType.Data) model.modelState = EBattleModelState.WaitingSystemAction;
    }

    public override void Undo(BattleModel model)
    {
        // Tests the same condition as Execute, because on other models the state wasn't changed
        // here and must not be overwritten.
        if (model.modelType == EBattleModelType.Data) model.modelState = storedState;
        model.currentPlayerIndex = storedCurrentPlayer;
    }

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}]";
}

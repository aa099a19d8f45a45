namespace ZarnGame;

/// <summary>Stops the running rule step, so that the game-over input comes next.</summary>
public class PreGameOverDA : DisplayActionBase
{
    public EBattleModelState storedState;

    public override bool isInterruptAction => true;

    public override void Execute(BattleModel model)
    {
        storedState = model.modelState;
        model.modelState = EBattleModelState.NearFinish;
    }

    public override void Undo(BattleModel model) => model.modelState = storedState;
}

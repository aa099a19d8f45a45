/*
 * Switches the model to AcceptDiscard, the state that DiscardPIAction names as its own, and
 * interrupts the running step so that the player's choice can follow. Undo restores the saved
 * state.
 */
namespace ZarnGame;

/// <summary>Asks a player to discard.</summary>
public class SelectDiscardDA : DisplayActionBase
{
    public int casterIndex = -1;
    public int targetIndex = -1;
    public int targetCardIndex = -1;
    public AbstractZarnCardBase? sellCard;
    public EBattleModelState storedState;

    public SelectDiscardDA(int casterIndex, int targetIndex)
    {
        this.casterIndex = casterIndex;
        this.targetIndex = targetIndex;
    }

    public override bool isInterruptAction => true;

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        // The returned player isn't used; the call only looks up the caster before the state
        // changes.
        this.FindPlayer(model, casterIndex);
        storedState = model.modelState;
        model.modelState = EBattleModelState.AcceptDiscard;
    }

    public override void Undo(BattleModel model) => model.modelState = storedState;
}

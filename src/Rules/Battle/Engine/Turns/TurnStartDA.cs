/*
 * Sets the model's round number and keeps the former one, so that Undo can restore it once Execute
 * has run.
 */
namespace ZarnGame;

/// <summary>A new round.</summary>
public class TurnStartDA : DisplayActionBase
{
    public int turnCount;
    public int storedTurn;

    public TurnStartDA(int turnCount) => this.turnCount = turnCount;

    public override void Execute(BattleModel model)
    {
        storedTurn = model.turnCount;
        model.turnCount = turnCount;
    }

    public override void Undo(BattleModel model) => model.turnCount = storedTurn;
}

namespace ZarnGame;

/// <summary>A new round.</summary>
public class TurnStartDA : DisplayActionBase
{
    public int turnCount;
    public int storedTurn;

    public TurnStartDA(int turnCount) => this.turnCount = turnCount;

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();
}

namespace ZarnGame;

public class SomeoneTurnEndDA : DisplayActionBase
{
    public int playerIndex;
    public EBattleModelState storedState;
    public int storedCurrentPlayer;

    public SomeoneTurnEndDA(int playerIndex) => this.playerIndex = playerIndex;

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}]";
}

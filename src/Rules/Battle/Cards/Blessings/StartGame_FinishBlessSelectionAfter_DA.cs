namespace ZarnGame;

public class StartGame_FinishBlessSelectionAfter_DA : DisplayActionBase
{
    public override void Execute(BattleModel model) => throw new NotImplementedException();
}

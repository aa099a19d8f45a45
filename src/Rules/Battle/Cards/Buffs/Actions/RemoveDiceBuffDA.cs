namespace ZarnGame;

public class RemoveDiceBuffDA : DisplayActionBase
{
    public int playerIndex = -1;
    public Queue<DiceBuff> storedQueue = [];

    public RemoveDiceBuffDA(int playerIndex) => this.playerIndex = playerIndex;

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override DisplayActionBase SelfCopy() => ShallowCopy();
}

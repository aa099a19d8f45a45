namespace ZarnGame;

public class MoveOneStepDA : DisplayActionBase
{
    public int playerIndex;
    public EDirection direction = EDirection.Middle;
    public MapGridSlot fromSlot;
    public MapGridSlot toSlot;
    public int storedPlayerIndex;

    public MoveOneStepDA(int playerIndex, EDirection direction, MapGridSlot fromSlot, MapGridSlot toSlot)
    {
        this.playerIndex = playerIndex;
        this.direction = direction;
        this.fromSlot = fromSlot;
        this.toSlot = toSlot;
    }

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, From {fromSlot} to {toSlot}]";
}

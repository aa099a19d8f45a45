namespace ZarnGame;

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

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}]";

    public override List<BattleHistory> GetDAHistorys() =>
        [new BattleHistory { casterIndex = playerIndex, isAdd = false, DAname = GetType().Name }];
}

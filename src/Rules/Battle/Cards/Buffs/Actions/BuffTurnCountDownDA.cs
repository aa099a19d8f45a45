namespace ZarnGame;

public class BuffTurnCountDownDA : DisplayActionBase
{
    public int playerIndex = -1;
    public int buffId = -1;
    public bool isRemovedBuff;
    public AbilityBuffBase? buff;
    public AbilityBuffBase? storedBuff;

    public BuffTurnCountDownDA(int playerIndex, int buffId, AbilityBuffBase? buff)
    {
        this.playerIndex = playerIndex;
        this.buffId = buffId;
        this.buff = buff;
    }

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, buffID = {buffId}]";
}

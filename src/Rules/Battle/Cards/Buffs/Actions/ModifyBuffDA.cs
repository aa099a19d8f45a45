namespace ZarnGame;

public class ModifyBuffDA : DisplayActionBase
{
    public int playerIndex = -1;
    public int buffId = -1;
    public AbilityBuffBase? buff;
    public AbilityBuffBase? storedBuff;
    public List<float> value;

    public ModifyBuffDA(int playerIndex, int buffId, List<float> values, AbilityBuffBase? buff)
    {
        this.playerIndex = playerIndex;
        this.buffId = buffId;
        value = values;
        this.buff = buff;
    }

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, buff ID = {buffId}, buff = {buff}]";
}

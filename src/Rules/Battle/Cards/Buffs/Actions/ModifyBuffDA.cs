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

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        buff = this.FindBuff(this.FindPlayer(model, playerIndex), buffId);
        storedBuff = buff.Clone();
        buff.ModifySelf(value);
    }

    public override void Undo(BattleModel model) => model.players[playerIndex].buffCarrier.buffDictionary[buffId] = storedBuff!;

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, buff ID = {buffId}, buff = {buff}]";
}

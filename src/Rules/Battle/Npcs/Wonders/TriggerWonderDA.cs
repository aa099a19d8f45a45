namespace ZarnGame;

public class TriggerWonderDA : DisplayActionBase
{
    public int casterIndex;
    public int receiverIndex;
    public WonderSundry wonder;

    public TriggerWonderDA(int casterIndex, int receiverIndex, WonderSundry wonder)
    {
        this.casterIndex = casterIndex;
        this.receiverIndex = receiverIndex;
        this.wonder = wonder;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        model.Log(ELogType.TriggerWonder, casterIndex, 1);
    }

    public override List<BattleHistory> GetDAHistorys() =>
        [new BattleHistory { casterIndex = casterIndex, showCaster = true, triggerWonder = wonder, DAname = GetType().Name }];
}

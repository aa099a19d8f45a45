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
        foreach (var player in model.players)
            if (player.info.belongRace == receiverIndex) model.Log(ELogType.TriggerWonder, player.playerIndex, 1);
    }

    public override List<BattleHistory> GetDAHistorys() =>
        [new BattleHistory { casterIndex = casterIndex, showCaster = true, triggerWonder = wonder, DAname = GetType().Name }];
}

namespace ZarnGame;

public class InitPlayerDA : DisplayActionBase
{
    public List<BattlePlayerInfo> playerInfoList;
    public int seed;

    public InitPlayerDA(List<BattlePlayerInfo> playerInfoList, int seed)
    {
        this.playerInfoList = playerInfoList;
        this.seed = seed;
    }

    public override void PrepareSubActions(BattleModel model) => throw new NotImplementedException();

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override List<BattleHistory> GetDAHistorys() => [new BattleHistory { isClear = true, DAname = GetType().Name }];
}

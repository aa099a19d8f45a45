namespace ZarnGame;

/// <summary>Builds a model's board from the template that the setting loaded.</summary>
public class InitMapDA : DisplayActionBase
{
    public FullMapData mapData;
    public Dictionary<(int x, int y), NPCBase> newNpcs = [];

    public InitMapDA(FullMapData mapData) => this.mapData = mapData;

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[MapData = {mapData}]";

    public override List<BattleHistory> GetDAHistorys() => [new BattleHistory { isClear = true, DAname = GetType().Name }];
}

namespace ZarnGame.Server;

/// <summary>Takes the points of a territory battle to the account's union.</summary>
public sealed class TerritoryStep : ConclusionStep
{
    public override void AddTo(Conclusion conclusion)
    {
        if (conclusion.Outcome.Battle.battleSetting.unionTerritoryStageDBEntity is { } stage)
            conclusion.Items.AddItem(Get<TerritoryWar>().Record(conclusion, stage));
    }
}

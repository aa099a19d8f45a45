namespace ZarnGame.Server;

/// <summary>Takes the ingredients of a boss fight to the player's union.</summary>
public sealed class BossFightStep : ConclusionStep
{
    public override void AddTo(Conclusion conclusion)
    {
        if (conclusion.Outcome.Battle.battleSetting.guildBossFightData is not { } stage) return;
        Get<ShoppingEvent>().Record(conclusion, stage);
        conclusion.Items.AddItem(new BattleConclusion_UnionBattle());
    }
}

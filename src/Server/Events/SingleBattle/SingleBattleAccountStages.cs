namespace ZarnGame.Server;

/// <summary>A veteran has reached the first reward step of the current run.</summary>
public sealed class SingleBattleAccountStages : ServerService, IAccountStageHook
{
    public void Advance(Account account, AccountStage stage)
    {
        if (stage == AccountStage.Veteran && Get<SingleBattleRuns>().Refresh(account, GameDefinitions.Instance.SINGLE_BATTLE_V1_ID) is { } run)
            Get<Test_SingleBattleCheatHandler>().AddScore(account, run, (run.firstThreshold + 2 * run.secondThreshold) / 3);
    }
}

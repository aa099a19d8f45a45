namespace ZarnGame.Server;

/// <summary>The week-old account has two idle chests. The veteran has a ready, a counting and an idle one, and a free slot.</summary>
internal sealed class ChestSample : ServerService, IAccountStageHook
{
    /// <summary>The cycle begins with chests that open within minutes; this is the last of them.</summary>
    private const int LastQuickChest = -3;

    public void Advance(Account account, AccountStage stage)
    {
        if (stage == AccountStage.WeekOld) account.Player.ChestCycleIndex = LastQuickChest;
        for (var i = stage == AccountStage.WeekOld ? 2 : 1; i > 0; i--)
            Get<ChestTable>().Give(account, ChestRewardFunction.CreateNewChest_FromCycle(account.Data));
        if (stage != AccountStage.Veteran) return;

        var chests = account.Data.playerChest!.Values.ToList();
        new StartCountDownGOP(chests[0].Key).execute(account.Data);
        chests[0].Shorten(TimeSpan.FromDays(1));
        new StartCountDownGOP(chests[1].Key).execute(account.Data);
        chests[1].Shorten(chests[1].RemainingTime / 4);
    }
}

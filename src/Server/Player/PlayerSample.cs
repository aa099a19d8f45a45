/*
 * Brings a prepared account to one of two stages. It picks that stage's numbers, gives week-old
 * accounts a name, writes dates and rating straight to the player, counts battles up to the
 * target, and grants experience, currencies and items through the ordinary reward operation.
 */
namespace ZarnGame.Server;

/// <summary>The name, age, rating, level and purse of the prepared accounts. Other features' samples can rely on them.</summary>
internal sealed class PlayerSample : ServerService, IAccountStageHook
{
    private static readonly IReadOnlyList<string> Names = ["Marlow", "Juniper", "Tamsin", "Oswin", "Pell", "Ravenna", "Corin", "Isolde"];

    public override int Order => -20;

    public void Advance(Account account, AccountStage stage)
    {
        var player = account.Player;
        var (days, rating, battles, experience, gold, diamonds) = stage == AccountStage.WeekOld
            ? (7, 240, 30, 300, 2400, 120)
            : (200, 760, 900, 5200, 48_000, 1500);
        // The counter is shared by all accounts, so names are dealt in turn: a value of 9 gives
        // index 0 and Marlow comes round again.
        if (stage == AccountStage.WeekOld)
            new PlayerChangeNameGOP(Names[(int)((Get<CounterTable>().Next("sample names") - 1) % Names.Count)]).execute(account.Data);
        player.registerTime = Now.AddDays(-days);
        player.lastLoginTime = Now.AddDays(-1);
        player.loginDaysCount = days;
        player.ELO = player.HighestELO = rating;
        // The play count both ends the loop and picks the result: remainders 0 to 2 are wins, 3
        // and 4 losses. An account that already has enough battles gets no more.
        for (; player.TotalPlayCount < battles; player.TotalPlayCount++) player.AddWinCount(isWin: player.TotalPlayCount % 5 < 3);
        // Souls are granted in the same number as diamonds, and only veterans also get three of
        // each player item.
        new ApplyFinalRewardGOP(
        [
            new SingleFinalRewardData { rewardType = FinalRewardType.Experience, quantity = experience },
            new SingleFinalRewardData { rewardType = FinalRewardType.Money, quantity = gold },
            new SingleFinalRewardData { rewardType = FinalRewardType.Diamond, quantity = diamonds },
            new SingleFinalRewardData { rewardType = FinalRewardType.Soul, quantity = diamonds },
            .. PlayerItemExcelManager.Instance.GetList()
                .Where(_ => stage == AccountStage.Veteran)
                .Select(static item => new SingleFinalRewardData { rewardType = FinalRewardType.PlayerItem, stringParam = item.itemID, quantity = 3 }),
        ]).execute(account.Data);
    }
}

/*
 * Plays the requested days on the sender's real account, all in the request's one transaction, so
 * a success keeps every change. Each day first opens waiting chests, then settles battles and
 * tries the chests they give. PlayDay and its local TryOpen share the day's gains and remaining
 * chest time, and Handle merges the daily records into the total.
 */
namespace ZarnGame.Server;

/// <summary>Simulates days of play: ladder battles, and the chests that can be opened one after another in a given time a day.</summary>
public sealed class Test_ComplicatedHandler : RequestHandler<Test_ComplicatedRequest, Test_ComplicatedResponse>
{
    private const int MostDays = 366;

    /// <summary>More would hold up the server for seconds.</summary>
    private const int MostBattles = 5000;

    protected override GameOPResultCode Handle(Test_ComplicatedRequest request, Test_ComplicatedResponse response, Account sender)
    {
        // The ranges are checked first, so the product is at most 366 * 5000 and can't overflow.
        // It bounds the whole run: 10 days of 501 battles are refused, though both numbers are in
        // range.
        if (request is not { day: >= 1 and <= MostDays, battleCount: >= 0 and <= MostBattles, winRate: >= 0 and <= 1, spendTimeOpenChest: >= 0 and <= 24 }
            || request.day * request.battleCount > MostBattles) return GameOPResultCode.UnknowError;

        response.totalFinalReward = new();
        response.RecordEachDay = [];
        for (var day = 0; day < request.day; day++)
        {
            var record = PlayDay(request, sender);
            response.RecordEachDay.Add(record);
            response.totalFinalReward.AbsorbOtherReward(record.dayFinalReward);
        }
        response.totalFinalReward.CompressRewardList();
        response.afterPlayerDBEntity = sender.Player;
        response.newPlayerChests = new(sender.Data.playerChest ?? []);
        return GameOPResultCode.Success;
    }

    private Test_ComplicatedResponseRecord PlayDay(Test_ComplicatedRequest request, Account account)
    {
        // The time budget starts afresh each day; what is left over isn't carried on.
        var (gains, chestTime) = (new FinalRewardData(), TimeSpan.FromHours(request.spendTimeOpenChest));
        var record = new Test_ComplicatedResponseRecord(request.battleCount) { dayFinalReward = gains };
        // TryOpen removes chests from this dictionary, so the loop goes over a copy.
        foreach (var chest in (account.Data.playerChest ?? []).Values.Where(static chest => chest.ActiveStatus != EChestActiveStatus.IsOpening).ToList())
        {
            // Read before TryOpen, which removes the chest, to count it under the state it was
            // found in.
            var isFinished = chest.IsChestCountComplete;
            if (!TryOpen(chest)) continue;
            if (isFinished) record.openAlreadyFinishChest++;
            else record.openNotStartCountDownChest++;
        }
        for (var battle = 0; battle < request.battleCount; battle++)
        {
            var result = new Test_BattleResponse();
            Get<UnplayedBattles>().Settle(account, isWin: RandomGenerator.nextDouble(0, 1) < request.winRate, result);
            gains.AbsorbOtherReward(result.final);
            if (result.isWin) record.WinCount++;
            // A chest just won gets only the time that earlier ones have left.
            if (result.chest is { } won && TryOpen(won)) record.openNewChestCount++;
        }
        gains.CompressRewardList();
        record.afterELO = account.Player.ELO;
        return record;

        bool TryOpen(ChestDBEntity chest)
        {
            // A chest that doesn't fit is skipped without using time, and later ones are still
            // tried: with 4 hours, chests of 3, 2 and 1 hours open the first and the last.
            if (chest.RemainingTime > chestTime || Get<ChestTable>().Peek(chest.Key) is not { } stored) return false;
            chestTime -= chest.RemainingTime;
            PlayerSeleteOrChangeForChest choices = new();
            ChestEssentialRewardData content = new() { chestBaseData = chest, chestRewardDBTable = stored.chestRewardDBTable };
            FinalRewardFunction.CompleteChoices(content, choices);
            var reward = FinalRewardFunction.GetFromChest(content, choices);
            new ApplyFinalRewardGOP(reward).execute(account.Data);
            gains.AbsorbOtherReward(reward);
            // Both the account's entry and the stored content go, so the chest can't pay twice.
            account.Data.playerChest!.Remove(chest.Key);
            Get<ChestTable>().Remove(chest.Key);
            return true;
        }
    }
}

/*
 * Fills the response first and then applies the same values to the sender's account, so that both
 * agree.
 */
namespace ZarnGame;

/// <summary>Settles a ladder battle that was never played: the result, a fixed change of rating, and for a win the arena's gold.</summary>
public sealed class Test_BattleHandler : RequestHandler<Test_BattleRequest, Test_BattleResponse>
{
    private const int RatingChange = 30;

    protected override GameOPResultCode Handle(Test_BattleRequest request, Test_BattleResponse response, Account sender)
    {
        var player = sender.Player;
        // The new rating stays between 0 and this maximum: a loss at 10 gives 0, not -20.
        int highest = GameDefinitions.Instance.GetMaxEloPointByArenaType(EArenaType.Standard);
        (response.isWin, response.afterElo) = (request.isWin, Math.Clamp(player.ELO + (request.isWin ? RatingChange : -RatingChange), 0, highest));
        if (request.isWin)
        {
            // Depends on the arena level as it stands before the rating is changed below.
            int gold = ArenaExcelManager.Instance.GetDataByLv(player.ArenaLV, EArenaType.Standard)!.minGold;
            response.final = new() { rewards = [new() { rewardType = FinalRewardType.Money, quantity = gold }] };
            new ApplyFinalRewardGOP(response.final).execute(sender.Data);
        }
        // HighestELO never falls here: with a record of 500, a loss that ends at 470 leaves it at
        // 500.
        player.TotalPlayCount++;
        player.AddWinCount(request.isWin);
        (player.ELO, player.HighestELO) = (response.afterElo, Math.Max(player.HighestELO, response.afterElo));
        return GameOPResultCode.Success;
    }
}

/*
 * Works out the new rating first, then for a win pays the arena's minimum gold and gives a chest
 * if there is room. Either result counts as an attended battle for the missions, and a win also as
 * a victory. Gold and missions go through the shared operations, while play counts and rating are
 * written directly.
 */
namespace ZarnGame.Server;

/// <summary>Settles ladder battles that were never played: a fixed change of rating, and for a win the arena's gold and the cycle's chest.</summary>
public sealed class UnplayedBattles : ServerService
{
    private const int RatingChange = 30;

    /// <summary>
    /// The amount comes second here, but third in the answer's mission entries, so Settle passes
    /// item3 before item2.
    /// </summary>
    private static MorviaTuple<EMissionRuleType, int, string> Count(EMissionRuleType rule, int amount, string param) => new(rule, amount, param);

    /// <summary>Changes the account and fills the answer that lets its client do the same.</summary>
    public void Settle(Account account, bool isWin, Test_BattleResponse answer)
    {
        var player = account.Player;
        var highest = GameDefinitions.Instance.GetMaxEloPointByArenaType(EArenaType.Standard);
        answer.isWin = isWin;
        // A rating of 20 falls to 0 after a defeat, not to -10. Near the highest rating a win adds
        // less than 30.
        answer.afterElo = Math.Clamp(player.ELO + (isWin ? RatingChange : -RatingChange), 0, highest);
        answer.chestStatus = EAfterBattleChestStatus.LoserOrTieNoChest;
        if (isWin)
        {
            var gold = ArenaExcelManager.Instance.GetDataByLv(player.ArenaLV, EArenaType.Standard)!.minGold;
            answer.final = new() { rewards = [new() { rewardType = FinalRewardType.Money, quantity = gold }] };
            new ApplyFinalRewardGOP(answer.final).execute(account.Data);
            // Asked before a chest is created: without room the win keeps its gold, and only the
            // status tells of the missing chest.
            var hasRoom = ChestRewardFunction.CanGetNewChest_FromCycle(account.Data);
            answer.chestStatus = hasRoom ? EAfterBattleChestStatus.WinnerChest_Normal : EAfterBattleChestStatus.WinnerChest_Full;
            if (hasRoom) answer.chest = Get<ChestTable>().Give(account, ChestRewardFunction.CreateNewChest_FromCycle(account.Data));
        }
        answer.missions = [new(EMissionRuleType.AttendBattle_Any, PlayerMissionDBEntity.NoParameter, 1)];
        if (isWin) answer.missions.Add(new(EMissionRuleType.Victory_Any, PlayerMissionDBEntity.NoParameter, 1));
        var counted = new BattleConclusionContainer();
        counted.AddItem(new BattleConclusion_Mission { attendProgress = answer.missions.ConvertAll(static step => Count(step.item1, step.item3, step.item2)) });
        new ApplyBattleConclusionGOP(counted).execute(account.Data);
        player.TotalPlayCount++;
        player.AddWinCount(isWin);
        // Assigned late, so that gold, chest and missions are worked out while the account still
        // has its former rating.
        player.ELO = answer.afterElo;
        player.HighestELO = Math.Max(player.HighestELO, answer.afterElo);
    }
}

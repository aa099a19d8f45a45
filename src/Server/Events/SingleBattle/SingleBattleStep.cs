/*
 * Turns a finished single battle into a fight, has SingleBattleScores.Add compare it with the
 * player's records, and puts the update, the step rewards and any chests into the conclusion. The
 * run comes from the battle's settings, where SingleBattleMode placed a copy at the start, so a
 * battle still counts for its own run after the next one has begun.
 */
namespace ZarnGame.Server;

/// <summary>
/// Scores a single battle and pays its new reward steps. A battle that ends after its run's closing phase counts for nothing, and its fee is
/// returned.
/// </summary>
public sealed class SingleBattleStep : ConclusionStep
{
    public override void AddTo(Conclusion conclusion)
    {
        var (battle, account) = (conclusion.Outcome.Battle, conclusion.Account);
        if (battle.battleSetting is not { gameMode: EGameMode.PvAISpecialSingleMode, nowSingleBattleEvent: { } run }) return;
        if (Now > run.EndOfCloseTime)
        {
            if (SingleBattleMode.HasPaidFee(conclusion.Seat)) conclusion.AddReward(EBattleConclusionParam.Reward_SpecialResource, StartSingleModeBattleGOP.Fee);
            return;
        }

        // The replay must be stored before this step runs, since the seat's row key is read from
        // it below.
        var replayKey = conclusion.Outcome.ReplayKey!.Value;
        var fight = new SingleBattleFightDBEntity
        {
            mainKey = run.key,
            playerKey = account.Key,
            fightTime = Now,
            // Boards read a negative score as none.
            score = Math.Max(0, battle.dataModel.GetScorePoints(conclusion.SeatIndex)?.Sum(static score => score.points) ?? 0),
            recordKey = replayKey,
            recordPlayerKey = Get<ReplayTable>().Peek(replayKey)!.players[conclusion.SeatIndex].key,
        };
        var info = battle.battleSetting.playerInfoList[conclusion.SeatIndex];
        // Card levels are those the battle was set up with, not the account's present ones.
        var update = Get<SingleBattleScores>().Add(account, run, fight, SingleBattleScores.CardsOf(info.playerDeck, id => info.playerCardsLevelTable[id]));
        conclusion.Items.AddItem(new BattleConclusion_SingleBattle { updateSingleBattleData = update });

        // Leaves just the new steps: with past index 0 and new index 2, Take(3) keeps 0 to 2 and
        // Skip(1) leaves 1 and 2. Equal indexes leave nothing.
        var reached = run.GetExcel()!.rewardPool.Take(update.maxRewardIndex + 1).Skip(update.pastRewardIndex + 1);
        MissionRewardFunction.GetListReward(account.Data, reached, out var rewards, out var chests);
        foreach (var reward in rewards.rewards) conclusion.AddReward(EBattleConclusionParam.Reward_ReachScore_BySingleFight, reward);
        if (chests is not { Count: > 0 }) return;

        conclusion.Items.AddItem(new BattleConclusion_Chest
        {
            chestStatus = EAfterBattleChestStatus.SpecialEvent, chestList = chests.ConvertAll(roll => Get<ChestTable>().Give(account, roll)),
        });
    }
}

namespace ZarnGame.Server;

/// <summary>
/// The winner's chest, from their cycle, and a second one like it while an account buff adds one. Without a free slot a chest is only shown.
/// Computer accounts get none.
/// </summary>
public sealed class ChestStep : ConclusionStep, IAccountCreatedHook
{
    public void OnAccountCreated(Account account) => account.Player.ChestCycleIndex = ChestCycleExcelManager.Instance.GetMinIndex();

    public override void AddTo(Conclusion conclusion)
    {
        if (conclusion.Account.IsComputer || !conclusion.Outcome.Mode.GivesChest) return;
        var item = new BattleConclusion_Chest { chestStatus = EAfterBattleChestStatus.LoserOrTieNoChest };
        if (conclusion.Result == EBattleResult.Win)
        {
            item.chestStatus = ChestRewardFunction.CanGetNewChest_FromCycle(conclusion.Account.Data)
                ? EAfterBattleChestStatus.WinnerChest_Normal
                : EAfterBattleChestStatus.WinnerChest_Full;
            Add(item, conclusion.Account.Data, EBattleConclusionParam.Chest_NormalCycle);
            if (conclusion.Account.Data.GetActiveBattleWinPlayerBuffs().GetValueOrDefault(EPlayerBuffType.BattleWin_AdditionalChest) is [var buff, ..])
                Add(item, conclusion.Account.Data, EBattleConclusionParam.Chest_SecondCycle_ByTimeItem, buff.BuffID);
        }
        conclusion.Items.AddItem(item);
    }

    /// <summary>Applying the conclusion moves the cycle on, here and on the client.</summary>
    private void Add(BattleConclusion_Chest item, PlayerData winner, EBattleConclusionParam reason, string buffId = "")
    {
        var roll = ChestRewardFunction.RollCurrentChestOfCycle(winner);
        roll.chestBaseData.fromBuffId = buffId;
        roll.chestBaseData.isFull = !ChestRewardFunction.CanGetNewChest_FromCycle(winner, alreadyWon: item.chestList.Count);
        item.chestList.Add(roll.chestBaseData.isFull ? roll.chestBaseData : Get<ChestTable>().Store(roll));
        item.conclusionParams.Add(reason);
    }
}

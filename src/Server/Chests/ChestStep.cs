namespace ZarnGame;

/// <summary>The winner's chest, from their cycle. Without a free slot it is only shown. Computer accounts get none.</summary>
public sealed class ChestStep : ConclusionStep, IAccountCreatedHook
{
    public void OnAccountCreated(Account account) => account.Player.ChestCycleIndex = ChestCycleExcelManager.Instance.GetMinIndex();

    public override void AddTo(Conclusion conclusion)
    {
        if (conclusion.Account.IsComputer || !conclusion.Outcome.Mode.GivesChest)
            return;
        var item = new BattleConclusion_Chest { chestStatus = EAfterBattleChestStatus.LoserOrTieNoChest };
        if (conclusion.Result == EBattleResult.Win)
        {
            // Applying the conclusion moves the cycle on, here and on the client.
            var roll = ChestRewardFunction.RollCurrentChestOfCycle(conclusion.Account.Data);
            bool hasRoom = ChestRewardFunction.CanGetNewChest_FromCycle(conclusion.Account.Data);
            roll.chestBaseData.isFull = !hasRoom;
            item.chestStatus = hasRoom ? EAfterBattleChestStatus.WinnerChest_Normal : EAfterBattleChestStatus.WinnerChest_Full;
            item.chestList.Add(hasRoom ? Get<ChestTable>().Store(roll) : roll.chestBaseData);
        }
        conclusion.Items.AddItem(item);
    }
}

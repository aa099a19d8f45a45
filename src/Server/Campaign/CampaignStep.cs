/*
 * Turns a finished campaign battle into a record item and, on the first clear, rewards. AddTo
 * leaves battles without campaign data alone, counts the try on a copy of the player's record or
 * on a new one, and lets AddReward run before the record joins the conclusion's items.
 */
using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>The player's record of the campaign, and its reward when they clear it for the first time.</summary>
public sealed class CampaignStep : ConclusionStep
{
    public override void AddTo(Conclusion conclusion)
    {
        var (quests, account) = (conclusion.Outcome.Battle.campaignController, conclusion.Account);
        if (quests is not { hasData: true, campaignExcel: { } campaign }) return;
        // The deep copy keeps the account's own record unchanged while the counts below are
        // raised.
        var record = account.Data.campaignDBEntity?.GetValueOrDefault(campaign.id) is { } known ? Serializer.DeepClone(known) : NewRecord(account, campaign.id);
        var isCleared = quests.IsCleared(hasWon: conclusion.Result == EBattleResult.Win);
        record.tryCount++;
        record.FinishTime = Now;
        // Must be read before isSuccess is set below; a later clear finds it set and gets no
        // reward.
        record.firstWin = isCleared && !record.isSuccess;
        if (isCleared) record.totalWinCount++;
        if (record.firstWin)
        {
            record.isSuccess = true;
            // Holds the number of the try, not a moment: two failures and then a clear give 3.
            record.firstWinTime = record.tryCount;
            AddReward(conclusion, campaign);
        }
        conclusion.Items.AddItem(new BattleConclusion_Campaign { playerCampaign = record });
    }

    /// <summary>
    /// Keys count within the account: 4 records make the next key 5, and no table yet makes it 1.
    /// </summary>
    private static PlayerCampaignDBEntity NewRecord(Account account, string campaignId) =>
        new(account.Key, campaignId) { Key = (account.Data.campaignDBEntity?.Count ?? 0) + 1 };

    private void AddReward(Conclusion conclusion, CampaignExcelEntity campaign)
    {
        // Splits the drawn rows into plain rewards and chest rolls, which reach the player by
        // different ways below.
        MissionRewardFunction.GetListReward(conclusion.Account.Data, campaign.DrawReward().Select(static row => row.ID), out var list, out var chests);
        foreach (var reward in list.rewards) conclusion.AddReward(EBattleConclusionParam.Reward_FromCampaign, reward);

        // A conclusion has one chest item, and in some modes that is the winner's chest.
        if (conclusion.Outcome.Mode.GivesChest) chests.ForEach(roll => Get<ChestTable>().GiveWithEvent(conclusion.Account, roll));
        else if (chests.Count > 0)
            conclusion.Items.AddItem(
                new BattleConclusion_Chest { chestStatus = EAfterBattleChestStatus.SpecialEvent, chestList = chests.ConvertAll(Get<ChestTable>().Store) });
    }
}

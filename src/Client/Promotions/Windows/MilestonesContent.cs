namespace ZarnGame.Client;

/// <summary>The window of a ladder of rewards: the sum of each currency that it pays, and its last chest.</summary>
public class MilestonesContent : FeaturedPackageContent
{
    public override void Init(ShopSlotDBEntity slot)
    {
        var rewards = (MissionChainExcelManager.Instance.GetListOfEntityByType(slot.GetMissionChainTypeInSlot()) ?? [])
            .Select(static step => ShopSlotItemDBEntity.GetShopSlotItemDataByMissionReward(RewardContentExcelManager.Instance.GetDataByID(step.RewardID))!);
        ShowOthers(rewards.GroupBy(static item => item.rewardType).Select(static kind =>
            kind.Key == EShopItemType.Chest ? kind.Last() : ShopSlotItemDBEntity.Of(kind.Key, kind.Sum(static item => item.quantity))));
    }
}

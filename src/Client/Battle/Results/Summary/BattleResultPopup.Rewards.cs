/*
 * Fills the reward area from the battle's conclusion. Animation2Over calls ShowReward, which adds
 * the valid rewards first and then the chests. AddItem picks a pattern by the type of reward, and
 * NewItem clones it under rewardRoot. A flag sees to it that the items are added once, however
 * often the step is reached.
 */
using Engine;

namespace ZarnGame.Client;

// What the battle has brought. The items only show it: the lobby applies the rewards.
public partial class BattleResultPopup
{
    [Part] public BattleRewardPre_Chest battleRewardPre_Chest = null!;
    [Part] public BattleRewardPre_NewSingleResource battleRewardPre_SingleResource = null!;
    [Part] public BattleRewardPre_CharCard battleRewardPre_CharCard = null!;
    [Part] public Transform rewardRoot = null!;
    [Part] public SceneObject rewardTitle = null!;

    /// <summary>
    /// Needed because a skip and the regular end of the animation both lead to ShowReward.
    /// </summary>
    [NotCopied] protected bool alreadyShowReward;

    protected virtual void ShowReward(FinishBattleEvent? finish)
    {
        if (!alreadyShowReward)
        {
            alreadyShowReward = true;
            foreach (var reward in RewardsOf(finish).Where(static reward => reward.CheckValid())) AddItem(reward);
            // Relies on the order of the enum: a status below WinnerChest_Normal shows no chest,
            // even if the list holds one.
            if (finish.Item<BattleConclusion_Chest>() is { chestStatus: >= EAfterBattleChestStatus.WinnerChest_Normal } won)
            {
                foreach (var chest in won.chestList) NewItem(battleRewardPre_Chest).SetData(chest, chest.isFull);
            }
            // Advances once, with or without anything to show.
            popupState++;
        }
        // Stands outside the guard, so the tutorial is checked again at every call.
        TutorialRuntimeManager.StaticRecheckTutorial();
    }

    /// <summary>Whether another victory would bring no chest. The lobby is still to put one that has just been won into its slot.</summary>
    private static bool AreChestSlotsFull() =>
        !ChestRewardFunction.CanGetNewChest_FromCycle(Player, PendingBattleGains.Instance.FadeInChests.Count);

    /// <summary>
    /// A missing item or list becomes an empty list, so callers can loop over it without a check.
    /// </summary>
    private static List<SingleFinalRewardData> RewardsOf(FinishBattleEvent? finish) => finish.Item<BattleConclusion_Reward>()?.finalRewardData?.rewards ?? [];

    private void AddItem(SingleFinalRewardData reward)
    {
        // The tag in stringParam marks a reward as coming from an event.
        var isEvent = reward.stringParam == GameDefinitions.Instance.SINGLEREWARD_TAG_FOR_EVENT;
        if (reward.rewardType == FinalRewardType.SpecificCard) NewItem(battleRewardPre_CharCard).SetData(reward, isEvent);
        else if (BattleRewardPre_NewSingleResource.CanShow(reward.rewardType)) NewItem(battleRewardPre_SingleResource).SetData(reward, isEvent);
    }

    /// <summary>One item of each kind, for the testers' preview.</summary>
    private void ShowSampleRewards()
    {
        rewardRoot.RemoveAllChilds();
        NewItem(battleRewardPre_Chest).SetData(new() { ChestTypeID = ChestMainExcelManager.Instance.GetList()[0].ID }, isFull: false);
        // The player's own card serves as the sample, so selfPlayerBase must be set.
        AddItem(new() { rewardType = FinalRewardType.SpecificCard, intParam = selfPlayerBase!.characterCard.cardId, quantity = 1 });
        AddItem(new() { rewardType = FinalRewardType.Money, quantity = 1 });
    }

    protected T NewItem<T>(T pattern) where T : Component
    {
        var item = SceneObject.Instantiate(pattern.Object, rewardRoot);
        // The title comes up with the first item, so adding nothing doesn't bring it up.
        item.Active = rewardTitle.Active = true;
        return item.GetComponent<T>()!;
    }
}

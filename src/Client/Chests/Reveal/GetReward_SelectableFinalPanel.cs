/*
 * Gives both cards one local handler that gets the clicked card first and the other second, so
 * either side works the same way. The choice is stored in the caller's object before
 * chooseFinishCallBack runs.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Offers the first two cards of a choose-one entry and records the choice.</summary>
[NeedsRect]
public class GetReward_SelectableFinalPanel : Component
{
    [Part] public GetReward_SelectableSingle leftPanel = null!;
    [Part] public GetReward_SelectableSingle rightPanel = null!;
    [Part] public SceneObject chooseCardInfo = null!;

    public void Init(SingleChestEssentialReward singleReward, PlayerSeleteOrChangeForChest playerSelect, Action chooseFinishCallBack)
    {
        Object.Active = chooseCardInfo.Active = true;
        leftPanel.Init(singleReward.RewardAt(0), () => ChooseOneCard(leftPanel, rightPanel));
        rightPanel.Init(singleReward.RewardAt(1), () => ChooseOneCard(rightPanel, leftPanel));

        void ChooseOneCard(GetReward_SelectableSingle chosen, GetReward_SelectableSingle other)
        {
            chooseCardInfo.Active = false;
            // Keeps the reward's intParam, which RecordOf takes to look up a card, not a 0 or 1
            // for the side.
            playerSelect.selectData[singleReward.rewardData!.Key] = chosen.face.Reward.intParam;
            chosen.ChooseThis();
            other.NotChooseThis();
            chooseFinishCallBack();
        }
    }
}

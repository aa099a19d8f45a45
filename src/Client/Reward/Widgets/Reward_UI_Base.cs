using Engine;

namespace ZarnGame.Client;

/// <summary>Draws one reward in a square of 140; hosts scale it. <see cref="RewardWidgets"/> creates the right kind.</summary>
[NeedsRect]
public abstract class Reward_UI_Base : Component
{
    public void Init(RewardContentExcelEntity rewardContentExcel) => Init(rewardContentExcel.GetSingleFinalRewardData());

    public abstract void Init(SingleFinalRewardData singleFinalRewardData);

    protected static string CountOf(SingleFinalRewardData reward) => Counts.Times(reward.quantity);
}

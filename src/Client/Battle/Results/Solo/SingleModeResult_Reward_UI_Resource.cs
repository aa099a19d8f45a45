/*
 * Pictures a currency reward by the big icon named after its reward type.
 */
using Engine;

namespace ZarnGame.Client;

public class SingleModeResult_Reward_UI_Resource : SingleModeResult_Reward_UI_Base
{
    protected override Sprite PictureOf(RewardContentExcelEntity reward) => StaticDataGetter.LoadRewardIconBig($"{reward.rewardType}");
}

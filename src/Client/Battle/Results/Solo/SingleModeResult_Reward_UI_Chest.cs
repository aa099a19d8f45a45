/*
 * Pictures a chest reward by the closed image of its chest type, or gives no picture if the type
 * has no entry.
 */
using Engine;

namespace ZarnGame.Client;

public class SingleModeResult_Reward_UI_Chest : SingleModeResult_Reward_UI_Base
{
    protected override Sprite? PictureOf(RewardContentExcelEntity reward) =>
        ChestMainExcelManager.Instance.GetDataByID(reward.chestType) is { } chest ? StaticDataGetter.LoadUIChestSprite(chest.closeImageName) : null;
}

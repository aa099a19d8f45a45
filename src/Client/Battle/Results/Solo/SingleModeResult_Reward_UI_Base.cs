/*
 * Fills a reward step with its threshold, quantity and picture. Init does the shared work, and a
 * subclass only chooses the picture through PictureOf.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A reward of the single-battle event, and the points that it takes.</summary>
[NeedsRect]
public abstract class SingleModeResult_Reward_UI_Base : Component
{
    [Part] public Image rewardImage = null!;
    [Part] public Text rewardText = null!;
    [Part] public Text requirePointText = null!;

    public void Init(RewardContentExcelEntity reward, long threshold)
    {
        requirePointText.Content = string.Format(Localizer.GetLocalization("UISingleModeResult", "SingleRewardRequirePointText"), threshold);
        rewardText.Content = Counts.Times(reward.rewardQuantity);
        // Without a picture the image keeps the sprite it already has.
        if (PictureOf(reward) is { } picture) rewardImage.Sprite = picture;
    }

    protected abstract Sprite? PictureOf(RewardContentExcelEntity reward);
}

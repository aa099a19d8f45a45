/*
 * Shows one reward step and forwards clicks to its Claim action. Init can run again on the same
 * row for another step: it overwrites texts, flags and colours, and rebuilds the reward widget
 * only when the reward differs.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>One row of a <see cref="RewardLadder"/>: the reward, its condition and the claim button.</summary>
[NeedsRect]
public class UnlockItemInCharCardInfoPanel : Component
{
    [Part] public Text levelToUnlockText = null!;
    [Part] public Transform populateRewardPlace = null!;
    [Part] public SceneObject hasCollectedObject = null!;
    [Part] public SceneObject notCollectObject = null!;
    [Part] public ButtonAnimationComponent collectButton = null!;
    [Part] public Graphic bgImage = null!;
    public SKColor collectableColor = SKColors.White;
    public SKColor notCollectableColor = SKColors.White;

    [NotCopied] private Reward_UI_Base? instantiateRewardUI;
    [NotCopied] private RewardContentExcelEntity? shownReward;
    [NotCopied] private Action? callBackRewardButton;

    public void Init(RewardStep step)
    {
        levelToUnlockText.Content = step.Title;
        ShowReward(step.Reward);
        hasCollectedObject.Active = step.IsClaimed;
        notCollectObject.Active = !step.IsClaimed;
        // Grey follows IsReached alone. An unreached step still hands over its Claim below, which
        // explains what is missing.
        collectButton.SetGrey(!step.IsReached);
        // Only a reward that can be claimed now gets the highlight; reached but claimed falls back
        // to the other colour, as does unreached.
        bgImage.Color = step is { IsReached: true, IsClaimed: false } ? collectableColor : notCollectableColor;
        callBackRewardButton = step.Claim;
    }

    public void Onclick_FetchRewardBtn() => callBackRewardButton?.Invoke();

    private void ShowReward(RewardContentExcelEntity reward)
    {
        // Refreshing a row after a claim usually brings the same reward, so the existing widget is
        // kept. Otherwise the old one is destroyed first, or both would sit in the same place.
        if (reward == shownReward) return;
        if (instantiateRewardUI != null) Destroy(instantiateRewardUI.Object);
        shownReward = reward;
        instantiateRewardUI = RewardWidgets.Create(reward, populateRewardPlace);
    }
}

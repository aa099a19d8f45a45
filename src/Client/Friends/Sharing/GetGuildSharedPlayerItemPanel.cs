/*
 * Shows one reward and runs a callback after the popup has gone. Init fills the texts and keeps
 * the callback, which waits until the hide animation is over.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Shows the item that a union's gift held.</summary>
public class GetGuildSharedPlayerItemPanel : SocialPopupBase
{
    [Part] private Text titleText = null!;
    [Part] private Text quantityText = null!;
    [Part] private Text contentText = null!;
    [Part] private Image icon = null!;

    [NotCopied] private Action? onClosed;

    public void Init(SingleFinalRewardData reward, Action? closeCallback)
    {
        onClosed = closeCallback;
        quantityText.Content = Counts.Times(reward.quantity);
        // The quantity is written for any reward, but for another reward type or an unknown id the
        // icon, title and text stay as they were.
        if (reward.rewardType != FinalRewardType.PlayerItem || PlayerItemExcelManager.Instance.GetDataByID(reward.stringParam) is not { } item) return;
        icon.Sprite = StaticDataGetter.LoadConsumableImg(item.itemImage);
        titleText.Content = item.itemName;
        contentText.Content = item.itemIntro;
    }

    public override void OnHideAnimationOverGai()
    {
        base.OnHideAnimationOverGai();
        var callback = onClosed;
        // Cleared before the call, so a callback that runs Init again keeps its new callback.
        onClosed = null;
        callback?.Invoke();
    }
}

/*
 * Draws one row of the accumulated-payment rewards and sends the claim when its button is pressed.
 * Init fills the row from a table entry and the two flags its caller passes, and keeps the entry,
 * the callback and canPress. Onclick_FetchRewardBtn works only from those three, so Init has to
 * run before a press can claim anything.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One threshold of payments with its reward.</summary>
[NeedsRect]
public class ItemInAccumualtedRewardPop : Component
{
    private const string idForNeedMorePayment = "needPayToUnlock";
    private const string idForNeedMoreTimeOfPayment = "needPayTimeToUnlock";

    [Part] private SceneObject shiningBar = null!;
    [Part] private Text totalPayToUnlockText = null!;
    [Part] private Image leftIconImage = null!;
    [Part] private Sprite spriteForPayAmount = null!;
    [Part] private Sprite spriteForPayTime = null!;
    [Part] private Transform populateRewardPlace = null!;
    [Part] private ButtonAnimationComponent collectButton = null!;
    [Part] private SceneObject hasCollectedObject = null!;

    [NotCopied] private AccumulatePayExcelEntity? payRewardExcel;
    [NotCopied] private Action? updateRedHintCallBack;
    [NotCopied] private bool canPress;

    public void Init(AccumulatePayExcelEntity row, bool hasReceived, bool meetRequirement, Action? updateRedHintCallBack)
    {
        // The reward widgets are rebuilt only when a different row object arrives; a refresh with
        // the same one keeps them. A RewardID without an entry leaves the place empty.
        if (row != payRewardExcel)
        {
            populateRewardPlace.RemoveAllChilds();
            if (RewardContentExcelManager.Instance.GetDataByID(row.RewardID) is { } reward) RewardWidgets.Create(reward, populateRewardPlace);
        }
        payRewardExcel = row;
        this.updateRedHintCallBack = updateRedHintCallBack;
        canPress = meetRequirement && !hasReceived;
        var (icon, textId) =
            row.rewardRule == EAccumulatedPayRule.PayTime ? (spriteForPayTime, idForNeedMoreTimeOfPayment) : (spriteForPayAmount, idForNeedMorePayment);
        leftIconImage.Sprite = icon;
        totalPayToUnlockText.Content = Localizer.GetTextOrName(AccumulatedPaymentRewardPopup.Category, textId, (int)row.RequireProgress);
        hasCollectedObject.Active = hasReceived;
        collectButton.Object.Active = !hasReceived;
        shiningBar.Active = canPress;
        // The button takes presses even when it looks disabled, because a press then shows the
        // message that the reward can't be received.
        collectButton.SetInteractable(interactable: true, showInteractable: canPress);
    }

    public void Onclick_FetchRewardBtn()
    {
        // canPress is false until Init has stored a row, which is why payRewardExcel can't be null
        // here.
        if (canPress) new ReceiveAccumulatePayRewardRequestAndResponseHandler(payRewardExcel!.id, _ => updateRedHintCallBack?.Invoke()).Send();
        else Screens.ShowLifeTimeMessage(Localizer.GetLocalization(AccumulatedPaymentRewardPopup.Category, "cantReceiveError"));
    }
}

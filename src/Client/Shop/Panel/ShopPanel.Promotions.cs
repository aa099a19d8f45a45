/*
 * Switches the shop's two payment buttons and opens their popups. UpdatePromotionEntries sets the
 * state of the buttons, and OfferFirstRechargeGiftOnce relies on that state, so it must run later;
 * the panel does the first in SetData and the second in OnShowOver.
 */
using Engine;

namespace ZarnGame.Client;

// The entries to the payment rewards.
public partial class ShopPanel
{
    [Part] private SceneObject firstRechargeBtn = null!;
    [Part] private SceneObject accumulatedPaymentBtn = null!;
    [Part] private SceneObject hintToReceiveAccumulatedPayment = null!;

    public static bool HasNotReceiveCumulatePayReward() =>
        Enum.GetValues<EAccumulatedType>().Any(static type => AccumulatePayExcelManager.Instance.HasRewardToReceive(type, Player));

    /// <summary>
    /// Rewards for accumulated payments count only once the first recharge gift is no longer
    /// pending.
    /// </summary>
    public static bool HasNotReceiveCumulatedReward() => !Player.haveFirstRechargeGiftMission && HasNotReceiveCumulatePayReward();

    public void UpdatePromotionEntries()
    {
        // At most one of the two buttons is shown, because they test haveFirstRechargeGiftMission
        // in opposite ways.
        var isOn = SystemConstraintExcelManager.Instance.IsSystemAvalible(SystemConstraintExcelManager.paymentRelatedConstraintID);
        firstRechargeBtn.Active = isOn && Player.haveFirstRechargeGiftMission;
        accumulatedPaymentBtn.Active = isOn && !Player.haveFirstRechargeGiftMission && AccumulatePayExcelManager.Instance.GetList().Count > 0;
        hintToReceiveAccumulatedPayment.Active = accumulatedPaymentBtn.Active && HasNotReceiveCumulatePayReward();
    }

    public void OnClick_FirstRechargePanel() => Screens.PopupDirectly<FirstRechargeGiftInfoPanel>();

    public void Onclick_AccumulatedPaymentBtn()
    {
        // The popup gets the update as a callback, so that it can refresh the buttons and the
        // hint.
        Screens.GetPopup<AccumulatedPaymentRewardPopup>().Init(UpdatePromotionEntries);
        Screens.PopupDirectly<AccumulatedPaymentRewardPopup>();
    }

    private void OfferFirstRechargeGiftOnce()
    {
        // Without a player entity the comparison is false, and nothing is offered.
        var isDue = Player.playerDBEntity?.TotalPlayCount >= GameDefinitions.Instance.SHOP_SHOW_FIRST_GIFT;
        if (isDue && firstRechargeBtn.Active && !ClientDataController.Instance.clientLocalData.haveSeenFirstRechargeGiftInfo) OnClick_FirstRechargePanel();
    }
}

using Engine;

namespace ZarnGame;

// The entries to the payment rewards. Their popups belong to the lobby features with these ids; without one, its entry stays hidden.
public partial class ShopPanel
{
    public const string FirstRechargeFeature = "firstRecharge";
    public const string AccumulatedPaymentFeature = "accumulatedPayment";

    [Part] private SceneObject firstRechargeBtn = null!;
    [Part] private SceneObject accumulatedPaymentBtn = null!;
    [Part] private SceneObject hintToReceiveAccumulatedPayment = null!;

    public static bool HasNotReceiveCumulatePayReward() =>
        Enum.GetValues<EAccumulatedType>().Any(static type => AccumulatePayExcelManager.Instance.HasRewardToReceive(type, Player));

    public static bool HasNotReceiveCumulatedReward() => !Player.haveFirstRechargeGiftMission && HasNotReceiveCumulatePayReward();

    public void UpdatePromotionEntries()
    {
        bool isOn = SystemConstraintExcelManager.Instance.IsSystemAvalible(SystemConstraintExcelManager.paymentRelatedConstraintID);
        firstRechargeBtn.Active = isOn && Player.haveFirstRechargeGiftMission && LobbyFeatures.Find(FirstRechargeFeature) is not null;
        accumulatedPaymentBtn.Active = isOn && !Player.haveFirstRechargeGiftMission
            && AccumulatePayExcelManager.Instance.GetList().Count > 0 && LobbyFeatures.Find(AccumulatedPaymentFeature) is not null;
        hintToReceiveAccumulatedPayment.Active = accumulatedPaymentBtn.Active && HasNotReceiveCumulatePayReward();
    }

    public void OnClick_FirstRechargePanel()
    {
        var local = ClientDataController.Instance.clientLocalData;
        local.haveSeenFirstRechargeGiftInfo = true;
        local.SetToPlayerPref();
        LobbyFeatures.Open(FirstRechargeFeature);
    }

    public void Onclick_AccumulatedPaymentBtn() => LobbyFeatures.Open(AccumulatedPaymentFeature);

    private void OfferFirstRechargeGiftOnce()
    {
        bool isDue = Player.playerDBEntity?.TotalPlayCount >= GameDefinitions.Instance.SHOP_SHOW_FIRST_GIFT;
        if (isDue && firstRechargeBtn.Active && !ClientDataController.Instance.clientLocalData.haveSeenFirstRechargeGiftInfo) OnClick_FirstRechargePanel();
    }
}

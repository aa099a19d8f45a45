namespace ZarnGame.Client;

/// <summary>Sells a ladder of rewards for new rating records. A press opens the ladder, where it is bought and its rewards are collected.</summary>
public class ShopSlot_EloGrowingUp : ShopSlot_Packages
{
    public override void SetData(ShopSlotDBEntity slot, string shopId)
    {
        base.SetData(slot, shopId);
        if (Player.missionChain?.ContainsKey(slot.GetMissionChainTypeInSlot()) == true)
        {
            priceGroup!.Show(Localizer.GetLocalization("UIShopSlot_EloReward", "ShowPopupText"));
            soldOutLook!.SetGray(false);
        }
    }

    public override void OnPressButton()
    {
        if (slot is null) return;
        Screens.GetPopup<HighestEloRewardPopup>().Init($"{slot.CurrentPrice} {ShopText.Of($"{slot.paymentType}")}", slot, Buy, () =>
        {
            if (ShopPanel.Shown is { } shop) shop.UpdateCurrentMainRedHint();
            if (this != null) UpdateRedHint();
        });
        Screens.PopupDirectly<HighestEloRewardPopup>();

        // The view may have been rebuilt by the time the popup calls back.
        void Buy() => OnPressButtonCallback?.Invoke(slot, default, shopId);
    }

    public override void UpdateRedHint() => CardLooks.Show(redHint, slot is not null && RedHintJudge.ShopSlotPackageShowRedHint(slot));
}

/*
 * Lists the rewards of the first-payment mission and remembers on the device that the player has
 * seen them. The rewards are turned into shop items so that the package list can show them; the
 * shop button closes the popup before opening the shop.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Shows what the first purchase of a product brings on top.</summary>
public class FirstRechargeGiftInfoPanel : UIPopupBase
{
    [Part] private PackageItemList itemList = null!;

    public override bool AutoHideByBlackBackground => false;

    public override void OnShow()
    {
        base.OnShow();
        SetInfoPanel(MissionExcelManager.Instance.GetDataByID(PlayerData.FirstPayment));
        var local = ClientDataController.Instance.clientLocalData;
        if (local.haveSeenFirstRechargeGiftInfo) return;
        local.haveSeenFirstRechargeGiftInfo = true;
        // The overload for a single member ignores a bool, so the full save is used.
        local.SetToPlayerPref();
    }

    public void SetInfoPanel(MissionExcelEntity? missionExcel)
    {
        // Without a reward row the list stays as it was.
        if (MissionRewardExcelManager.Instance.GetDataByID(missionExcel?.rewardPoolId ?? "") is not { } missionRewardExcel) return;
        var items = missionRewardExcel.contentList
            .Select(RewardContentExcelManager.Instance.GetDataByID).Select(ShopSlotItemDBEntity.GetShopSlotItemDataByMissionReward);
        // OfType drops the rewards that gave no shop item.
        itemList.Show(new() { itemList = [.. items.OfType<ShopSlotItemDBEntity>()] }, shopId: "");
    }

    public void OnClick_Close() => this.CloseAndRun(null);

    public void OnClick_GoShop() => this.CloseAndRun(static () => Screens.ShowPanel<ShopPanel>().SetLastAction(EShopType.RookieGift));
}

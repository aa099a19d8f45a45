/*
 * Opens the package popup for a new slot that names the chain, then gives the player an entry for
 * that chain, which is what the popup takes as bought.
 */
namespace ZarnGame.Client;

/// <summary>The package of rating milestones, before it is bought and with most of its rewards collected.</summary>
public sealed class MilestonesScene : InterfaceScene
{
    private const EMissionChainType Chain = EMissionChainType.HighestEloReward;

    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var popup = Manager.GetPopup<HighestEloRewardPopup>();
        popup.Init("600", new ShopSlotDBEntity { itemList = [new() { rewardType = EShopItemType.MissionChain, itemName = $"{Chain}" }] }, null, null);
        Manager.PopupDirectly<HighestEloRewardPopup>();
        Step("bought", () =>
        {
            var player = Player;
            (player.missionChain ??= [])[Chain] = new() { MissionChain_type = Chain, NextReceiveProgressIndex = 5 };
            popup.CreateAndUpdateAllItem();
            // The popup is already open, so this is called by hand to scroll to row 5, the first
            // uncollected one.
            popup.OnShowOver();
        });
    }
}

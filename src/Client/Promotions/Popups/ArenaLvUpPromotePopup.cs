using Engine;

namespace ZarnGame.Client;

/// <summary>Advertises the <see cref="PendingOffer"/>, and marks it as seen.</summary>
public class ArenaLvUpPromotePopup : OfferListPromotePopup
{
    [NotCopied] private string packageName = "ArenaUp2";

    /// <summary>The offer of the lowest arena that the player hasn't seen yet and can pay.</summary>
    public static ShopMainDBEntity? PendingOffer =>
        Enumerable.Range(2, ArenaExcelManager.Instance.GetMaxLv(EArenaType.Standard) - 1).Select(Player.GetArenaLevelUpShopMain)
            .FirstOrDefault(static shop => shop is { isSeen: false } && shop.IsAffordableFor(Player));

    protected override Entrance FirstStep => Entrance.CutIn;

    protected override float SlideStep => 0;

    public override void OnShow()
    {
        base.OnShow();
        LoadHighestArenaLvUpPackage();
        ShowShops([packageName]);
        if (!hasData) return;
        // At once, or the prompt that opened the popup would open it again before the answer.
        Player.GetShopByShopId(packageName)!.isSeen = true;
        ConnectionController.Instance.SendVisitShopMainRequest(packageName, isForce: 1);
    }

    private void LoadHighestArenaLvUpPackage()
    {
        packageName = PendingOffer?.shopId ?? packageName;
        titleText.Content = Localizer.GetLocalization("UIArenaLvUpPromote", packageName);
    }
}

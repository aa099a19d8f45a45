using Engine;

namespace ZarnGame.Client;

/// <summary>Advertises the <see cref="PersonalOffers"/>, and counts its showings in a flag of the player.</summary>
public class BaseGiftPromotePopup : OfferListPromotePopup
{
    [NotCopied] private List<string> allPackageName = [];

    public override bool AutoHideByBlackBackground => true;

    protected override Entrance FirstStep => Entrance.Fade;

    /// <param name="isbuyonce">Whether the player has bought from one of the shops.</param>
    public static List<string> GetSortedPackageList(out bool isbuyonce)
    {
        var shops = PersonalOffers.For(Player);
        isbuyonce = shops.Exists(static shop => shop.totalBoughtCount > 0);
        return shops.ConvertAll(static shop => shop.shopId);
    }

    public void SetData(List<string> shopIds) => allPackageName = shopIds;

    public override void OnShow()
    {
        base.OnShow();
        ShowShops(allPackageName);
        new SetPlayerFlagRequestAndResponseHandler(GameDefinitions.Instance.only_for_you_flag_key, $"{PersonalOffers.LastShowing(Player) + 1}").Send();
    }
}

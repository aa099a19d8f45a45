/*
 * Logs in, opens the shop panel once, and adds a step for each listed key that moves that same
 * panel there.
 */
namespace ZarnGame.Client;

/// <summary>Every tab of a week-old account's shop.</summary>
public sealed class ShopScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        var shop = Manager.ShowPanel<ShopPanel>();
        foreach (var tab in (string[])["Packages", "Chests", "RegularCash", "RegularDiamond", "Supplies", "Skins"]) Step(tab, () => shop.GoToPivot_ByKey(tab));
    }
}

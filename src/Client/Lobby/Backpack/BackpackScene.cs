/*
 * Logs in, opens the backpack and defines two steps that drive it by the same methods as clicks
 * do. The first needs a listed GoldBoostHour cell, or First throws; the second clears the open
 * screens before showing the buffs.
 */
namespace ZarnGame.Client;

/// <summary>A veteran's backpack, and the buff that one of its items gives.</summary>
public sealed class BackpackScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var backpack = Manager.PopupDirectly<BackPackPopup>()!;
        Step("use a boost", () =>
        {
            backpack.OnClick_LoadContent(backpack.Object.GetComponentsInChildren<BackPackGrid>().First(static cell => cell.excel.itemID == "GoldBoostHour"));
            backpack.Onclick_UseBtn();
        });
        Step("running buffs", () =>
        {
            Manager.ClearStack_ForceVer();
            Manager.PopupDirectly<PlayerBuffInfoPanel>();
        });
    }
}

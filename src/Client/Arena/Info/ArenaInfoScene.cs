/*
 * Drives the arena panel and its popups through a series of steps with a new account. The steps
 * share one panel, so each begins at the level and ladder where the one before left it, and their
 * order matters.
 */
namespace ZarnGame.Client;

/// <summary>The arenas of both ladders, and the popups that explain them.</summary>
public sealed class ArenaInfoScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.New);
        var panel = Manager.ShowPanel<ArenaInfoPanel>();
        Step("next", panel.OnClick_RightButton);
        Step("wonder", () => panel.Object.GetComponentInChildren<CardInUnlockCardPanelPrefab>()!.OnPointerClick());
        Step("slots", () =>
        {
            Manager.ClearPopUp();
            panel.OnClick_SlotInfo();
        });
        Step("long names", () =>
        {
            Manager.ClearPopUp();
            // Clicks up to level 7 from whichever level is on view; clicks past the last level do
            // nothing.
            for (var level = panel.showArenaLevel; level < 7; level++) panel.OnClick_RightButton();
        });
        Step("party", () =>
        {
            panel.ArenaType = EArenaType.FFA;
            // The panel is already open, so the showing is started by hand to move it to the
            // player's level on the new ladder.
            panel.OnShowAnimationStart();
            for (var level = panel.showArenaLevel; level < 4; level++) panel.OnClick_RightButton();
        });
        Step("map", () =>
        {
            Manager.ShowPanel<MainPanel>();
            Manager.GetPopup<MapInfoPopup>().SetArenaExcelDataID(5);
            Manager.PopupDirectly<MapInfoPopup>();
        });
    }
}

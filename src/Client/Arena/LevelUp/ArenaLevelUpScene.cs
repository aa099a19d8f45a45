/*
 * Opens the level-up popups with fixed ratings and levels, and offers a step for the info panel,
 * its sweep and the text alert.
 */
namespace ZarnGame.Client;

/// <summary>From arena 4 to arena 5; then the first climb, with its sweep across the ladder.</summary>
public sealed class ArenaLevelUpScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.New);
        var alert = Manager.PopupDirectly<ArenaLevelUpAlertPanelNew>()!;
        // The alert works out its levels from the two ratings, but the 5 is written by hand and
        // has to match the arena of 412.
        alert.Init(380, 412, static () => ArenaLevelUpInfoPanel.Open(5, null), static () => { });
        alert.StartAnim();
        Step("unlocks", alert.OnClick_ShowArenaLevelUpInfoPanel);
        Step("sweep", () =>
        {
            Manager.ClearStack_ForceVer();
            ArenaLevelUpInfoPanel.Open(2, null, sweeps: true);
        });
        Step("earlier", () =>
        {
            Manager.ClearStack_ForceVer();
            Manager.PopupDirectly<ArenaLevelUpAlertPanel>()!.Init(4, 5, null);
        });
    }
}

/*
 * Steps through what a player can meet during start-up: a download at 72 of 120, two failed
 * initialisations, the loading tip and the video popup.
 */
namespace ZarnGame.Client;

public sealed class StartupScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var panel = Manager.ShowPanel<PreLoginPanel>();
        Step("downloading", () => panel.SetProgress(72, 120));
        Step("unreachable", () => ZarnGameManager.Instance.HandleInitOutput(EZarnInitOutputCode.Web_ServerVersionError));
        Step("maintenance", () =>
        {
            Manager.ClearStack_ForceVer();
            ZarnGameInit.Instance.serverMaintainStr = "10:00 - 12:00";
            ZarnGameManager.Instance.HandleInitOutput(EZarnInitOutputCode.Status_IsMaintain);
        });
        Step("tip", () =>
        {
            // Must precede ShowPanel, as OnShow starts the timer with these values. The time of 0
            // runs out at once, but closeOnTimeout: false keeps the panel up.
            Manager.GetPanel<LoadingPanel>().Tutorial_Initial(0, null, closeOnTimeout: false);
            Manager.ShowPanel<LoadingPanel>();
        });
        Step("video", () => Manager.PopupDirectly<VideoBackgroundPopup>());
    }
}

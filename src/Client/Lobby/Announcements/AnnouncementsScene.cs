/*
 * Opens the announcement popup and steps through its second tab, which needs two running
 * announcements, and its empty state.
 */
namespace ZarnGame.Client;

public sealed class AnnouncementsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var popup = Manager.Popup<AnnouncementPopup>();
        Step("second tab", () => popup.OnClick_LoadContent(popup.Object.GetComponentsInChildren<AnnouncementTabPanel>()[1]));
        Step("no news", () => popup.DisplayExcels([]));
    }
}

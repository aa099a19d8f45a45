/*
 * Logs in a veteran account, opens the popup for hero 1011 and registers steps that walk the same
 * popup through its tabs, the skin popup and the level-up.
 */
namespace ZarnGame.Client;

/// <summary>A hero's info popup with its tabs, their skins and their level-up.</summary>
public sealed class HeroInfoScene : InterfaceScene
{
    private const int Zephine = 1011;

    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        CardInfoPopups.Open(Zephine);
        var popup = Manager.GetPopup<CharCardInfoPanel>();
        Step("story", () => popup.SwitchPanel(CharCardInfoPanel.CharCardPage.Info));
        Step("passive", () => popup.SwitchPanel(CharCardInfoPanel.CharCardPage.Passive));
        Step("rewards", () => popup.SwitchPanel(CharCardInfoPanel.CharCardPage.Unlock));
        Step("skins", popup.Onclick_SkinButton);
        // LevelUp is passed to the close call as a callback, not called here.
        Step("level-up", () => Manager.ClosePopupDirectly<ChangeCharSkinPopup>(popup.LevelUp));
    }
}

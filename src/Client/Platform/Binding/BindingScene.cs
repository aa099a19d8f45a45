/*
 * Steps the binding popup through its states against a simulated social network.
 */
namespace ZarnGame.Client;

public sealed class BindingScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        PlatformKits.Current.SocialNet = new SimulatedPlatform { SocialName = "Alex Morrow" };
        SocialNetBindingPanel.Begin();
        // Fills the popup directly with a made-up account, which brings up the layout with two
        // accounts and the arrow.
        Step("bound already", () =>
            Manager.GetPopup<SocialNetBindingPanel>().InitData(new() { PlayerKey = "100482", AccountName = "Pebble", ELO = 340, PortraitID = 1031 }));
        Step("refused", () => Manager.GetPopup<SocialNetBindingPanel>().OnClick_YES());
    }
}

/*
 * Logs in with a new account, opens the replay list popup, and adds two steps that both act on
 * that one instance.
 */
namespace ZarnGame.Client;

/// <summary>The replay browser with the server's lists.</summary>
public sealed class ReplayListScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.New);
        var popup = Manager.Popup<NewReplayListPopup>();
        Step("Own battles", () => popup.GoToTargetIndex(NewReplayListPopup.REPLAY_TAB_SELF));
        Step("The others still fight", () => popup.goesOnNote.Active = true);
    }
}

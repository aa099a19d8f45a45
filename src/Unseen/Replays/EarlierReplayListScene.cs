namespace ZarnGame.Unseen;

/// <summary>The replay list that the browser replaced.</summary>
public sealed class EarlierReplayListScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.New);
        Manager.Popup<ReplayListPopup>().OnClick_ReplayMode();
    }
}

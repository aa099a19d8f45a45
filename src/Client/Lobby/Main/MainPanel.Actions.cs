/*
 * Handles the lobby's battle, deck and quit presses and the check for changed meta files.
 */
namespace ZarnGame.Client;

public partial class MainPanel
{
    public void Onclick_Battle()
    {
        // Any stops at the first feature that returns true, so their order decides who gets the
        // press; matchmaking starts only if all decline.
        if (Features.Any(static feature => feature.TryStartBattle())) return;
        new StartMatchmakingRequestAndResponseHandler(Player.playerDBEntity!.LastUsedDeckID, EGameMode.PvP).Send();
    }

    public void OnClick_TestPanel() => Screens.PopupDirectly<TestFunctionPopup>();

    public void ChangeCurrentDeck(int deckID)
    {
        var settings = ClientDataController.Instance.clientLocalData;
        // Assigned first, since SetToPlayerPref is given only the setting's name.
        settings.UsingDeckIndex = deckID;
        settings.SetToPlayerPref(nameof(settings.UsingDeckIndex));
    }

    /// <summary>Fetches the server's meta files again, and restarts the client if they have changed.</summary>
    public void CheckMetaFile() => ConnectionController.Instance.LoginFlow?.RecheckMetaFiles(OnRecheckMetaFile);

    public void OnClick_QuitGame() => QuitQuestion.Ask();

    private static void OnRecheckMetaFile(bool isOutdated)
    {
        if (!isOutdated) return;
        // The logout that reloads the client waits for this message's callback and keeps the
        // stored login data.
        Screens.Tell(
            Localizer.GetLocalization(Category, "NeedUpdateExcelAlert"),
            static () => ConnectionController.Instance.SendLogoutRequest(clearPlayerPrefLoginData: false, isForceReload: true));
    }
}

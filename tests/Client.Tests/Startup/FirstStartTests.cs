/*
 * Plays through the start of the game as a new, a returning and a forgotten player. The account
 * key ties the steps together: it has to stay the same over a restart, a language change and a
 * logout. Only when the stored credentials are gone does the client go back to choosing a name,
 * and it then says that a new account begins.
 */
using Engine;

namespace ZarnGame;

public class FirstStartTests
{
    [Fact]
    public void ANewPlayerChoosesANameAndTheNextStartGoesStraightToTheLobby()
    {
        using var game = new TestGame();
        var ann = game.AddPlayer();
        ann.Launch();
        var entry = ann.WaitFor<NewPlayerEnterNameV2Panel>().NamePanel;
        Assert.NotEqual("", entry.inputField.Value);

        ann.Host.Click(entry.inputField.Object);
        // This name is refused with a message, which has to be closed before the field can be used
        // again.
        ann.Host.Type("admin");
        ann.Host.PressKey(Key.Enter);
        ann.Host.Click(ann.WaitFor<OneButtonPopUpPanel>().btn.Object);
        ann.Host.Wait(0.5);
        // The field is emptied first, so that the typed text alone makes up the name. Its 19
        // characters are cut to 12, "Annabelle th".
        entry.inputField.Value = "";
        ann.Host.Click(entry.inputField.Object);
        ann.Host.Type("Annabelle the Great");
        ann.Host.Click(entry.confirmBtn.Object);
        ann.WaitFor<MainPanel>();
        var key = ann.Key;

        game.Restart();
        ann.Launch();
        ann.WaitFor<MainPanel>();

        Assert.Equal((key, "Annabelle th"), (ann.Key, ann.Data.playerDBEntity!.AccountName));
        // The login leaves no player ID in the preferences, and the start creates no folder for
        // downloads.
        Assert.False(ann.Device.Preferences.Has(nameof(ClientLocalData.mStorePlayerID)));
        Assert.Empty(Directory.EnumerateDirectories(ann.Device.DataFolder));
    }

    [Fact]
    public void ALanguageChangeAndALogoutBothLeadBackToTheSameAccount()
    {
        using var game = new TestGame();
        var ann = game.Launch(AccountStage.Veteran);
        var key = ann.Key;

        ann.Do(static () => GameLanguage.Change("zh", isBeforeLogin: false));
        ann.WaitFor<LoadingPanel>();
        ann.WaitFor<MainPanel>();
        Assert.Equal(("zh", "zh"), (ann.Read(static () => Localizer.LanguageName), ann.Stored.playerSetting!.language));

        // Even with the stored login data cleared, the client comes back to the lobby with the
        // same key.
        ann.Do(static () => ConnectionController.Instance.SendLogoutRequest(clearPlayerPrefLoginData: true, isForceReload: false));
        ann.WaitFor<MainPanel>();
        Assert.Equal(key, ann.Key);
    }

    [Fact]
    public void WhoeverHasLostTheirLoginIsToldThatANewAccountBegins()
    {
        using var game = new TestGame();
        var folder = Directory.CreateDirectory(Path.Combine(game.Server.DataFolder, "device")).FullName;
        var ann = game.AddPlayer(device: new StoredDevice(folder));
        ann.Launch();
        ann.Host.Click(ann.WaitFor<NewPlayerEnterNameV2Panel>().NamePanel.confirmBtn.Object);
        ann.WaitFor<MainPanel>();

        // The client quits and saves its preferences before the credentials are deleted. Only the
        // login is lost, while the other traces of the earlier player remain on the device.
        ann.Quit();
        ann.Device.Preferences.Save();
        File.Delete(Path.Combine(folder, "credentials.json"));
        // A new device object reads the folder again, so nothing remembered in memory can hide the
        // loss.
        ann.Device = new StoredDevice(folder);
        ann.Restart();
        ann.Launch();
        ann.WaitFor<NewPlayerEnterNameV2Panel>();
        Assert.Contains("new one", ann.WaitFor<OneButtonPopUpPanel>().showText.Content);
    }
}

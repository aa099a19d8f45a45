/*
 * Breaks one thing in the storage or the client's version, launches, and checks the outcome code
 * and the alert that follow. Most tests share AlertThenRetry, which launches, reads the alert,
 * mends the fault and presses the button until the name panel appears. Faults come in two forms:
 * WatchedStorage fails requests by path, or a published file is overwritten. Either has to be in
 * place before the launch. The last two tests start a second run in a game that is already up.
 */
using Morvia.Game.Entity;
using static ZarnGame.Client.EZarnInitOutputCode;

namespace ZarnGame;

/// <summary>Every way a start can fail ends in an alert whose button starts again.</summary>
public sealed class StartupFailureTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly TestPlayer ann;
    private readonly WatchedStorage storage;

    public StartupFailureTests() => (ann, storage) = (game.AddPlayer(), new WatchedStorage(game));

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The path is a part of the request's path, so "/" fails all requests, and then the language
    /// is what gets reported. The kind matters too: a parameter table that is unreachable is a web
    /// error, while one that is missing asks for a newer client.
    /// </summary>
    [Theory]
    [InlineData("/Version.dat", StorageFault.Unreachable, Web_ServerVersionError)]
    [InlineData("/Version.dat", StorageFault.Stalled, Web_ServerVersionError)]
    [InlineData("ServerStatus", StorageFault.Missing, Web_ServerStatusError)]
    [InlineData("Alert_Maintain", StorageFault.Missing, Web_ServerStatusError)]
    [InlineData("ExcelVersion", StorageFault.Missing, LocalDataError)]
    [InlineData("MapVersion", StorageFault.Unreachable, LocalDataError)]
    [InlineData("Localization_", StorageFault.Missing, Web_LanguageExcelError)]
    [InlineData("Localization_", StorageFault.Stalled, Web_LanguageExcelError)]
    [InlineData("AssetBundle", StorageFault.Missing, LoadAssetBundleFail)]
    [InlineData("ParamExcelEntity", StorageFault.Unreachable, Web_ExcelError)]
    [InlineData("ParamExcelEntity", StorageFault.Missing, NeedUpdateClient)]
    [InlineData("Meadow", StorageFault.Missing, Web_ExcelError)]
    [InlineData("/", StorageFault.Unreachable, Web_LanguageExcelError)]
    public void AFailedRequestEndsWithItsOutcome(string path, StorageFault fault, EZarnInitOutputCode outcome)
    {
        // Gives the client a changed table and a map to fetch, so that the ParamExcelEntity and
        // Meadow cases have a request to fail.
        storage.PublishSettings(("SheetFeedback", "https://example.org"));
        storage.Publish("Meadow", GameContent.Compiled.Maps["Orchard"], isMap: true);
        storage.Fault = (path, fault);

        AlertThenRetry(outcome, mend: () => storage.Fault = ("", StorageFault.None));
    }

    [Theory]
    [InlineData("Version.dat", "2000000", NeedUpdateClient)]
    [InlineData("ServerStatus.dat", "Maintain", Status_IsMaintain)]
    [InlineData("ServerStatus.dat", "Open\n", Status_IsNoData)]
    [InlineData("AssetBundle/AssetBundle", "<html>", LoadAssetBundleFail)]
    public void AMetaFileCanStopTheStart(string file, string text, EZarnInitOutputCode outcome)
    {
        var path = storage.PathOf(WatchedStorage.Device + file);
        // Kept so that the mend can put the file back before the retry.
        var before = File.ReadAllText(path);
        File.WriteAllText(path, text);
        // Written in every case but expected only under maintenance. The braces must reach the
        // player as they are, which a text used as a format string would not survive.
        File.WriteAllText(storage.PathOf(WatchedStorage.Device + "Alert_Maintain.dat"), "Back at {noon}");

        var alert = AlertThenRetry(outcome, mend: () => File.WriteAllText(path, before));

        // Compares two truths: the notice must end the alert under maintenance and must be absent
        // from it otherwise.
        Assert.Equal(outcome == Status_IsMaintain, alert.EndsWith("Back at {noon}", StringComparison.Ordinal));
    }

    /// <summary>
    /// A client 100 below the game's version is told to update; one 100 above it is told that the
    /// server is older.
    /// </summary>
    [Theory]
    [InlineData(-100, NeedUpdateClient, "NeedUpdateClient")]
    [InlineData(+100, Web_ServerVersionError, "ServerIsOlder")]
    public void AClientOfAnotherVersionIsToldWhoHasToUpdate(int difference, EZarnInitOutputCode outcome, string text)
    {
        var own = ann.Read(static () => Config.StreamAddressForLoad);
        var other = Path.Combine(ann.Device.DataFolder, "other version") + "/";
        // The client is pointed at a copy of its packaged files in which just the version number
        // differs, so the real ones stay untouched.
        foreach (var file in (string[])[Config.PackagedVersionFile, "Android/AssetBundle/AssetBundle"])
        {
            Directory.CreateDirectory(Path.GetDirectoryName(other + file)!);
            File.Copy(own + file, other + file);
        }
        File.WriteAllText(other + Config.PackagedVersionFile, $"{GameContent.Version.fullIntVersion + difference}");
        ann.Do(() => Config.StreamAddressForLoad = other);

        var alert = AlertThenRetry(outcome, mend: () => ann.Do(() => Config.StreamAddressForLoad = own));

        Assert.Equal(ann.Read(() => Localizer.GetLocalization(ZarnGameManager.LOCALIZATION_LOGIN, text)), alert);
    }

    [Fact]
    public void ATableThatCannotBeParsedIsReportedAndNeverUsed()
    {
        ann.Host.FailsOnErrors = false;
        // Publish also lists the hash of these bytes, so the download itself is in order and the
        // failure comes from parsing.
        storage.Publish(nameof(ParamExcelEntity), [0x0A, 0x7F, 0x01]);

        AlertThenRetry(LocalDataError, mend: () => game.Storage.Publish());

        // Exactly one error may be logged, so the retry must not add another.
        Assert.StartsWith("A start-up step failed", Assert.Single(ann.Host.TakeErrors()));
    }

    [Fact]
    public void WithAStorePageAnOldClientIsSentThereAndTheAlertStays()
    {
        storage.PublishSettings(("ANDROID_STORE_URL", "https://example.org/store"));
        ann.Launch(storage);
        // The first start has to succeed, since it brings the settings with the store's address.
        // Only then is the version raised and the start repeated.
        ann.WaitFor<NewPlayerEnterNameV2Panel>();
        File.WriteAllText(storage.PathOf(WatchedStorage.Device + "Version.dat"), "2000000");

        ann.Do(static () => ConnectionController.Instance.BackToLogin_ForceReload());
        var alert = ann.WaitFor<OneButtonPopUpPanel>();
        ann.Host.Click(alert.btn.Object);
        // Leaves time in which the alert would close if the click had done more than open the
        // page.
        ann.Host.Wait(1);

        Assert.Equal("https://example.org/store", ann.Device.OpenedAddress?.AbsoluteUri);
        Assert.True(alert.IsOpen);
    }

    [Fact]
    public void ARequestOfAReplacedRunNeitherEndsNorAnswersTheNewOne()
    {
        ann.Launch(storage);
        ann.WaitFor<NewPlayerEnterNameV2Panel>();
        List<(string Run, EZarnInitOutputCode Outcome)> reports = [];
        storage.Fault = ("/", StorageFault.Stalled);
        ann.Do(() => ZarnGameInit.Instance.RunRecheckFunctions(outcome => reports.Add(("old", outcome))));
        // Stops 1 short of the limit, so the first run's requests are still pending when the
        // second run replaces it.
        ann.Host.Wait(StorageClient.TimeLimit - 1);

        ann.Do(() => ZarnGameInit.Instance.RunRecheckFunctions(outcome => reports.Add(("new", outcome))));
        // The old requests are now 2 past their limit and the new ones only 3 old, so a report
        // here could only come from the replaced run.
        ann.Host.Wait(3);
        Assert.Empty(reports);

        ann.Host.Wait(StorageClient.TimeLimit);
        Assert.Equal([("new", Web_ServerVersionError)], reports);
    }

    /// <summary>
    /// Returns the alert's text, taken before the retry closes the panel.
    /// </summary>
    private string AlertThenRetry(EZarnInitOutputCode outcome, Action mend)
    {
        ann.Launch(storage);
        var alert = ann.WaitFor<OneButtonPopUpPanel>();
        var text = alert.showText.Content;
        Assert.Equal(outcome, ann.Read(static () => ZarnGameInit.Instance.finalOutputCode));
        Assert.NotEqual("", text);

        // Mending comes before the click, because the click starts the next attempt.
        mend();
        ann.Host.Click(alert.btn.Object);
        ann.WaitFor<NewPlayerEnterNameV2Panel>();
        // An alert that is gone and one that is merely closed both count.
        Assert.False(alert != null && alert.IsOpen);
        return text;
    }
}

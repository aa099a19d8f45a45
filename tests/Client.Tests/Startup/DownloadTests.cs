/*
 * Tests what a client downloads at its start, how it checks and caches the copies, and what makes
 * it reload. Most tests change the contents of a WatchedStorage, call Start and compare the file
 * names it returns, so the state under test is the cache that the device keeps between starts.
 * ReconnectAndReload instead interrupts the server while the client is running. The tests of the
 * meta service and of HTTPS put a different server in place of the watched storage.
 */
using System.Net;
using System.Text.Json;
using Morvia.Game.Entity;
using Relay;

namespace ZarnGame;

public sealed class DownloadTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly TestPlayer ann;
    private readonly WatchedStorage storage;

    /// <summary>
    /// The test framework builds a new instance for each case, so no cache or published file
    /// carries over to another.
    /// </summary>
    public DownloadTests() => (ann, storage) = (game.AddPlayer(), new WatchedStorage(game));

    public void Dispose() => game.Dispose();

    [Fact]
    public void AChangedTableAndANewMapAreDownloadedOnceAndAgainOnlyIfTheirCopiesAreDamaged()
    {
        // With nothing published, no table is fetched and the client uses the very table set
        // object that is built in.
        Assert.Empty(Start());
        Assert.Same(GameContent.Tables, ann.Read(static () => GameContext.Current.Tables));

        storage.PublishSettings(("MAX_NAME_LENGTH", "9"));
        storage.Publish("Meadow", GameContent.Compiled.Maps["Orchard"], isMap: true);
        // The added entry names a path that leads out of the folder. The expected list below has
        // no request for it, and the valid Meadow entry is still read.
        File.AppendAllText(storage.PathOf(WatchedStorage.Shared + "MapVersion.dat"), ";../../escape:1");
        Assert.Equal(["Meadow.txt", "ParamExcelEntity.bytes"], Start());

        Assert.Empty(Start());
        Assert.Equal(9, ann.Read(static () => GameDefinitions.Instance.MAX_NAME_LENGTH));
        Assert.NotNull(ann.Read(static () => MapLoader.Instance.LoadMap("Meadow", null)));

        // One copy gets wrong content and the other becomes empty. Both must be noticed at the
        // next start and fetched again, although the published versions are the same.
        File.WriteAllText(ann.Read(static () => DownloadCache.Tables.PathOf(nameof(ParamExcelEntity))), "damaged");
        File.WriteAllText(ann.Read(static () => DownloadCache.Maps.PathOf("Meadow")), "");
        Assert.Equal(["Meadow.txt", "ParamExcelEntity.bytes"], Start());
    }

    [Fact]
    public void AReconnectThatFindsOtherTablesReloadsTheGame()
    {
        // The first start has to come before the change, so that the running client holds older
        // tables than the ones it finds on reconnecting.
        Start();
        storage.PublishSettings(("MAX_NAME_LENGTH", "9"));
        ReconnectAndReload();
        Assert.Equal(9, ann.WaitFor<NewPlayerEnterNameV2Panel>().NamePanel.inputField.Limit);
    }

    [Fact]
    public void AReconnectThatFindsAnotherBoardReloadsTheGame()
    {
        Start();
        // Orchard gets the board of Homestead, so a map that the game already has changes its
        // content under the same name.
        var board = GameContent.Compiled.Maps["Homestead"];
        storage.Publish("Orchard", board, isMap: true);
        ReconnectAndReload();
        ann.WaitFor<NewPlayerEnterNameV2Panel>();
        Assert.Equal(board, ann.Read(static () => GameContext.Current.Tables.MapBytes("Orchard")));
    }

    /// <summary>
    /// A stored language wins over the system's, which is used only when nothing is stored: de-DE
    /// then becomes en. A stored value without a translation, such as fr, is kept as it is while
    /// the game shows English.
    /// </summary>
    [Theory]
    [InlineData("zh-TW", "", "zh", "zh")]
    [InlineData("zh-CN", "", "zh", "zh")]
    [InlineData("de-DE", "", "en", "en")]
    [InlineData("en", "zh", "zh", "zh")]
    [InlineData("zh", "fr", "fr", "en")]
    [InlineData("zh", "../x", "../x", "en")]
    public void ThePlayersLanguageComesBeforeTheSystemsAndNeverBlocksTheStart(string system, string stored, string kept, string shown)
    {
        ann.Device.Language = system;
        ann.Device.Preferences.SetText("mPlayerLanguage", stored);

        Start();

        Assert.Equal((kept, shown), (ann.Device.Preferences.GetText("mPlayerLanguage"), ann.Read(static () => Localizer.LanguageName)));
    }

    [Fact]
    public void ABundleIsCachedByItsHashAndRefusedIfItHasAnother()
    {
        var folder = storage.PathOf(WatchedStorage.Device + "AssetBundle/");
        var bundle = Bundles.Pack(("hello.txt", "Hello"));
        // Both files are in the folder from the beginning, but only extra is in the manifest, so
        // the first start does not ask for forged.
        File.WriteAllBytes(folder + "extra", bundle);
        File.WriteAllBytes(folder + "forged", bundle);
        File.AppendAllText(folder + "AssetBundle", $"extra {AssetBundleManifest.HashOf(bundle)}\n");

        Assert.Equal(["extra"], Start());
        Assert.Empty(Start());
        Assert.Equal("Hello", ann.Read(static () => ZezAssetBundleReader.Instance.GetAsset<string>("extra", "hello")));

        // The listed hash is that of a single byte, not of the bundle, so the download must be
        // refused. Start still reaches the name panel, which shows that the error does not stop
        // the game.
        File.AppendAllText(folder + "AssetBundle", $"forged {AssetBundleManifest.HashOf([1])}\n");
        Start(failsOnErrors: false);
        Assert.Equal("Cannot Load AssetBundle[forged] from Server with Error=Wrong Hash", Assert.Single(ann.Host.TakeErrors()));
    }

    [Theory]
    [InlineData("Maintain", EZarnInitOutputCode.Status_IsMaintain)]
    [InlineData(null, EZarnInitOutputCode.Web_MetaFileError)]
    public void TheMetaServiceAnswersForAllFiveFiles(string? status, EZarnInitOutputCode outcome)
    {
        // The service answers with one JSON object from file name to content. When the status is
        // null this dictionary is not sent; the answer is the bare word "error", which is not JSON
        // and leads to the meta file error.
        Dictionary<string, string?> files = new()
        {
            ["Version.dat"] = "0", ["ServerStatus.dat"] = status, ["Alert_Maintain.dat"] = "", ["ExcelVersion.dat"] = "", ["MapVersion.dat"] = "",
        };
        ann.Do(static () => Config.META_API_CHECK_URL = "/meta");

        ann.Launch(new MetaService(game.Storage, status is null ? "error" : JsonSerializer.Serialize(files)));
        ann.WaitFor<OneButtonPopUpPanel>();

        Assert.Equal(outcome, ann.Read(static () => ZarnGameInit.Instance.finalOutputCode));
    }

    [Fact]
    public void HttpsServesOnlyTheStorageAndOnlyWithTheRememberedCertificate()
    {
        using var certificate = ServerCertificate.LoadOrCreate(game.Server.DataFolder);
        // Port 0 lets the system choose a free port, which Get then reads from the server.
        using (var server = new HttpsStorage(game.Storage, IPAddress.Loopback, 0, certificate))
        {
            Assert.Equal("Open", Get(server, WatchedStorage.Device + "ServerStatus.dat").Text);
            // Each path must be answered as missing: steps up to server.pfx, written plainly or
            // percent-encoded, an absolute path and the bare root. The path is also the
            // assertion's message, so a failure names it.
            foreach (var outside in (string[])["/../server.pfx", "/..%2Fserver.pfx", "/%2e%2e%5Cserver.pfx", "/zarn_usa", "//etc/passwd", "/"])
                Assert.True(Get(server, $"https://127.0.0.1:{server.Port}{outside}").IsMissing, outside);
        }

        using var other = ServerCertificate.LoadOrCreate(Path.Combine(game.Server.DataFolder, "other"));
        using var impostor = new HttpsStorage(game.Storage, IPAddress.Loopback, 0, other);
        ann.Host.FailsOnErrors = false;
        Assert.Null(Get(impostor, WatchedStorage.Device + "ServerStatus.dat").Bytes);
        Assert.Contains(ServerCertificate.FingerprintOf(other), ann.Read(static () => ServerRoute.Current.Storage.CertificateAdvice));
    }

    private StorageAnswer Get(HttpsStorage server, string url)
    {
        // The route is set before the request, in the same call, so the request goes to this
        // server. No time limit applies to the request itself; the frame limit below bounds the
        // wait, and GetResult runs only once the answer is complete.
        var answer = ann.Read(() =>
        {
            RemoteServer.Use("127.0.0.1", EProtocolType.TCP, ann.Device, server.Port);
            return ServerRoute.Current.Storage.Get(url, seconds: double.MaxValue);
        });
        ann.Host.WaitUntil(() => answer.IsCompleted, "the storage answers", mostFrames: 60_000);
        return answer.GetAwaiter().GetResult();
    }

    /// <summary>The server is away for a second, with its downloads.</summary>
    private void ReconnectAndReload()
    {
        game.Server.Stop();
        storage.Fault = ("/", StorageFault.Unreachable);
        ann.Host.Wait(1);
        // Storage comes back before the server does, so a client that reconnects at once finds its
        // downloads.
        storage.Fault = ("", StorageFault.None);
        game.Server.Start();
        ann.Host.Click(ann.WaitFor<OneButtonBar>().btn.Object);
        // The loading panel shows that the reload has begun; callers wait for the panel that
        // follows it.
        ann.WaitFor<LoadingPanel>();
    }

    /// <returns>The tables, maps and bundles that this start has downloaded.</returns>
    private List<string> Start(bool failsOnErrors = true)
    {
        ann.Restart();
        ann.Host.FailsOnErrors = failsOnErrors;
        // Cleared after the restart and before the launch, so that only requests of this start are
        // counted.
        storage.Requested.Clear();
        ann.Launch(storage);
        // No test here chooses a name, so each successful start ends at this panel.
        ann.WaitFor<NewPlayerEnterNameV2Panel>();
        // Version files, localizations and the bundle manifest are left out. Sorting makes the
        // result independent of the order of the downloads.
        return
        [
            .. storage.Requested.Select(static path => Path.GetFileName(path))
                .Where(static file => !file.EndsWith(".dat", StringComparison.Ordinal) && !file.Contains("Localization_") && file != "AssetBundle").Order(),
        ];
    }

    /// <summary>
    /// Answers each POST with the given text and leaves other requests to the storage folder.
    /// </summary>
    private sealed class MetaService(StorageFolder folder, string answer) : InProcessStorage(folder)
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            request.Method == HttpMethod.Post
                ? Task.FromResult(new HttpResponseMessage { Content = new StringContent(answer) })
                : base.SendAsync(request, cancellationToken);
    }
}

/*
 * Checks how asset bundles are opened, downloaded and listed. The first test opens a packed bundle
 * from a local folder and follows its dependencies and reference count. The second runs download
 * routines against a storage that records the paths asked of it. The third passes version lists
 * through memory streams only. The bundle readers are reached through static instances, so the
 * first two tests set up a host or a game before they touch them.
 */
using Engine;
using Morvia.Game.Utilities;

namespace ZarnGame;

public class BundleStoreTests
{
    [Fact]
    public void ABundleOpensWithWhatItDependsOnAndClosesWithItsLastReference()
    {
        using var host = new HeadlessHost();
        GameWorld.Enter();
        var folder = host.World.Device.DataFolder;
        foreach (var name in (string[])["a", "b", "c"]) File.WriteAllBytes(Path.Combine(folder, name), Bundles.Pack(("name.txt", name)));
        // After the header line, each line holds a name, a hash field and the bundles it depends
        // on. Here a, b and c form a circle and lost has no file, yet loading a must end and
        // succeed.
        File.WriteAllText(Path.Combine(folder, "default"), "AssetBundleManifest\na 1 b lost\nb 2 c\nc 3 a\n");
        var store = MorviaAssetBundleReaderPlus.Instance;

        Assert.NotNull(store.LoadAssetBundleFromLocal(folder, "a"));
        Assert.Equal(["a", "b", "c"], store.AssetBundles.Keys.Order());
        Assert.Empty(MorviaAssetBundleReader.Instance.AssetBundles);

        // Two references are added, so the first removal leaves c open and the second closes it.
        // Having been loaded as a dependency of b does not keep it open.
        store.AddReference("c");
        store.AddReference("c");
        store.RemoveReference("c");
        Assert.Equal("c", store.LoadAsset<string>("name", "c"));
        store.RemoveReference("c");
        Assert.Null(store.LoadAsset<string>("name", "c"));
    }

    [Fact]
    public void TwoDownloadsOfOneBundleMakeOneRequestAndAFailedOneIsReported()
    {
        using var game = new TestGame();
        var (ann, storage) = (game.AddPlayer(), new WatchedStorage(game));
        File.WriteAllBytes(storage.PathOf("extra"), Bundles.Pack(("hello.txt", "Hello")));
        ServerRoute.Current.Storage = new StorageClient(InProcessStorage.Address, storage);
        Config.DataServerAddress = "/";
        List<string> told = [];

        // Both routines for extra start before any waiting, so the second joins the request of the
        // first. A failed download calls the error callback and then the normal one, hence "error"
        // before "lost".
        foreach (var name in (string[])["extra", "extra", "lost"])
            ConnectionController.Instance.StartRoutine(MorviaAssetBundleReader.Instance.LoadAssetBundleFromWWW(name, false, told.Add, _ => told.Add("error")));
        ann.Host.WaitUntilQuiet();

        Assert.Equal(["extra", "extra", "error", "lost"], told);
        Assert.Equal(["/extra", "/lost"], storage.Requested);
    }

    /// <summary>
    /// A line without a number, a repeated name or an unknown device ends the reading. What came
    /// before is kept, so "b" without a number also loses c.
    /// </summary>
    [Theory]
    [InlineData("Android&7\na&1\nb&2\n", "Android 7 a&1,b&2")]
    [InlineData("Android&7\na&1\nb\nc&3\n", "Android 7 a&1")]
    [InlineData("iOS&7\na&1\na&2\nc&3\n", "iOS 7 a&1")]
    [InlineData("Toaster&7\na&1\n", "None 0 ")]
    public void AVersionListIsReadUpToItsFirstMistakeAndSurvivesWriting(string text, string read)
    {
        var written = new MemoryStream();
        TotalAssetBundleVersion.storeToStream(written, TotalAssetBundleVersion.loadStringFile(new MemoryStream(System.Text.Encoding.UTF8.GetBytes(text))));
        var list = TotalAssetBundleVersion.loadStringFile(new MemoryStream(written.ToArray()));

        Assert.Equal(read, $"{list.deviceType} {list.totalVersion} {list}");
        // The input is UTF-8, but the list is written as UTF-16 with its byte order mark, so the
        // loader has to read both.
        Assert.Equal([0xFF, 0xFE], written.ToArray()[..2]);
    }
}

/*
 * Saves sample records to the replay cache's folder, spoils some of them and checks which can
 * still be read, and where the folder lies. The cache works for the player whose key LogInAs has
 * set, so that call comes before any save or read.
 */
using Engine;

namespace ZarnGame;

public sealed class ReplayCacheTests : IDisposable
{
    private readonly HeadlessHost host = new();

    /// <summary>
    /// Field initializers run before the constructor, so host exists when the world is entered.
    /// </summary>
    public ReplayCacheTests() => GameWorld.Enter();

    private static Client_BattleReplayManager Cache => Client_BattleReplayManager.Instance;

    public void Dispose() => host.Dispose();

    [Fact]
    public void ADamagedOrForeignFileCostsOnlyItsOwnRecord()
    {
        LogInAs("1001");
        for (var key = 1; key <= 4; key++)
        {
            var record = SampleReplays.Record(key);
            if (key == 3) record.recordBase.version++;
            Cache.SaveOneReplay(record);
        }
        var first = Path.Combine(Cache.replayFilePath, "replay_0_1.txt");
        // Record 1 is cut to 50 bytes, record 3 has another version and replay_0_0 was no record
        // at all, so only 2 and 4 are left.
        File.WriteAllBytes(first, File.ReadAllBytes(first)[..50]);
        File.WriteAllText(Path.Combine(Cache.replayFilePath, "replay_0_0.txt"), "not a record");

        LogInAs("1002");
        Assert.Empty(CachedKeys());
        LogInAs("1001");
        Assert.Equal([2, 4], CachedKeys());
    }

    [Theory]
    [InlineData("../outside")]
    [InlineData("/etc")]
    public void APlayerKeyCannotLeadOutOfTheDataFolder(string key)
    {
        LogInAs(key);
        Cache.SaveOneReplay(SampleReplays.Record(1));
        // The folder must lie directly in the data folder, whatever path the key spells.
        Assert.Equal(host.World.Device.DataFolder, Path.GetDirectoryName(Path.GetFullPath(Cache.replayFilePath)));
        Assert.Single(Directory.GetFiles(Cache.replayFilePath));
    }

    private static void LogInAs(string key) => ClientDataController.Instance.fromServerData.playerData.playerDBEntity = new() { PlayerKey = key };

    /// <summary>
    /// Starts at 0 to try the made-up file too.
    /// </summary>
    private static List<int> CachedKeys() => [.. Enumerable.Range(0, 5).Where(static key => Cache.GetOneCompleteReplay(key, out _))];
}

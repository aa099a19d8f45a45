using System.Security.Cryptography;
using System.Text;
using Engine;
using Files;
using ProtoBuf;

namespace ZarnGame.Client;

/// <summary>A cache of whole records on disk, in one folder for each player.</summary>
public class Client_BattleReplayManager : BattleReplayManager
{
    public const string REPLAY_FILE_PREFIX = "replay_";
    public const string REPLAY_FILE_SUFFIX = ".txt";
    public const string REPLAY_FILE_NAME = REPLAY_FILE_PREFIX + "{0}_{1}" + REPLAY_FILE_SUFFIX;
    private const int LongestFolderName = 64;

    private static readonly WorldLocal<Client_BattleReplayManager?> OfWorld = new();

    /// <summary>By record key.</summary>
    private readonly Dictionary<int, CompleteBattleReplay> recordGroupTable = [];
    private string currentLoginPlayerKey = "";

    private Client_BattleReplayManager() => CheckReloadFiles();

    public static Client_BattleReplayManager Instance => OfWorld.Value ??= new();

    /// <summary>Empty until a player has logged in.</summary>
    public string replayFilePath { get; private set; } = "";

    private static string DataFolder => World.Current.Device.DataFolder;

    /// <summary>Switches to the folder of the player who is logged in now.</summary>
    public void CheckReloadFiles()
    {
        var key = ClientBattleControllerBase.OwnKey;
        if (key == "" || key == currentLoginPlayerKey) return;
        currentLoginPlayerKey = key;
        replayFilePath = Path.Combine(DataFolder, FolderNameOf(key));
        LoadFromFiles();
    }

    /// <summary>Damaged files and records of other versions are skipped.</summary>
    public void LoadFromFiles()
    {
        recordGroupTable.Clear();
        if (!Directory.Exists(replayFilePath)) return;
        foreach (var path in Directory.GetFiles(replayFilePath, REPLAY_FILE_PREFIX + "*" + REPLAY_FILE_SUFFIX).Order(StringComparer.Ordinal))
        {
            if (Read(path) is { } record && record.recordBase.IsOfThisVersion()) recordGroupTable.TryAdd(record.recordBase.key, record);
        }
    }

    public CompleteBattleReplay SaveOneFile(BattleController controller)
    {
        var record = CreateBattleRecordGroup(controller) ?? throw new ArgumentException("The battle hasn't started", nameof(controller));
        record.recordBase.key = controller.battleRecordKey;
        SaveOneReplay(record);
        return record;
    }

    /// <summary>A record that can't be written stays in memory.</summary>
    public void SaveOneReplay(CompleteBattleReplay record)
    {
        CheckReloadFiles();
        recordGroupTable.TryAdd(record.recordBase.key, record);
        if (replayFilePath == "") return;
        var name = string.Format(System.Globalization.CultureInfo.InvariantCulture, REPLAY_FILE_NAME, record.recordBase.version, record.recordBase.key);
        try
        {
            Directory.CreateDirectory(replayFilePath);
            SafeFile.Write(Path.Combine(replayFilePath, name), stream => Serializer.Serialize(stream, record));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{name} couldn't be saved: {fault.Message}");
        }
    }

    public bool GetOneCompleteReplay(int key, out CompleteBattleReplay? record)
    {
        CheckReloadFiles();
        return recordGroupTable.TryGetValue(key, out record);
    }

    /// <summary>Deletes the records that lie directly in the data folder; the players' folders stay.</summary>
    public static void DeleteAllFiles()
    {
        foreach (var path in Directory.GetFiles(DataFolder, REPLAY_FILE_PREFIX + "*")) File.Delete(path);
    }

    /// <summary>The key comes from the server, so it must not be able to name another place.</summary>
    private static string FolderNameOf(string playerKey) =>
        playerKey.Length <= LongestFolderName && playerKey.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter is '-' or '_')
            ? playerKey
            : Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(playerKey)));

    private static CompleteBattleReplay? Read(string path)
    {
        try
        {
            using var file = File.OpenRead(path);
            if (Serializer.Deserialize<CompleteBattleReplay>(file) is { } record && record.IsValid()) return record;
            Log.Warning($"{path} holds no whole replay");
        }
        catch (Exception fault)
        {
            // The parser throws many kinds of exception on arbitrary bytes.
            Log.Warning($"{path} can't be read: {fault.Message}");
        }
        return null;
    }
}

using Engine;

namespace ZarnGame.Client;

// Static tables and maps. Each comes from the cache or the package if that copy has the published hash, and from the storage otherwise.
public partial class ZarnGameInit
{
    private const int retryCount = 5;
    private const double SecondsBetweenAttempts = 0.5;

    private readonly List<string> _excelNames = [.. GameExcelManagerLoader.RowTypes.Select(static row => row.Name)];

    /// <summary>The bytes of the tables that this run has gathered.</summary>
    private Dictionary<string, byte[]> CSVDataTable = [];

    private Dictionary<string, byte[]> currentMaps = [];
    private List<string> _oldMapList = [];

    private bool HoldsAllTables => CSVDataTable.Count >= _excelNames.Count;

    private bool HoldsAllMaps => _oldMapList.TrueForAll(currentMaps.ContainsKey);

    private static PreLoginPanel Panel => Screens.GetPanel<PreLoginPanel>();

    public async Task CheckExcelVersionAsync(CancellationToken token)
    {
        var (cache, published) = (DownloadCache.Tables, _excelVersion);
        CSVDataTable = await OnWorker(() => cache.FindCurrent(_excelNames, published, packaged.TableBytes), token);
    }

    public async Task CheckMapVersionAsync(CancellationToken token)
    {
        var (cache, published) = (DownloadCache.Maps, _mapVersion);
        var names = published.getNames().FindAll(Config.IsPlainName);
        currentMaps = await OnWorker(() => cache.FindCurrent(names, published, packaged.MapBytes), token);
        _oldMapList = names.FindAll(name => !currentMaps.ContainsKey(name));
    }

    public async Task GetExcel(CancellationToken token)
    {
        var missing = _excelNames.FindAll(name => !CSVDataTable.ContainsKey(name));
        var failures = await DownloadAll(missing, name => GetUri + Config.TableFile(name), DownloadCache.Tables, CSVDataTable, token);
        // Tables that the storage says it lacks are left to the final node, which asks for an update.
        if (failures.Exists(static answer => !answer.IsMissing)) Fail(EZarnInitOutputCode.Web_ExcelError, token);
    }

    public async Task DownloadMapDataAsync(CancellationToken token)
    {
        var failures = await DownloadAll(_oldMapList, name => GetUriWithoutPlatform + Config.MapFile(name), DownloadCache.Maps, currentMaps, token);
        if (failures.Count > 0) Fail(EZarnInitOutputCode.Web_ExcelError, token);
    }

    public async Task ParseExcelAsync(CancellationToken token)
    {
        if (!HoldsAllTables) return;
        var (tables, maps, set) = (CSVDataTable, currentMaps, GameContext.Current.Tables);
        // An unchanged set is kept: it is parsed already, and the server inside the game shares it.
        if (!tables.All(table => AreSame(table.Value, set.TableBytes(table.Key))) || !maps.All(map => AreSame(map.Value, set.MapBytes(map.Key))))
            set = set with { TableBytes = tables.GetValueOrDefault, MapBytes = name => maps.GetValueOrDefault(name) ?? packaged.MapBytes(name) };
        await UseTables(set, static () => GameExcelManagerLoader.initialExcelManagers(), token);
    }

    /// <summary>Downloads the files into the cache and into <paramref name="held"/>, all that are still missing at once, in several attempts.</summary>
    /// <returns>The last answers for the files that didn't arrive.</returns>
    private static async Task<List<StorageAnswer>> DownloadAll(
        List<string> names, Func<string, string> urlOf, DownloadCache cache, Dictionary<string, byte[]> held, CancellationToken token)
    {
        if (names.Count == 0) return [];
        var arrived = 0;
        Panel.SetProgress(arrived, names.Count);
        for (var attempt = 1; ; attempt++)
        {
            var answers = await Task.WhenAll(names.FindAll(name => !held.ContainsKey(name)).Select(Download));
            if (arrived == names.Count || attempt == retryCount) return [.. answers.Where(static answer => answer.Bytes is null)];
            await Delay.Seconds(SecondsBetweenAttempts, token);
        }

        async Task<StorageAnswer> Download(string name)
        {
            var answer = await Storage.Get(urlOf(name), token);
            if (answer.Bytes is not { } bytes) return answer;
            await Worker.Run(() => cache.Write(name, bytes), token);
            token.ThrowIfCancellationRequested();
            held[name] = bytes;
            Panel.SetProgress(++arrived, names.Count);
            return answer;
        }
    }

    /// <summary>Parses the set on a worker and only then makes it the client's, so that damaged bytes never replace tables that work.</summary>
    private static async Task UseTables(TableSet tables, Action parse, CancellationToken token)
    {
        var client = GameContext.Current;
        var trial = new GameContext(client.Clock, seed: 0, tables) { Log = client.Log };
        client.Tables = await OnWorker(Parse, token);

        TableSet Parse()
        {
            using (trial.Enter()) parse();
            return tables;
        }
    }

    private static bool AreSame(byte[] bytes, byte[]? other) => other is not null && bytes.AsSpan().SequenceEqual(other);
}

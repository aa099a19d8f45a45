/*
 * Fetches the small files that describe the published version and judges the client by them.
 * LoadingClientVersionAsync must come first, since the packaged version names the storage folders.
 * LoadingMetaFileAsync then fills the server version, the status, the maintenance text and the two
 * lists of published hashes, either file by file from the storage or from one answer of the API.
 * The two checks and the table and map steps read these fields afterwards.
 */
using System.Text.Json;
using Engine;

namespace ZarnGame.Client;

// The storage's meta files, and the checks of version and server status.
public partial class ZarnGameInit
{
    /// <summary>
    /// Neither Open nor Maintain, so a status that hasn't arrived counts as Status_IsNoData.
    /// </summary>
    public string serverStatus = nameof(EServerStatus.NoData);
    public string serverMaintainStr = "";

    /// <summary>With <see cref="EZarnInitOutputCode.Web_ServerVersionError"/>: the server answers, but knows only earlier versions.</summary>
    public bool IsServerOlder { get; private set; }

    private ExcelVersion _excelVersion = new();
    private ExcelVersion _mapVersion = new();

    public string GetUri => Config.DeviceFolder(VersionText);

    public string GetUriWithoutPlatform => Config.SharedFolderOf(VersionText);

    public string GetSharedUrl => Config.CLOUD_SHARE_STORAGE_PATH;

    private static StorageClient Storage => ServerRoute.Current.Storage;

    private string VersionText => data.clientVersion.GetVersionStrWithoutBuild();

    /// <summary>
    /// Built anew on each read, so the folders follow the current client version. The storage is
    /// asked in this order and the first failure ends the run: with the version file in front, a
    /// storage without this version is reported as Web_ServerVersionError and not as a missing
    /// status.
    /// </summary>
    private (string Folder, string Name, EZarnInitOutputCode Failure, Action<string> Keep)[] MetaFiles =>
    [
        (GetUri, Config.SERVER_APK_VERSION_FILE_NAME, EZarnInitOutputCode.Web_ServerVersionError, text => data.serverVersion = new APKVersion(text)),
        (GetUri, Config.SERVER_STATUS_FILE_NAME, EZarnInitOutputCode.Web_ServerStatusError, text => serverStatus = text),
        (GetUri, Config.SERVER_MAINTAIN_STR_FILE_NAME, EZarnInitOutputCode.Web_ServerStatusError, text => serverMaintainStr = text),
        (GetUri, Config.SERVER_EXCEL_VERSION_FILE_NAME, EZarnInitOutputCode.LocalDataError, text => _excelVersion = ListOf(text)),
        (GetUriWithoutPlatform, Config.SERVER_MAP_VERSION_FILE_NAME, EZarnInitOutputCode.LocalDataError, text => _mapVersion = ListOf(text)),
    ];

    public Task LoadingClientVersionAsync(CancellationToken token)
    {
        if (DownloadCache.ReadFile(Config.StreamAddressForLoad + Config.PackagedVersionFile) is { } bytes)
            data.clientVersion = new APKVersion(System.Text.Encoding.UTF8.GetString(bytes));
        else Fail(EZarnInitOutputCode.LocalDataError, token);
        return Task.CompletedTask;
    }

    public Task LoadingMetaFileAsync(CancellationToken token)
    {
        CSVDataTable = [];
        return GetMetaFileAsync(token);
    }

    public Task GetMetaFileAsync(CancellationToken token) =>
        Config.META_API_CHECK_URL == "" ? GetMetaFileFromStorageAsync(token) : GetMetaFileFromApiAsync(token);

    public async Task GetMetaFileFromStorageAsync(CancellationToken token)
    {
        foreach (var file in MetaFiles)
        {
            var answer = await Storage.Get(file.Folder + file.Name, token);
            if (answer.Text is { } text)
            {
                file.Keep(text);
                continue;
            }
            Log.Warning($"No {file.Name} from the storage: {answer.Error}");
            // Set before Fail, which calls the run's receiver directly, so that the receiver can
            // already read it.
            IsServerOlder = answer.IsMissing;
            Fail(file.Failure, token);
            return;
        }
    }

    private async Task GetMetaFileFromApiAsync(CancellationToken token)
    {
        var form = new MultipartFormDataContent { { new StringContent(VersionText), "version" }, { new StringContent($"{Config.DeviceType}"), "platform" } };
        var answer = await Storage.Send(new HttpRequestMessage(HttpMethod.Post, Config.META_API_CHECK_URL) { Content = form }, token);
        try
        {
            // The service's bare "error" is no JSON either.
            using var files = JsonDocument.Parse(answer.Text ?? "");
            // A missing name or a value that is no string ends in the catch below, as an empty
            // answer does, while a JSON null is kept as empty text. Files ahead of the faulty one
            // have been kept by then.
            foreach (var file in MetaFiles) file.Keep(files.RootElement.GetProperty(file.Name).GetString() ?? "");
        }
        catch (Exception fault) when (fault is JsonException or KeyNotFoundException or InvalidOperationException)
        {
            Fail(EZarnInitOutputCode.Web_MetaFileError, token);
        }
    }

    public Task CheckAPKVersion(CancellationToken token)
    {
        // Strictly less: a client whose version equals the server's passes.
        if (data.clientVersion.isLessThan(data.serverVersion)) Fail(EZarnInitOutputCode.NeedUpdateClient, token);
        return Task.CompletedTask;
    }

    public Task CheckServerStatusAsync(CancellationToken token)
    {
        // The comparison is exact, so "open" in lower case ends in Status_IsNoData, just like an
        // unknown word.
        if (serverStatus == nameof(EServerStatus.Maintain)) Fail(EZarnInitOutputCode.Status_IsMaintain, token);
        else if (serverStatus != nameof(EServerStatus.Open)) Fail(EZarnInitOutputCode.Status_IsNoData, token);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Ends a step that hasn't got its file. If the storage has nothing at all for this version, that is the outcome, whichever step is
    /// the first to notice.
    /// </summary>
    private async Task FailWithoutFile(EZarnInitOutputCode outcome, CancellationToken token)
    {
        // One missing file doesn't tell whether the whole version is absent, so the version file
        // is asked for again. A missing language file thus gives Web_LanguageExcelError if the
        // version file exists, and Web_ServerVersionError if the storage lacks that too.
        IsServerOlder = (await Storage.Get(GetUri + Config.SERVER_APK_VERSION_FILE_NAME, token)).IsMissing;
        Fail(IsServerOlder ? EZarnInitOutputCode.Web_ServerVersionError : outcome, token);
    }

    private static ExcelVersion ListOf(string text)
    {
        var list = new ExcelVersion();
        list.LoadFromString(text);
        return list;
    }
}

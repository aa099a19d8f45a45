/*
 * Queues notable events from any thread and posts them one at a time as multipart forms.
 * SendCustomLogToWeb filters and enqueues; OnFrame then calls PostNextWebLog on the main thread,
 * which takes at most one entry, adds the fields of WebLogFields and starts SendLogToWeb without
 * awaiting it. Those fields are read when the entry is posted, not when it was queued, so an entry
 * that had to wait describes the later state.
 */
using System.Collections.Concurrent;
using Engine;

namespace ZarnGame.Client;

/// <summary>Posts notable events to <see cref="GameDefinitions.WEB_CUSTOM_LOG_URL"/>, if one is set. Nothing waits for the answer.</summary>
public partial class ConnectionController
{
    private static readonly Lazy<HttpClient> SharedHttpClient = new(static () => new HttpClient());

    /// <summary>The least seconds between two posts.</summary>
    public float logDeltaTime = 5;

    /// <summary>
    /// Extra is kept by reference until the post, so a caller must not change the dictionary after
    /// handing it over.
    /// </summary>
    private readonly ConcurrentQueue<(string Name, string Category, Dictionary<string, string>? Extra)> MainThreadCustomLogQueue = new();
    /// <summary>
    /// In seconds of Clock.RealTime; negative infinity lets the first entry go out without a wait.
    /// </summary>
    private double lastSendLogTime = double.NegativeInfinity;
    /// <summary>
    /// Until the first focus change both times hold the default value, logged as 0001-01-01
    /// 00:00:00.
    /// </summary>
    private DateTime lastFocusTime;
    private DateTime lastUnfocusTime;

    /// <summary><c>null</c> posts over the network.</summary>
    public HttpClient? WebLogClient { get; set; }

    /// <summary>May be called from any thread.</summary>
    public void SendCustomLogToWeb(string eventName, string eventCategory, Dictionary<string, string>? extraFields = null)
    {
        // Events are dropped here rather than at the post, so the queue doesn't grow while no
        // address is set.
        var settings = GameDefinitions.Instance;
        if (!string.IsNullOrEmpty(settings.WEB_CUSTOM_LOG_URL) && !settings.NOT_TO_SEND_WEB_LOG_EVENT_NAME_LIST.Contains(eventName))
            MainThreadCustomLogQueue.Enqueue((eventName, eventCategory, extraFields));
    }

    protected override void OnFocusChanged(bool focused)
    {
        if (focused) lastFocusTime = Clock.Now;
        else lastUnfocusTime = Clock.Now;
    }

    private void PostNextWebLog()
    {
        // The time is tested first, because TryDequeue removes the entry. With a delta of 5 and a
        // post at 100, the next entry leaves in the first frame after 105.
        if (Clock.RealTime <= lastSendLogTime + logDeltaTime || !MainThreadCustomLogQueue.TryDequeue(out var entry)) return;
        // Set before the outcome is known, so a failed post uses up the interval too.
        lastSendLogTime = Clock.RealTime;
        var form = new MultipartFormDataContent();
        foreach (var (name, value) in WebLogFields(entry.Name, entry.Category)) form.Add(new StringContent(value), name);
        // A key that equals a standard field's name adds a second part and does not replace the
        // first.
        foreach (var (name, value) in entry.Extra ?? []) form.Add(new StringContent(value), name);
        _ = SendLogToWeb(WebLogClient ?? SharedHttpClient.Value, GameDefinitions.Instance.WEB_CUSTOM_LOG_URL, form);
    }

    private IEnumerable<(string Name, string Value)> WebLogFields(string eventName, string eventCategory)
    {
        var device = World.Current.Device;
        yield return ("eventName", eventName);
        yield return ("eventCat", eventCategory);
        yield return ("isBattle", IsInBattle.ToString());
        // Without a battle setting the gameMode field is left out, not sent empty.
        if (ClientBattleControllerBase.Instance?.battleSetting is { } battle) yield return ("gameMode", battle.gameMode.ToString());
        yield return ("platform", nameof(MorviaDeviceType.None));
        yield return ("systemLanguage", device.Language);
        // The device's id is the token of a quick login, so only its hash may be logged.
        yield return ("machineCode", ConvertToHashedString.StringToSha256ToB64($"web log {device.Id}"));
        yield return ("version", device.Version);
        yield return ("playerKey", Or("NotLogin", Player.playerDBEntity?.PlayerKey));
        yield return ("lastRequest", Or("None", Trace.lastRequest.ToString()));
        yield return ("lastResponse", Or("None", Trace.lastResponse.ToString()));
        yield return ("time", Time(Clock.Now));
        yield return ("lastResponseTime", Time(lastResponseTime));
        yield return ("LastFocusTime", Time(lastFocusTime));
        yield return ("LastUnfocusTime", Time(lastUnfocusTime));
        yield return ("statusQueueStr", Or("None", Trace.statusQueue.ToString()));
        yield return ("lastDisconnectReason", Or("None", Trace.lastDisconnectReason));

        static string Or(string missing, string? text) => string.IsNullOrEmpty(text) ? missing : text;

        static string Time(DateTime time) => time.ToString("yyyy-MM-dd HH:mm:ss", System.Globalization.CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// After the await this may continue off the main thread, so it takes all it needs as
    /// parameters and must not touch game state.
    /// </summary>
    private static async Task SendLogToWeb(HttpClient client, string address, HttpContent form)
    {
        try
        {
            using (form) (await client.PostAsync(address, form).ConfigureAwait(false)).Dispose();
        }
        catch (Exception failure) when (failure is HttpRequestException or TaskCanceledException or InvalidOperationException or UriFormatException)
        {
            // A failed post loses its entry; the player is not concerned.
        }
    }
}

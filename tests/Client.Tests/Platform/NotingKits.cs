/*
 * Takes the place of six platform kits at once, so a test can see what the client tells them.
 * Install puts this one object into the player's slots; calls then end up as short texts in Calls,
 * as delays in Scheduled or in IsRecording. Only methods that go through Note can fail.
 */
namespace ZarnGame;

/// <summary>The kits without a screen. They note what they are told, and then fail if asked to.</summary>
internal sealed class NotingKits : IAttributionKit, IAnalyticsKit, IRecordingKit, ILocalNotificationKit, IPushKit, IVideoPlayer
{
    public List<string> Calls { get; } = [];

    /// <summary>
    /// Maps a notification's id to its delay, sorted by id, so tests can compare it without regard
    /// to the order of scheduling.
    /// </summary>
    public SortedDictionary<int, TimeSpan> Scheduled { get; } = [];

    public bool Fails { get; init; }

    public bool IsRecording { get; private set; }

    /// <summary>
    /// Kept for the test to end the video itself. It stays null if Fails is set, because Note
    /// throws before the assignment.
    /// </summary>
    public Action? EndVideo { get; private set; }

    public void Install(TestPlayer player)
    {
        var kits = player.Read(static () => PlatformKits.Current);
        kits.Attribution = this;
        kits.Analytics = this;
        kits.Recording = this;
        kits.Notifications = this;
        kits.Push = this;
        kits.Video = this;
    }

    public void Start(InstallTrackerManager receiver) => Note("start");

    public void SetCustomerUserId(string id) => Note($"customer {id}");

    /// <summary>
    /// Notes the values without their names, as in "ev_complete_registration Quick".
    /// </summary>
    public void SendEvent(string name, IReadOnlyDictionary<string, string> values) => Note(string.Join(' ', [name, .. values.Values]));

    public void DebugLog(string label, string text) => Note(label);

    public void LogEvent(string name, IReadOnlyList<(string Name, string Value)> parameters) =>
        Note(string.Join(' ', [name, .. parameters.Select(static p => p.Value)]));

    public void SetUserId(string id) => Note($"user {id}");

    public void SetUp(int framesPerSecond) => Note("set up");

    public void StartRecording() => IsRecording = true;

    public void StopRecording() => IsRecording = false;

    public void SetUserIdentifier(string id, string propertiesJson) => Note(propertiesJson);

    public void SendCustomEvent(string name) => Note(name);

    public void Schedule(int id, string title, string text, string smallIcon, TimeSpan delay) => Scheduled[id] = delay;

    public void Unschedule(int id) => Scheduled.Remove(id);

    public void Cancel(int id) => Scheduled.Remove(id);

    public void CancelAll() => Scheduled.Clear();

    public void Initialize(Action<string> onToken, Action<string> onLink)
    {
        Note("push");
        // Delivers a link during the initialization itself. With Fails set, Note has already
        // thrown and no link arrives.
        onLink("https://example.org/from-a-message");
    }

    public void Play(Action onEnd)
    {
        Note("play");
        EndVideo = onEnd;
    }

    public void Stop() => Note("stop");

    private void Note(string call)
    {
        // Added before the exception, so calls to a failing kit can be checked as well.
        Calls.Add(call);
        if (Fails) throw new InvalidOperationException("The kit is broken");
    }
}

/*
 * Asking ShouldRequest records nothing, so the caller must report a request through Update to
 * start the next interval.
 */
namespace ZarnGame;

/// <summary>Keeps a request from being repeated too soon.</summary>
public sealed class UpdateTimeRecorder(double seconds)
{
    /// <summary>
    /// So long ago that the first request need not wait.
    /// </summary>
    private DateTime m_lastUpdate = DateTime.MinValue;
    private TimeSpan m_interval = TimeSpan.FromSeconds(seconds);

    public bool ShouldRequest => m_lastUpdate.CanRequestNew(m_interval);

    public void Update() => m_lastUpdate = TimeControl.GetNowTime();

    public void SetInterval(double seconds) => m_interval = TimeSpan.FromSeconds(seconds);
}

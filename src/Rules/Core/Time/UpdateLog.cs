/*
 * Measures steps back to back: AddLog charges the time since the previous call, or since
 * construction, to the name it is given, so it must be called when a step ends.
 */
namespace ZarnGame;

/// <summary>How long the steps of some work take.</summary>
public class UpdateLog
{
    private const double WorthMentioning = 0.01;

    private readonly List<(string Name, double Seconds)> timeList = [];
    private readonly DateTime startLogTime = TimeControl.GetNowTime();
    private DateTime lastLogTime;

    public UpdateLog() => lastLogTime = startLogTime;

    /// <summary>
    /// Runs up to the last AddLog, not to the present; 0 before the first.
    /// </summary>
    public double TotalTime => (lastLogTime - startLogTime).TotalSeconds;

    /// <summary>Names the step that is over now.</summary>
    public void AddLog(string name)
    {
        var now = TimeControl.GetNowTime();
        timeList.Add((name, (now - lastLogTime).TotalSeconds));
        lastLogTime = now;
    }

    /// <summary>
    /// Steps of 0.01 seconds or less are left out here but still count in TotalTime.
    /// </summary>
    public override string ToString() =>
        string.Join('\n', timeList.Where(static step => step.Seconds > WorthMentioning).Select(static step => $"{step.Name} = {step.Seconds}"));
}

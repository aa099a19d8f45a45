/*
 * Animates one mission's progress in two calls: SetData stores the range and draws the old value,
 * then StartUpdateProgress fills the bar, waits and invokes the finish callback.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The notice of a mission's progress: its bar fills from the old value to the new one.</summary>
[NeedsRect]
public class MissionProgressBar : Component
{
    [Part] public Text missionName = null!;
    [Part] public NotFilledImgProgressBarPanel progressBar = null!;
    public float addProgressTime = 0.5f;
    public float waitTime = 0.5f;

    [NotCopied] private int startProgress;
    [NotCopied] private int afterProgress;
    [NotCopied] private int denominator;
    [NotCopied] private Action? OnFinishUpdateProgressBar;

    public virtual void SetData(PlayerMissionDBEntity mission, int progress, Action onFinish)
    {
        denominator = mission.GetRequrieProgress();
        startProgress = mission.progress;
        // Progress beyond the goal is cut off: 12 of 10 ends at 10, so the bar never overfills.
        afterProgress = Math.Min(progress, denominator);
        OnFinishUpdateProgressBar = onFinish;
        missionName.Content = mission.GetMissionName();
        progressBar.UpdateBar(startProgress, denominator);
    }

    public void StartUpdateProgress() => StartRoutine(Filling());

    private IEnumerator Filling()
    {
        for (var time = 0f; time < addProgressTime; time += Clock.FrameTime)
        {
            progressBar.UpdateBar(float.Lerp(startProgress, afterProgress, time / addProgressTime), denominator);
            yield return null;
        }
        // The loop stops before the full time is reached, so the exact end value is set here. Only
        // a completed mission passes addEnergy as true.
        progressBar.UpdateBar(afterProgress, denominator, addEnergy: afterProgress == denominator);
        yield return Wait.Seconds(waitTime);
        OnFinishUpdateProgressBar?.Invoke();
    }
}

namespace ZarnGame;

// In a duel the first death is shown in slow motion.
public partial class BattleController
{
    public bool ShowDeathSlowMotion => battleSetting.playerInfoList.Count < 3;

    public void ResetSlowMotion() => isSlowMotionMode = false;

    /// <summary>Puts camera and slow time before the queued actions when a death is about to be shown.</summary>
    private void ShowDeathInSlowMotion()
    {
        if (isSlowMotionMode || displayActionQueue.Count < 2 || !ShowDeathSlowMotion || FindNextDeath() is not { } death) return;
        isSlowMotionMode = true;
        displayActionQueue = new Queue<DisplayActionBase>([
            new PanelControlDA(ControlPanelType.GameOver),
            new CameraControlDA(death.playerIndex, zoomInRatio: 0.6f, zoomInTime: 1),
            new TimeControlDA(0.5f),
            .. displayActionQueue]);
    }

    /// <summary>Searches the next action with all its sub-actions, and the one after it only for a plain hit.</summary>
    private ReceiveDamageDA? FindNextDeath()
    {
        var queued = displayActionQueue.GetEnumerator();
        queued.MoveNext();
        var first = queued.Current;
        queued.MoveNext();
        return displayActionQueue.Count >= 3 && queued.Current is ReceiveDamageDA { isDeath: true } second ? second : FindDeathIn(first);
    }

    private static ReceiveDamageDA? FindDeathIn(DisplayActionBase action)
    {
        if (action.mSubActions != null)
            foreach (var part in action.mSubActions)
                if (FindDeathIn(part) is { } death) return death;
        return action is ReceiveDamageDA { isDeath: true } hit ? hit : null;
    }
}

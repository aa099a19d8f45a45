namespace ZarnGame;

/// <summary>Measures how long the battle still waits for a player's input or for all acknowledgements.</summary>
public class BattleTimeControl(
    BattleClock clock, int timeControlId, float forceActionTimeLength, IEnumerable<string>? playerKeyList,
    Action? normalAction, Action<HashSet<string>>? forceAction, EAckType allowAckType)
{
    public readonly int timeControlId = timeControlId;
    public readonly float forceActionTimeLength = forceActionTimeLength;
    /// <summary>On the battle's clock, like all times here.</summary>
    public readonly double startTime = clock.Now;
    /// <summary>Called at the deadline with the keys of the players who have not acknowledged.</summary>
    public readonly Action<HashSet<string>>? forceAction = forceAction;
    /// <summary>Called when everybody has acknowledged, or after <see cref="forceAction"/>.</summary>
    public readonly Action? normalAction = normalAction;
    /// <summary>False once it has fired.</summary>
    public bool isWorking = true;
    /// <summary>Guards itself, because acknowledgements arrive on other threads.</summary>
    public readonly List<string> notAckPlayerList = [.. playerKeyList ?? []];
    public readonly EAckType allowAckType = allowAckType;
    public bool isPause;
    public double pauseStartTime;
    public double totalPauseTime;

    /// <summary>The deadline.</summary>
    public double ForceActionTime => startTime + totalPauseTime + forceActionTimeLength;

    public void PlayerAcked(string playerKey, EAckType ackType)
    {
        lock (notAckPlayerList)
        {
            if (!isWorking || ackType != allowAckType || !notAckPlayerList.Remove(playerKey) || notAckPlayerList.Count > 0) return;
            isWorking = false;
            normalAction?.Invoke();
        }
    }

    /// <summary>Fires when the deadline has passed.</summary>
    public void CheckForceAction()
    {
        HashSet<string> late;
        lock (notAckPlayerList)
        {
            if (!isWorking || isPause || clock.Now < ForceActionTime) return;
            isWorking = false;
            late = [.. notAckPlayerList];
        }
        forceAction?.Invoke(late);
        normalAction?.Invoke();
    }

    /// <summary>The seconds left; a pause doesn't count.</summary>
    public float GetActionTime() => (float)(ForceActionTime - (isPause ? pauseStartTime : clock.Now));

    public void Pause()
    {
        if (!isWorking || isPause) return;
        isPause = true;
        pauseStartTime = clock.Now;
    }

    public void Resume()
    {
        if (!isWorking || !isPause) return;
        isPause = false;
        totalPauseTime += clock.Now - pauseStartTime;
    }
}

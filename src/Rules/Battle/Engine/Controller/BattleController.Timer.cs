namespace ZarnGame;

public partial class BattleController
{
    /// <summary>None before the first wait.</summary>
    public BattleTimeControl? battleTimeControl;
    public int battleTimeControlId;

    /// <summary>Lets time pass: for robots who take theirs, and for the turn timer.</summary>
    public void Step(double seconds)
    {
        clock.Step(seconds);
        // A deadline that passes while something is still to show or to run counts when the battle waits again.
        if (m_shownAction == null && displayActionQueue.Count == 0 && playerInputActionQueue.Count == 0)
            battleTimeControl?.CheckForceAction();
    }

    /// <summary>Starts the timer of a turn or of a choice, paused until the player is really asked.</summary>
    public virtual void SetAcionTime(float remainTime, bool isTurnAction)
    {
        if (isTurnAction) PrevTurnTime = remainTime;
        bool actsForLatePlayers = battleSetting.isServer && battleSetting.forceAction;
        battleTimeControl = new BattleTimeControl(
            clock, Interlocked.Increment(ref battleTimeControlId), remainTime, playerKeyList: null,
            normalAction: actsForLatePlayers ? ActForPlayers : null, forceAction: null, EAckType.None);
        battleTimeControl.Pause();
    }

    public float GetActionTime() => battleTimeControl?.GetActionTime() ?? 0;

    public void PauseCountDown() => battleTimeControl?.Pause();

    public void ResumeCountDown() => battleTimeControl?.Resume();

    /// <summary>Told to the players' screens.</summary>
    public virtual void RefreshTurnTime(float turnTime) { }

    /// <summary>In that player's bubble.</summary>
    public virtual void ShowEmoji(int playerIndex, string emojiId) { }
}

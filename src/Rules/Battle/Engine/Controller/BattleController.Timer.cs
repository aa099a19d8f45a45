namespace ZarnGame;

public partial class BattleController
{
    /// <summary><c>null</c> until the battle first waits for a player.</summary>
    public BattleTimeControl? battleTimeControl;
    public int battleTimeControlId;

    /// <summary>Runs while the player is free to act. It rests during offers, which have timers of their own.</summary>
    private BattleTimeControl? m_turnTimer;

    /// <summary>Advances the battle's clock, which drives delayed robots and the turn timer.</summary>
    public void Step(double seconds)
    {
        clock.Step(seconds);
        // A deadline that passes while actions are still queued fires once the battle waits again.
        if (m_shownAction == null && displayActionQueue.Count == 0 && playerInputActionQueue.Count == 0) battleTimeControl?.CheckForceAction();
    }

    /// <summary>Starts the timer of a turn or of a choice, paused until the player is really asked.</summary>
    public virtual void SetAcionTime(float remainTime, bool isTurnAction)
    {
        if (isTurnAction) PrevTurnTime = remainTime;
        PauseCountDown();
        var actsForLatePlayers = battleSetting.isServer && battleSetting.forceAction;
        battleTimeControl = new BattleTimeControl(
            clock, Interlocked.Increment(ref battleTimeControlId), remainTime, playerKeyList: null,
            normalAction: actsForLatePlayers ? ActForPlayers : null, forceAction: null, EAckType.None);
        battleTimeControl.Pause();
        if (isTurnAction) m_turnTimer = battleTimeControl;
    }

    /// <summary>After an offer, the turn goes on with the time that it still had.</summary>
    /// <returns>False if that has run out, or no turn has begun.</returns>
    protected bool ReturnToTurnTimer()
    {
        if (m_turnTimer is not { isWorking: true }) return false;
        battleTimeControl = m_turnTimer;
        return true;
    }

    public float GetActionTime() => battleTimeControl?.GetActionTime() ?? 0;

    public void PauseCountDown() => battleTimeControl?.Pause();

    public void ResumeCountDown() => battleTimeControl?.Resume();

    /// <summary>Passes the turn time on to the players' screens.</summary>
    public virtual void RefreshTurnTime(float turnTime) { }

    /// <summary>Shows the emoji in that player's bubble.</summary>
    public virtual void ShowEmoji(int playerIndex, string emojiId) { }
}

namespace ZarnGame;

public partial class BattleController
{
    /// <summary>None before the first wait.</summary>
    public BattleTimeControl? battleTimeControl;
    public int battleTimeControlId;

    /// <summary>Starts the timer of a turn or of a choice, paused until the player is really asked.</summary>
    public virtual void SetAcionTime(float remainTime, bool isTurnAction) => throw new NotImplementedException();

    public float GetActionTime() => battleTimeControl?.GetActionTime() ?? 0;

    public void PauseCountDown() => battleTimeControl?.Pause();

    public void ResumeCountDown() => battleTimeControl?.Resume();

    /// <summary>Told to the players' screens.</summary>
    public virtual void RefreshTurnTime(float turnTime) { }
}

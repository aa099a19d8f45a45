namespace ZarnGame;

// Deaths, the end of a battle, and players who give up.
public partial class BattleController
{
    /// <summary>Guards the concessions, which another thread may add.</summary>
    public readonly Lock concedeQueueLock = new();
    public bool isConcedeDirty;
    public readonly Queue<ConcedeInputData> concedeInputQueue = [];

    public List<PlayerDeathDA> CheckDeath(BattleModel model) => throw new NotImplementedException();

    public GameOverPIAction? CheckGameOver(BattleModel model) => throw new NotImplementedException();

    public GameOverPIAction TimeIsUp(BattleModel model) => throw new NotImplementedException();

    public GameOverPIAction? CheckMissionCompleteAndGameOver() => throw new NotImplementedException();

    public ConcedePIAction CheckConcede(int concederIndex, EConcedeAction action, BattleModel model) => new(concederIndex, action);

    public virtual GameOPResultCode EnequeueConcedeFunction(ConcedeInputData concede)
    {
        lock (concedeQueueLock)
        {
            concedeInputQueue.Enqueue(concede);
            isConcedeDirty = true;
        }
        return GameOPResultCode.Success;
    }

    public virtual void ExecuteAllConcedeFunction() => throw new NotImplementedException();

    /// <summary>The end of the battle has been shown.</summary>
    public void GameOver(GameOverDA da)
    {
        OnGameOverDelegate?.Invoke(this, da);
        foreach (var input in playerInputs.Values) input.CallbackWhenGameOver(this, da);
    }

    public void PlayerLeaveBeforeGameOver(string playerKey) => OnPlayerLeaveBeforeGameOver?.Invoke(this, playerKey);
}

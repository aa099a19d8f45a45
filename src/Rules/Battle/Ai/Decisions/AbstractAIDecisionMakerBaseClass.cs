namespace ZarnGame;

/// <summary>Decides for one computer player through one battle. It runs on the main thread in short slices, so that no frame waits for it.</summary>
public abstract class AbstractAIDecisionMakerBaseClass : AbstractAIDecisionMakerFunctions
{
    /// <summary>Model copies per slice; this many take one or two milliseconds.</summary>
    private const int CopiesInOneStep = 240;

    /// <summary>Cancels all work of this decision maker permanently.</summary>
    protected readonly CancellationTokenSource commonCTS = new();
    private BattleClock? m_clock;
    private int m_copiesAtLastRest;

    public CancellationToken commonCTSToken => commonCTS.Token;

    public void CancelTask() => commonCTS.Cancel();

    /// <summary>Derived classes call this first; it decides nothing.</summary>
    /// <param name="ownPlayer">The decision maker's player in the data model.</param>
    /// <param name="callBack">Gets exactly one action.</param>
    public virtual async Task DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack)
    {
        commonCTSToken.ThrowIfCancellationRequested();
        m_clock = battleInputClass.controller.clock;
        ResetCopyTime();
        m_copiesAtLastRest = 0;
        await m_clock.NextStep();
        commonCTSToken.ThrowIfCancellationRequested();
    }

    /// <summary>Called at game over; the task is not awaited.</summary>
    public virtual Task CallbackWhenGameOver(BattleController controller, BattleInputExecutorBase battleInputClass, GameOverDA da) => Task.CompletedTask;

    internal override async ValueTask Rest()
    {
        if (copyTime - m_copiesAtLastRest < CopiesInOneStep || m_clock == null) return;
        m_copiesAtLastRest = copyTime;
        await m_clock.NextStep();
        commonCTSToken.ThrowIfCancellationRequested();
    }
}

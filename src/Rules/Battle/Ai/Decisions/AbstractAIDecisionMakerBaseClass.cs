namespace ZarnGame;

/// <summary>
/// Decides for one computer player through one battle. It thinks on the thread of the screen, in portions: a frame
/// never waits for it.
/// </summary>
public abstract class AbstractAIDecisionMakerBaseClass : AbstractAIDecisionMakerFunctions
{
    /// <summary>So many take about two milliseconds.</summary>
    private const int CopiesInOneStep = 60;

    /// <summary>Stops all that the decision maker has started, for good.</summary>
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

    /// <summary>Nobody waits for it.</summary>
    public virtual Task CallbackWhenGameOver(BattleController controller, BattleInputExecutorBase battleInputClass, GameOverDA da) => Task.CompletedTask;

    internal override async ValueTask Rest()
    {
        if (copyTime - m_copiesAtLastRest < CopiesInOneStep || m_clock == null) return;
        m_copiesAtLastRest = copyTime;
        await m_clock.NextStep();
        commonCTSToken.ThrowIfCancellationRequested();
    }
}

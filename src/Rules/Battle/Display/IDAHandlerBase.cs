namespace ZarnGame;

/// <summary>Shows display actions of one class. The controller keeps a prototype and shows each action with a clone.</summary>
public interface IDAHandlerBase
{
    /// <param name="OnFinish">Called exactly once, when the action has been shown.</param>
    void ExecuteDA(DisplayActionBase cmd, BattleController controller, Action<DisplayActionBase> OnFinish);

    /// <summary>Shows the action in a preview. The outer task ends when the next action may begin, the inner one with the show.</summary>
    Task<Task> ExecuteSimulationDAAsync(CancellationToken ct, DisplayActionBase cmd, BattleController controller);

    IDAHandlerBase Clone();
}

/*
 * Supplies display handlers with shallow cloning and a default preview, and leaves the show itself
 * to the derived class.
 */
namespace ZarnGame;

public abstract class DAHandlerBase<TDA, TController> : IDAHandlerBase
    where TDA : DisplayActionBase
    where TController : BattleController
{
    public virtual IDAHandlerBase Clone() => (IDAHandlerBase)MemberwiseClone();

    public abstract void ExecuteDA(DisplayActionBase cmd, BattleController controller, Action<DisplayActionBase> OnFinish);

    /// <summary>
    /// Both tasks are already complete, so a preview moves straight on.
    /// </summary>
    public virtual Task<Task> ExecuteSimulationDAAsync(CancellationToken ct, DisplayActionBase cmd, BattleController controller) =>
        Task.FromResult(Task.CompletedTask);
}

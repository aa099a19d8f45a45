namespace ZarnGame;

/// <summary>Passes input actions straight to the executor's own battle.</summary>
public class LocalPlayerInputHandler(BattleInputExecutorBase executor) : PlayerInputHandlerBase(executor)
{
    public override void HandleAction(PlayerInputActionBase pia) => executor.controller.EnqueuePlayerInputAction(pia);
}

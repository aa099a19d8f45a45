/*
 * Previews a dummy's step as a jump: DummyStep moves it in an arc that is 10 high halfway.
 */
namespace ZarnGame.Battle;

public class JumpMovePlayerCharacterDummyDAHandler : ClientDAHandlerBase<JumpMovePlayerCharacterDummyDA>
{
    private const float y_perSlot = 10;

    protected override Task<Task> ExecuteSimulationDAInternalAsync(
        CancellationToken ct, JumpMovePlayerCharacterDummyDA cmd, ClientBattleControllerBase controller) => DummyStep.Show(cmd, y_perSlot, ct);
}

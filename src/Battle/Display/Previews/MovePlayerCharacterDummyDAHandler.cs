/*
 * Previews a dummy's plain step: DummyStep with height 0 moves it in a straight line.
 */
namespace ZarnGame.Battle;

public class MovePlayerCharacterDummyDAHandler : ClientDAHandlerBase<MovePlayerCharacterDummyDA>
{
    protected override Task<Task> ExecuteSimulationDAInternalAsync(
        CancellationToken ct, MovePlayerCharacterDummyDA cmd, ClientBattleControllerBase controller) => DummyStep.Show(cmd, height: 0, ct);
}

/*
 * Passes the server's event about absent players on to the battle bridge.
 */
namespace ZarnGame.Client;

public sealed class AbsentPlayersEventHandler : TemplateEventHandler<AbsentPlayersEvent>
{
    protected override void Handle(AbsentPlayersEvent incomeEvent) => BattleBridgeController.Instance.OnRecieve_AbsentPlayersEvent(incomeEvent);
}

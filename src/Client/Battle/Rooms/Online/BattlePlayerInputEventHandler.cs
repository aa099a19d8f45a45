/*
 * Passes an input that comes from the room on to the battle bridge.
 */
namespace ZarnGame.Client;

public sealed class BattlePlayerInputEventHandler : TemplateEventHandler<BattlePlayerInputEvent>
{
    protected override void Handle(BattlePlayerInputEvent incomeEvent) => BattleBridgeController.Instance.OnRecieve_BattlePlayerInputEvent(incomeEvent);
}

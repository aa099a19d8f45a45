namespace ZarnGame.Client;

/// <summary>Sends a computer player's inputs to the room, which knows the seat by the input's player index. Nobody waits for the answer.</summary>
public class ClientAIInputHandler(BattleInputExecutorBase executor) : PlayerInputHandlerBase(executor)
{
    public override void HandleAction(PlayerInputActionBase pia) => ConnectionController.Instance.Send(
        new BattlePlayerInputRequest(executor.controller.battleSetting.roomId, ClientBattleControllerBase.OwnKey, pia), server: EServerType.Servant);
}

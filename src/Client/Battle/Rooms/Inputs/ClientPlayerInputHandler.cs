namespace ZarnGame.Client;

/// <summary>Sends the local player's inputs to the room, and tells their seat of a refusal.</summary>
public class ClientPlayerInputHandler(BattleInputExecutorBase executor) : PlayerInputHandlerBase(executor)
{
    public override void HandleAction(PlayerInputActionBase pia)
    {
        var battle = executor.controller;
        new BattlePlayerInputRequestAndResponseHandler(battle.battleSetting.roomId, ClientBattleControllerBase.OwnKey, pia, response =>
        {
            if (!response.result.IsGeneralSuccsess() && battle == ClientBattleControllerBase.Instance)
                executor.CallBackWhenUsePlayerInputFail(response.result, pia);
        }).Send();
    }
}

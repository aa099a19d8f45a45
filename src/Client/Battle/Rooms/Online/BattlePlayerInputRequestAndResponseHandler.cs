namespace ZarnGame.Client;

/// <summary>Sends an input to the room. It is executed when it comes back as an event.</summary>
public sealed class BattlePlayerInputRequestAndResponseHandler(
    int roomId, string playerId, PlayerInputActionBase action, Action<BattlePlayerInputResponse>? callback = null)
    : TemplateRequestAndResponseHandler<BattlePlayerInputResponse>(callback)
{
    private const float MessageTime = 1.5f;

    /// <summary>The battle that the input was made in; a refusal says nothing about one that has replaced it.</summary>
    private readonly ClientBattleControllerBase? sender = ClientBattleControllerBase.Instance;

    public override void Send() => SendToRoom(new BattlePlayerInputRequest(roomId, playerId, action));

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        if (sender != ClientBattleControllerBase.Instance) return;
        Screens.ShowErrorMessage(errorCode, MessageTime);
        if (sender is ClientRoomBattleController { IsEnding: false } battle && GameDefinitions.Instance.RESUME_IF_PIA_ERROR_CODE_LIST.Contains($"{errorCode}"))
        {
            battle.LoseStep();
        }
    }
}

using Engine;

namespace ZarnGame.Client;

/// <summary>
/// A battle that a room on the server decides. Own inputs are only sent; everybody's come back as events with a running index, and are
/// executed strictly in that order. A gap means that the client has lost step, and it resumes the room.
/// </summary>
public abstract class ClientRoomBattleController : ClientBattleControllerBase
{
    private bool hasLostStep;

    public override bool WaitForEventAfterBattle => true;

    /// <summary>After a loss of step the events wait for the controller that the resume makes.</summary>
    public override bool TakesServerEvents => base.TakesServerEvents && !hasLostStep;

    /// <summary>A new controller for a room of this mode.</summary>
    public static ClientRoomBattleController ForGameMode(EGameMode mode) => mode switch
    {
        EGameMode.FirstTutorial => new FirstTutorialBattleController(),
        EGameMode.BattleCampaign or EGameMode.BattleCampaignAsPVP => new ClientCustomizedBattleController(),
        _ => new ClientConnectBattleController(),
    };

    public override GameOPResultCode EnqueuePlayerInputAction(PlayerInputActionBase pia)
    {
        if (executedPIA.Count > 0 && pia.piaIndex <= executedPIA.Max) return GameOPResultCode.NotExcute;
        if (executedPIA.Count > 0 && pia.piaIndex > executedPIA.Max + 1)
        {
            Log.Info($"Input {pia.piaIndex} ({pia.GetType().Name}) follows on input {executedPIA.Max}");
            LoseStep();
            return GameOPResultCode.NotExcute;
        }
        executedPIA.Add(pia.piaIndex);
        base.EnqueuePlayerInputAction(pia);
        return GameOPResultCode.Success;
    }

    public override void SendAck(EAckType ackType) =>
        ConnectionController.Instance.Send(new SCAckRequest(battleSetting.roomId, OwnKey, ackType), server: EServerType.Servant);

    public override void SendEmoji(int seat, string emojiId) => ConnectionController.Instance.SendPlayerPassEmojiRequest(emojiId);

    /// <summary>Blocks the screen and asks the room for the whole battle again.</summary>
    public virtual void LoseStep()
    {
        if (hasLostStep) return;
        hasLostStep = true;
        Screens.ShowBar<InGameConnectIssuePanel>();
        ConnectionController.Instance.ResumeBattle(battleSetting.roomId);
    }

    public override void LoseConnection(GameOPResultCode reason) => ConnectionController.Instance.Disconnect(reason);
}

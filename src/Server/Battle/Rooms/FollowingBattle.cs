using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>A battle that runs a room's inputs as a client does, but without a screen. Its seats only note the questions that they are asked.</summary>
public sealed class FollowingBattle : BattleController
{
    /// <param name="setting">It is copied.</param>
    public FollowingBattle(BattleSetting setting)
    {
        var own = Serializer.DeepClone(setting);
        own.initAsClient();
        SetData(own);
        SetInputs(Enumerable.Range(0, own.playerInfoList.Count).ToDictionary(static seat => seat, static _ => new BattleInputExecutorBase()));
        if (own.targetCampaignId != "") SetCampaignData(own.targetCampaignId);
        Init();
        StartGame();
    }

    /// <summary>Called where a client sends an acknowledgement.</summary>
    public Action<EAckType>? OnAck { get; set; }

    /// <summary>Puts the question that the battle is asking now to a seat outside the battle.</summary>
    /// <returns>False if that seat's player isn't being asked.</returns>
    public bool PassQuestionTo(BattleInputExecutorBase seat)
    {
        var (player, state) = (seat.ownPlayer, runtimeModel.modelState);
        var noted = playerInputs[player.playerIndex];
        if (!AskedSeats.Contains(player.playerIndex)) return false;
        Action? ask = state switch
        {
            EBattleModelState.AcceptInputAction => seat.WaitingAction,
            EBattleModelState.AcceptDirectionAction => () => seat.WaitingDirectionInput(noted.settingDirectionTargetPlayer!, noted.storeDirections),
            EBattleModelState.AcceptBuildingWonder => () => seat.WaitingBuildWonder(player, noted.storeWonderBuild!),
            EBattleModelState.AcceptDiscard => () => seat.WaitingDiscard(player, noted.discardDA!),
            EBattleModelState.AcceptBuyIngredient => () => seat.WaitingBuyIngredient(player, noted.storeBuyIngredientDA!),
            EBattleModelState.ChooseBless => () => seat.WaitingChooseBless(player, noted.storeStartGame_BuffSelection_DA!),
            _ => null,
        };
        ask?.Invoke();
        return ask != null;
    }

    /// <summary>Gives a seat outside the battle its player. Its answers go to <paramref name="send"/> instead of into the battle.</summary>
    public T Attach<T>(T seat, int playerIndex, Action<PlayerInputActionBase> send) where T : BattleInputExecutorBase
    {
        seat.SetData(runtimeModel.players[playerIndex], this);
        seat.handler = new Sender(seat, send);
        return seat;
    }

    public override void RecordBattleDA(DisplayActionBase da)
    {
        if (RoomBattle.AckFor(da) is { } ack) OnAck?.Invoke(ack);
    }

    private sealed class Sender(BattleInputExecutorBase seat, Action<PlayerInputActionBase> send) : PlayerInputHandlerBase(seat)
    {
        public override void HandleAction(PlayerInputActionBase pia) => send(pia);
    }
}

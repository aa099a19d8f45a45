namespace ZarnGame.Server;

// What people send to the room. Nothing in it is trusted.
public sealed partial class BattleRoom
{
    private const int MostWaitingInputs = 8;
    private const int LongestBlessingId = 100;

    private static readonly TimeSpan ConcessionInterval = TimeSpan.FromSeconds(1);

    private readonly Queue<(int Sender, PlayerInputActionBase Input, Reply Reply)> waitingInputs = [];
    private readonly Dictionary<int, TimeSpan> lastConcessions = [];
    private readonly Dictionary<int, TimeSpan> lastEmojis = [];

    /// <summary>Queues a person's input. The reply is sent when the input has run or failed.</summary>
    /// <returns>The reason if it is refused at once, else <c>null</c>.</returns>
    public GameOPResultCode? Receive(int sender, PlayerInputActionBase? input, Reply reply)
    {
        if (IsFinished) return AnswerAfterEnd(input);
        if (battle == null) return GameOPResultCode.BattlePIA_RoomIsNotRunning;
        if (!attendants.ContainsKey(sender)) return GameOPResultCode.BattlePIA_YouAreNotInThisRoom;
        if (input == null || !MayPlay(sender, input)) return GameOPResultCode.BattlePIA_CannotControlCharacter;
        if (waitingInputs.Count(waiting => waiting.Sender == sender) >= MostWaitingInputs) return GameOPResultCode.BattlePIA_CannotPlayMoreCard;
        if (input is ConcedePIAction && Setting.battleSetting.gameMode.GetExcel() is { canConcede: false })
            return GameOPResultCode.Battle_CanNotConcedeInThisMode;
        if (input is ConcedePIAction && !HasCooledDown(lastConcessions, sender, ConcessionInterval)) return GameOPResultCode.BattlePIA_CannotConcedeTooFast;

        Change(() => waitingInputs.Enqueue((sender, input, reply)));
        return null;
    }

    /// <summary>Shows an emoji to everybody in the room, the sender included.</summary>
    /// <returns>False if the battle isn't running, or the seat has just sent one.</returns>
    public bool PassEmoji(int seat, string emojiId)
    {
        if (battle == null || !HasCooledDown(lastEmojis, seat, TimeSpan.FromSeconds(GameDefinitions.Instance.SEND_EMOJI_COOLDOWN))) return false;
        SendToAll(new PlayerPassEmojiEvent(GameOPResultCode.Success, seat, emojiId));
        return true;
    }

    private bool MayPlay(int sender, PlayerInputActionBase input)
    {
        var isForPlayers = input is RollDicePIAction or SelectDirectionPIAction or SellCardPIAction or UseCardPIAction or BuyCardPIAction
            or ConstructWonderPIAction or UseActiveSkillPIAction or ConcedePIAction or DiscardPIAction or BuyIngredientPIAction or LeaveRoomPIAction
            or StartGame_ChooseBless_PIAction || (input is TestSkillCooldownPIAction && Mode.ClientPlaysOpponents);
        var seat = BattleController.SeatOf(input);
        // Nobody may give up for an opponent, which would be an easy win.
        var isOpponents = Mode.ClientPlaysOpponents && Seats.ElementAtOrDefault(seat) is { IsPerson: false }
            && input is not (ConcedePIAction or LeaveRoomPIAction);
        return isForPlayers && (seat == sender || isOpponents);
    }

    private bool HasCooledDown(Dictionary<int, TimeSpan> lastUses, int seat, TimeSpan interval)
    {
        if (lastUses.TryGetValue(seat, out var last) && server.Uptime - last < interval) return false;
        lastUses[seat] = server.Uptime;
        return true;
    }

    private bool RunWaitingInput(RoomBattle running)
    {
        if (!waitingInputs.TryDequeue(out var waiting)) return false;
        var (_, input, reply) = waiting;
        server.OnRollback(() => reply.Refuse(GameOPResultCode.Battle_UnknownError));
        var seat = BattleController.SeatOf(input);
        var player = running.dataModel.players[seat];
        // A resumed battle leaves once more. A refusal would make it resume again, without end.
        var hasLeft = input is LeaveRoomPIAction && inputs.Exists(past => past is LeaveRoomPIAction && past.playerIndex == seat);
        var isPointless = input switch
        {
            ConcedePIAction concession => player.status == EPlayerStatus.Death || !Enum.IsDefined(concession.concedeAction),
            StartGame_ChooseBless_PIAction choice => running.startGamePlayerSelection.ContainsKey(seat) || choice.targetBless.Length > LongestBlessingId,
            _ => false,
        };
        DropClaims(input, player, running);
        reply.Send(hasLeft ? GameOPResultCode.Success
            : isPointless ? GameOPResultCode.BattlePIA_ErrorState
            : running.ReceivePlayerInput(seat, input));
        return true;
    }

    /// <summary>Replaces what only the server may say. Dice and other random values are drawn when the input runs.</summary>
    private static void DropClaims(PlayerInputActionBase input, PlayerBase player, RoomBattle running)
    {
        input.aiThinkSeconds = 0;
        input.aiStartThinkSeconds = 0;
        input.maxDepth = 0;
        if (input is UseActiveSkillPIAction skill) skill.useCardInput.randomValues = [];
        if (input is not ConstructWonderPIAction wonder) return;
        wonder.wonderSkinId = wonder.isNotBuild ? "" : player.GetWonderSkinId(wonder.targetWonderType);
        // The rules don't compare a refusal with the offer, but the screens show its wonder.
        if (wonder.isNotBuild && running.dataModel.LastDA(typeof(SelectBuildWonderDA)) is SelectBuildWonderDA offer)
        {
            wonder.wonderIndex = offer.targetWonderIndex;
            wonder.targetWonderType = EWonderType.Empty;
            wonder.targetLevel = offer.originLevel;
        }
    }

    private void RefuseWaitingInputs()
    {
        while (waitingInputs.TryDequeue(out var waiting)) waiting.Reply.Send(AnswerAfterEnd(waiting.Input));
    }

    /// <summary>Never one of the codes that make the client resume: there is nothing left to catch up on.</summary>
    private static GameOPResultCode AnswerAfterEnd(PlayerInputActionBase? input) =>
        input is LeaveRoomPIAction ? GameOPResultCode.Success : GameOPResultCode.Battle_NotThisPlayersTurn;
}

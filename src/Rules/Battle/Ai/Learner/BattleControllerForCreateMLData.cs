namespace ZarnGame;

/// <summary>Replays a recorded battle without display, and records each decision with the position in which it was made.</summary>
public class BattleControllerForCreateMLData : BattleController
{
    /// <summary>Receives progress lines.</summary>
    public Action<string>? Log;

    private readonly Queue<PlayerInputActionBase> toExecutePIAQueue = [];
    private readonly SortedDictionary<int, List<(ML_State, ML_Action)>> stateActionPairOrderByPlayerIndex = [];

    /// <summary>Player 0's decisions, then player 1's. States describe duels, so other players are left out.</summary>
    public List<(ML_State State, ML_Action Action)> StateActionPair =>
        [.. stateActionPairOrderByPlayerIndex.Where(static player => player.Key < 2).SelectMany(static player => player.Value)];

    public void SetPIAList(List<PlayerInputActionBase> actions) => actions.ForEach(toExecutePIAQueue.Enqueue);

    /// <exception cref="PIAExecuteException">The rules refuse one of the actions.</exception>
    public void KeepDequeueFunction()
    {
        while (toExecutePIAQueue.TryDequeue(out var pia))
        {
            RecordStateAndActionPair(pia);
            var player = dataModel.getCurrentPlayer();
            LogPlayer("[Bufore]", player);
            EnqueuePlayerInputAction(pia);
            if (!pastPIAQueue.Contains(pia)) throw new PIAExecuteException(pia, "the replay doesn't fit the rules");
            Log?.Invoke("[Execute PIA]" + pia.GetPIALog());
            LogPlayer("[After]", player);
        }
    }

    public void RecordStateAndActionPair(PlayerInputActionBase pia)
    {
        if (KindOf(pia) is not { } kind) return;
        var player = dataModel.currentPlayerIndex;
        stateActionPairOrderByPlayerIndex.TryAdd(player, []);
        stateActionPairOrderByPlayerIndex[player].Add((dataModel.GetMLState(player), new ML_Action(kind)));
    }

    /// <summary>Hands the next actions to the controller's own queue: one, and those that follow it without a pause.</summary>
    public void DequeueReplayPIAToReal()
    {
        if (playerInputActionQueue.Count > 0) return;
        var actions = new List<PlayerInputActionBase>();
        while (actions is [] or [.., { getNextWhenReplay: true }] && toExecutePIAQueue.TryDequeue(out var pia)) actions.Add(pia);
        EnqueuePlayerInputActionList(actions);
    }

    private int? KindOf(PlayerInputActionBase pia) => pia switch
    {
        UseActiveSkillPIAction => ML_Action.Skill,
        UseCardPIAction { useCardInput: { isFromDeck: true } input } => dataModel.getCurrentPlayer()!.cardControl.hands.IndexOfKey(input.controlIndex),
        UseCardPIAction => ML_Action.SlotDeck,
        RollDicePIAction => ML_Action.Dice,
        _ => null,
    };

    private void LogPlayer(string moment, PlayerBase? player)
    {
        if (player != null) Log?.Invoke($"{moment}PlayerIndex:{player.playerIndex},HP:{player.currentLife},Place:{player.currentSlot}");
    }
}

namespace ZarnGame.Battle;

// The input executors of all players.
public partial class ClientBattleControllerBase
{
    /// <summary>By player index; filled by <see cref="SetInputs(string)"/>.</summary>
    public readonly List<BattleInputType> inputTypes = [];
    /// <summary>The account whose seat this device takes, whatever the seat's kind.</summary>
    public string forcePlayerKey = "";

    public virtual void SetInputs(string yourAccountID)
    {
        playerInputs = [];
        inputTypes.Clear();
    }

    /// <summary>Makes everybody's seat and opens the panel of those who are asked on this screen.</summary>
    protected virtual void InitInputObjects()
    {
        Dictionary<int, BattleInputExecutorBase> seats = [];
        foreach (var (index, kind) in inputTypes.Index())
        {
            var isForced = forcePlayerKey != "" && battleSetting.playerInfoList[index].playerAccountId == forcePlayerKey;
            if (IBattleSurroundings.Current.ExecutorOf(isForced ? BattleInputType.Connection_Self : kind) is not { } type) continue;
            var seat = (BattleInputExecutorBase)Activator.CreateInstance(type)!;
            InitAIDataIfInputTypeIsForAI(seat, battleSetting.playerInfoList[index]);
            InitInputUI(seat);
            seats.Add(index, seat);
        }
        SetInputs(seats);
    }

    private static void InitAIDataIfInputTypeIsForAI(BattleInputExecutorBase executor, BattlePlayerInfo info)
    {
        if (executor is not AIBattleInputBase seat) return;
        // A bot that no table describes plays as well as it can.
        seat.InitDecisionMakerAndSetAI(info.AIBehaviorID.Length == 0
            ? AIPlayerData.OfBot()
            : BattlePlayerInfo.GetAIPlayerInfo(info.AIBehaviorID, ignoreExcelLv: false, info.aiCardUsageLimit).aIPlayerData);
    }

    protected virtual void InitInputUI(BattleInputExecutorBase executor)
    {
        if (executor is OskraBattleInputExecutorBase { attachUIType: { } panel } seat && panel.IsSubclassOf(typeof(UIPanelBase)))
            seat.reciever = OverlapUIManager.Instance.ShowPanel(panel) as IBattleInputReciever;
    }

    /// <summary>The own turn in a battle that <see cref="CastsByDragging"/>.</summary>
    public virtual ActionState MakeDraggingState(BattleInputPanel1 panel) => new(panel);

    /// <summary>Shows a player's emoji, also to the others if there are any.</summary>
    public virtual void SendEmoji(int seat, string emojiId) => DisplayerHandler.Instance.SetEmojiWindow(seat, emojiId);

    /// <summary>An input ends the "thinking" bubble.</summary>
    public override GameOPResultCode EnqueuePlayerInputAction(PlayerInputActionBase pia)
    {
        var result = base.EnqueuePlayerInputAction(pia);
        // Nobody thinks before the first turn.
        if (runtimeModel.currentPlayerIndex < 0 || this.GetInputPanel() is not { } panel) return result;
        panel.ResetActionTime();
        panel.CloseThinking();
        return result;
    }

    /// <summary>The local player; <c>null</c> in a battle that is only watched.</summary>
    public PlayerBase? GetSelfPlayerBase() => dataModel.players.Find(player => IsSelf(player.playerIndex));

    /// <summary>The player sits at this device.</summary>
    public bool IsSelf(int playerIndex) => playerInputs.GetValueOrDefault(playerIndex) is { isSelf: true };

    /// <summary>Whether the player has the own side's colour.</summary>
    public bool LooksOwn(int playerIndex) =>
        IsSpectated ? battleSetting.playerInfoList[playerIndex].belongRace == battleSetting.playerInfoList[0].belongRace : IsSelf(playerIndex);

    public override void ShowEmoji(int playerIndex, string emojiId) => DisplayerHandler.Instance.SetEmojiWindow(playerIndex, emojiId);

    /// <summary>Everything so far has been shown, whoever did it, so all that tells of the battle's state has to agree with it.</summary>
    protected override void OnAsked()
    {
        ResumeCountDown();
        RefreshInputs(EUIType.Hand | EUIType.Info);
    }

    /// <summary>A second look at the turn's time for the players' screens; -1 hides it.</summary>
    public override void RefreshTurnTime(float turnTime)
    {
        // If the server doesn't act for late players, an expired timer would leave the battle waiting for ever.
        if (turnTime > 0 && !battleSetting.forceAction) turnTime = int.MaxValue;
        foreach (var input in playerInputs.Values) input.RefreshTurnTime(runtimeModel.currentPlayerIndex, turnTime);
    }

    /// <summary>An offer of a slot has been answered, or a card has built. The clock goes on for a player who hasn't thrown the dice yet.</summary>
    public void RefreshTurnTimeAfterOffer()
    {
        if (runtimeModel.currentPlayerIndex < 0 || runtimeModel.HasWalkedThisTurn) RefreshTurnTime(-1);
        else
        {
            ReturnToTurnTimer();
            ResumeCountDown();
            RefreshTurnTime(Math.Max(GetActionTime(), TravelTime));
        }
    }
}

namespace ZarnGame;

// Prompts: each one sets the runtime model's state and calls one executor. The data model's state says what the battle waits for, so a prompt that other
// actions interrupted is simply repeated.
public partial class BattleController
{
    /// <summary>A player has been asked, and nothing has happened since.</summary>
    private bool m_isAsking;
    /// <summary>The type of the server-only action that this client is waiting for; no player is prompted until it arrives.</summary>
    private Type? m_awaitedFromServer;

    /// <summary>The rules have asked for an input that only the server makes, and it hasn't arrived yet. Until then no player is prompted.</summary>
    protected virtual bool IsAwaitingServer => m_awaitedFromServer != null;

    /// <summary>Called when a player is actually prompted, so that their timer can start.</summary>
    protected virtual void OnAsked() { }

    /// <summary>Called when every action has been shown and no input is queued.</summary>
    private void AskForNextInput()
    {
        if (m_isAsking || IsAwaitingServer) return;
        switch (dataModel.modelState)
        {
            case EBattleModelState.ReStartAgain:
                if (IS_SYNCING) Sync_StartGame(true);
                else Async_StartGame(true);
                break;
            case EBattleModelState.WaitingSystemAction or EBattleModelState.AcceptInputAction:
                if (dataModel.getCurrentPlayer() is { status: EPlayerStatus.Death } dead)
                {
                    MainSequence_SomeoneTurnEnd(dead);
                    FetchNextAction();
                }
                else SetToAcceptActionMode();
                break;
            case EBattleModelState.ChooseBless:
                AskForBlessings();
                break;
            case EBattleModelState.AcceptDirectionAction when OpenQuestion<SelectDirectionDA>() is { } question:
                if (runtimeModel.getPlayer(question.controllerPlayerIndex) is { } chooser
                    && runtimeModel.getPlayer(question.targetPlayerIndex) is { } walker) SetToAcceptDirectionMode(chooser, walker, question.direction);
                break;
            case EBattleModelState.AcceptBuildingWonder when OpenQuestion<SelectBuildWonderDA>() is { } question:
                SetToAcceptWonderBuildingMode(question);
                break;
            case EBattleModelState.AcceptBuyIngredient when OpenQuestion<SelectBuyIngredientDA>() is { } question:
                SetToAcceptIngredientBuyingMode(question);
                break;
            case EBattleModelState.AcceptDiscard when OpenQuestion<SelectDiscardDA>() is { } question:
                if (runtimeModel.getPlayer(question.casterIndex) is { } discarder) SetToAcceptDiscardMode(discarder, discarder, question);
                break;
        }
    }

    /// <summary>The seats that owe an answer while the battle is asking.</summary>
    public IEnumerable<int> AskedSeats => dataModel.modelState == EBattleModelState.ChooseBless
        ? playerInputs.Keys.Where(seat => !startGamePlayerSelection.ContainsKey(seat))
        : playerInputs.Keys.Where(seat => seat == dataModel.currentPlayerIndex);

    /// <summary>Repeats the open prompt, for seats that have replaced those that were asked.</summary>
    protected void AskAgain()
    {
        m_isAsking = false;
        FetchNextAction();
    }

    private T? OpenQuestion<T>() where T : DisplayActionBase => (T?)dataModel.LastDA(typeof(T));

    public virtual void SetToAcceptActionMode()
    {
        if (runtimeModel.modelState == EBattleModelState.AcceptInputAction && m_isAsking) return;
        if (BeginToAsk(runtimeModel.getCurrentPlayer(), EBattleModelState.AcceptInputAction) is { } input) input.WaitingAction();
    }

    public void SetToAcceptDirectionMode(PlayerBase controllerPlayer, PlayerBase targetPlayer, List<EDirection> directions)
    {
        if (!IsCurrent(controllerPlayer, "SetToAcceptDirectionMode not current player.")) return;
        if (BeginToAsk(controllerPlayer, EBattleModelState.AcceptDirectionAction) is { } input) input.WaitingDirectionInput(targetPlayer, directions);
    }

    public void SetToAcceptDiscardMode(PlayerBase controllerPlayer, PlayerBase targetPlayer, SelectDiscardDA da)
    {
        if (!IsCurrent(controllerPlayer, "Discard not current player.")) return;
        if (BeginToAsk(controllerPlayer, EBattleModelState.AcceptDiscard) is { } input) input.WaitingDiscard(targetPlayer, da);
    }

    public void SetToAcceptWonderBuildingMode(SelectBuildWonderDA da)
    {
        var player = runtimeModel.getPlayer(da.controllerPlayerIndex) ?? throw new DAExecuteExcetion(da, "Wonder: No controller player");
        if (BeginToAsk(player, EBattleModelState.AcceptBuildingWonder) is { } input) input.WaitingBuildWonder(player, da);
    }

    public void SetToAcceptIngredientBuyingMode(SelectBuyIngredientDA da)
    {
        var player = runtimeModel.getPlayer(da.controllerPlayerIndex)
            ?? throw new DAExecuteExcetion(da, "BuyIngredient: No controller player");
        if (BeginToAsk(player, EBattleModelState.AcceptBuyIngredient) is { } input) input.WaitingBuyIngredient(player, da);
    }

    /// <summary>All players choose at the same time; those already prompted are not prompted again.</summary>
    private void AskForBlessings()
    {
        if (OpenQuestion<StartGame_BlessSelection_DA>() is not { } question) return;
        foreach (var (index, input) in playerInputs)
        {
            if (startGamePlayerSelection.ContainsKey(index) || input.controllerState == EBattleModelState.ChooseBless) continue;
            if (BeginToAsk(runtimeModel.getPlayer(index), EBattleModelState.ChooseBless) != null)
                input.WaitingChooseBless(runtimeModel.players[index], question);
        }
        m_isAsking = true;
    }

    /// <returns>Whether it is that player's turn; false before the first.</returns>
    private bool IsCurrent(PlayerBase player, string error)
    {
        if (runtimeModel.getCurrentPlayer() is not { } current) return false;
        return current.playerIndex == player.playerIndex ? true : throw new DAExecuteExcetion(null, error);
    }

    /// <returns>The player's executor, or <c>null</c> if the seat has none.</returns>
    private BattleInputExecutorBase? BeginToAsk(PlayerBase? player, EBattleModelState question)
    {
        if (player == null || !playerInputs.TryGetValue(player.playerIndex, out var input)) return null;
        runtimeModel.modelState = question;
        m_isAsking = true;
        OnAsked();
        return input;
    }

    public void RefreshInputs(EUIType parts)
    {
        foreach (var input in playerInputs.Values) input.RefreshData(parts);
    }
}

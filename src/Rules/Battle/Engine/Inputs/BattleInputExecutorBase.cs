namespace ZarnGame;

/// <summary>
/// One player's seat: the controller asks it whenever the battle waits for that player. A derived class shows a panel,
/// decides by itself, or leaves the answer to the server.
/// </summary>
public partial class BattleInputExecutorBase
{
    /// <summary>What the player is being asked for; <c>Running</c> once they have answered.</summary>
    public EBattleModelState controllerState;
    /// <summary>Builds this player's input actions and sends them on; <c>null</c> before <see cref="SetData"/>.</summary>
    public PlayerInputHandlerBase? handler;
    /// <summary>The player whose facing is being chosen.</summary>
    public PlayerBase? settingDirectionTargetPlayer;
    public List<EDirection> storeDirections = [];
    public SelectBuildWonderDA? storeWonderBuild;
    public SelectDiscardDA? discardDA;
    public SelectBuyIngredientDA? storeBuyIngredientDA;
    public StartGame_BlessSelection_DA? storeStartGame_BuffSelection_DA;

    private PlayerBase? mOwnPlayer;
    private BattleController? mController;

    public PlayerBase ownPlayer => mOwnPlayer ?? throw new InvalidOperationException("The seat has no player yet");

    public BattleController controller => mController ?? throw new InvalidOperationException("The seat belongs to no battle yet");

    /// <summary>The player who sits at this device.</summary>
    public virtual bool isSelf => false;

    public virtual void SetData(PlayerBase ownPlayer, BattleController controller)
    {
        mOwnPlayer = ownPlayer;
        mController = controller;
        handler = new LocalPlayerInputHandler(this);
    }

    public virtual void WaitingAction() => controllerState = EBattleModelState.AcceptInputAction;

    public virtual void WaitingDirectionInput(PlayerBase targetPlayer, List<EDirection> directions)
    {
        controllerState = EBattleModelState.AcceptDirectionAction;
        settingDirectionTargetPlayer = targetPlayer;
        storeDirections = directions;
    }

    public virtual void WaitingBuildWonder(PlayerBase targetPlayer, SelectBuildWonderDA question)
    {
        controllerState = EBattleModelState.AcceptBuildingWonder;
        storeWonderBuild = question;
    }

    public virtual void OnReceiveDamage(PlayerBase targetPlayer, ReceiveDamageDA da) { }

    public virtual void OnCheckLethal() { }

    public virtual void PIACombo(PlayerInputActionBase pia) { }

    public virtual void ForceSendEmoji(string emojiId, float waitTime) { }

    public virtual void WaitingDiscard(PlayerBase targetPlayer, SelectDiscardDA question)
    {
        controllerState = EBattleModelState.AcceptDiscard;
        discardDA = question;
    }

    public virtual void WaitingBuyIngredient(PlayerBase targetPlayer, SelectBuyIngredientDA question)
    {
        controllerState = EBattleModelState.AcceptBuyIngredient;
        storeBuyIngredientDA = question;
    }

    public virtual void WaitingChooseBless(PlayerBase targetPlayer, StartGame_BlessSelection_DA question)
    {
        controllerState = EBattleModelState.ChooseBless;
        storeStartGame_BuffSelection_DA = question;
    }

    public virtual void RefreshData(EUIType parts) { }

    public virtual void RefreshTurnTime(int playerIndex, float turnTime) { }

    public virtual void AddHistory() { }

    public virtual void UpdateBattleMission(List<InCampaignQuestBase> quests) { }

    public virtual void CallBackWhenUsePlayerInputFail(GameOPResultCode code, PlayerInputActionBase pia) { }

    public virtual void CallBackWhenUsePlayerInputSuccess(PlayerInputActionBase pia) { }

    public virtual void CallbackWhenGameOver(BattleController controller, GameOverDA da) { }

    /// <summary>Called when the battle is disposed, finished or not; the executor should stop its pending work.</summary>
    public virtual void Leave() { }
}

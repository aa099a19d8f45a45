namespace ZarnGame;

/// <summary>Turns a player's decisions into input actions, checks them and passes them on. Derived handlers decide where they go.</summary>
public class PlayerInputHandlerBase(BattleInputExecutorBase executor)
{
    public readonly BattleInputExecutorBase executor = executor;

    private int Player => executor.ownPlayer.playerIndex;

    public virtual void HandleAction(PlayerInputActionBase pia) { }

    public GameOPResultCode RollDice(out RollDicePIAction? pia)
    {
        pia = IsAsked(EBattleModelState.AcceptInputAction) ? new(Player) : null;
        return Pass(pia, closesQuestion: true);
    }

    public GameOPResultCode BuyCardFromDeck(out BuyCardPIAction? pia)
    {
        pia = IsAsked(EBattleModelState.AcceptInputAction) ? new(Player) : null;
        return Pass(pia);
    }

    public GameOPResultCode SellCardFromHands(int cardIndex, out SellCardPIAction? pia, bool isFromSlotDeck)
    {
        pia = IsAsked(EBattleModelState.AcceptInputAction) ? new(Player, cardIndex, isFromSlotDeck) : null;
        return Pass(pia);
    }

    public GameOPResultCode UseCard(UsingCardInput input, out UseCardPIAction? pia)
    {
        pia = IsAsked(EBattleModelState.AcceptInputAction) ? new(Player, input) : null;
        return Pass(pia);
    }

    public GameOPResultCode UseActiveSkill(UsingCardInput input, out UseActiveSkillPIAction? pia)
    {
        pia = IsAsked(EBattleModelState.AcceptInputAction) ? new(Player, input) : null;
        return Pass(pia);
    }

    /// <summary>Players may give up at any time, also while others act.</summary>
    /// <param name="concederIndex">Not used: players concede for themselves.</param>
    public GameOPResultCode Concede(int concederIndex, EConcedeAction action, out ConcedePIAction? pia)
    {
        pia = null;
        if (GameModeExcelManager.Instance.GetDataByGameMode(executor.controller.battleSetting.gameMode) is { canConcede: false })
            return GameOPResultCode.Battle_CanNotConcedeInThisMode;
        return Pass(pia = new(Player, action), closesQuestion: IsAsked(EBattleModelState.AcceptInputAction));
    }

    public GameOPResultCode chooseDirectionPlayerInput(EDirection direction, out SelectDirectionPIAction? pia)
    {
        pia = IsAsked(EBattleModelState.AcceptDirectionAction)
            ? new(Player, executor.settingDirectionTargetPlayer!.playerIndex, direction)
            : null;
        return Pass(pia, closesQuestion: true);
    }

    /// <param name="wonderType"><c>Empty</c> declines the offer.</param>
    public GameOPResultCode buildWonder(int wonderIndex, EWonderType wonderType, int level, out ConstructWonderPIAction? pia)
    {
        var isNotBuild = wonderType == EWonderType.Empty;
        pia = IsAsked(EBattleModelState.AcceptBuildingWonder)
            ? new(Player, wonderIndex, wonderType, level, isNotBuild,
                isNotBuild ? "" : executor.ownPlayer.GetWonderSkinId(wonderType), manaNotEnoughToBuild: false)
            : null;
        return Pass(pia);
    }

    public GameOPResultCode buyIngredient(
        EGuildBossFightIngredientType ingredientType, int accquireAmount, int requireMana, bool buyOrNot,
        out BuyIngredientPIAction? pia)
    {
        pia = IsAsked(EBattleModelState.AcceptBuyIngredient)
            ? new(Player, ingredientType, accquireAmount, requireMana, buyOrNot)
            : null;
        return Pass(pia);
    }

    public GameOPResultCode ChooseBless(string bless, out StartGame_ChooseBless_PIAction? pia) => Pass(pia = new(Player, bless));

    /// <param name="concederIndex">Not used: players leave for themselves.</param>
    public GameOPResultCode LeaveRoom(int concederIndex, out LeaveRoomPIAction? pia) => Pass(pia = new(Player));

    public GameOPResultCode Discard(int cardIndex, out DiscardPIAction? pia, bool isFromSlotDeck) =>
        Pass(pia = new(Player, cardIndex, isFromSlotDeck));

    private bool IsAsked(EBattleModelState question) => executor.controllerState == question;

    /// <param name="pia">null if the player wasn't prompted for this action.</param>
    /// <param name="closesQuestion">Closes the prompt, so that the player can't answer twice. This happens first, because the next prompt may arrive
    /// while the action is being passed on.</param>
    private GameOPResultCode Pass(PlayerInputActionBase? pia, bool closesQuestion = false)
    {
        if (pia == null) return GameOPResultCode.Battle_NotThisPlayersTurn;
        var result = executor.controller.CheckForcePIAction(pia);
        if (!result.IsGeneralSuccsess()) return result;
        if (closesQuestion) executor.controllerState = EBattleModelState.Running;
        HandleAction(pia);
        return result;
    }
}

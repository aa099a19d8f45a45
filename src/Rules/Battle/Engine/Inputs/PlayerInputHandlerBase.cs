namespace ZarnGame;

/// <summary>
/// Turns a player's decisions into input actions, checks them and passes them on. Where they go is what the derived
/// handlers differ in.
/// </summary>
public partial class PlayerInputHandlerBase(BattleInputExecutorBase executor)
{
    public readonly BattleInputExecutorBase executor = executor;

    public virtual void HandleAction(PlayerInputActionBase pia) { }

    public GameOPResultCode RollDice(out RollDicePIAction? pia) => throw new NotImplementedException();

    public GameOPResultCode BuyCardFromDeck(out BuyCardPIAction? pia) => throw new NotImplementedException();

    public GameOPResultCode SellCardFromHands(int cardIndex, out SellCardPIAction? pia, bool isFromSlotDeck) =>
        throw new NotImplementedException();

    public GameOPResultCode UseCard(UsingCardInput input, out UseCardPIAction? pia) => throw new NotImplementedException();

    public GameOPResultCode UseActiveSkill(UsingCardInput input, out UseActiveSkillPIAction? pia) => throw new NotImplementedException();

    public GameOPResultCode Concede(int concederIndex, EConcedeAction action, out ConcedePIAction? pia) =>
        throw new NotImplementedException();

    public GameOPResultCode chooseDirectionPlayerInput(EDirection direction, out SelectDirectionPIAction? pia) =>
        throw new NotImplementedException();

    /// <param name="wonderType">Empty declines.</param>
    public GameOPResultCode buildWonder(int wonderIndex, EWonderType wonderType, int level, out ConstructWonderPIAction? pia) =>
        throw new NotImplementedException();

    public GameOPResultCode buyIngredient(
        EGuildBossFightIngredientType ingredientType, int accquireAmount, int requireMana, bool buyOrNot,
        out BuyIngredientPIAction? pia) => throw new NotImplementedException();

    public GameOPResultCode ChooseBless(string bless, out StartGame_ChooseBless_PIAction? pia) => throw new NotImplementedException();

    public GameOPResultCode LeaveRoom(int concederIndex, out LeaveRoomPIAction? pia) => throw new NotImplementedException();

    public GameOPResultCode Discard(int cardIndex, out DiscardPIAction? pia, bool isFromSlotDeck) => throw new NotImplementedException();
}

/*
 * Forwards a player's answers to the seat's handler, which builds the input action, has the
 * controller check it and passes it on. The returned code therefore tells whether the answer was
 * accepted, not what the action did when it ran. While handler is null, the methods with a result
 * return Battle_InputHasNotHandler and the two void ones send nothing.
 */
namespace ZarnGame;

// The methods that panels, robots and the AI call to act for the player.
public partial class BattleInputExecutorBase
{
    private const GameOPResultCode NoHandler = GameOPResultCode.Battle_InputHasNotHandler;

    public GameOPResultCode RollDice() => handler?.RollDice(out _) ?? NoHandler;

    public GameOPResultCode BuyCardFromDeck() => handler?.BuyCardFromDeck(out _) ?? NoHandler;

    public GameOPResultCode SellCardFromHands(int cardIndex, bool isFromSlotDeck)
    {
        // Tested before ownPlayer is read, because that getter throws until SetData has run.
        if (handler == null) return NoHandler;
        // Only the slot deck is tested for being empty; an index into the hand goes on to the
        // handler as it is.
        if (isFromSlotDeck && ownPlayer.IsSlotDeckEmpty()) return GameOPResultCode.BattleCard_NoCardInSlotDeck;
        return handler.SellCardFromHands(cardIndex, out _, isFromSlotDeck);
    }

    public GameOPResultCode chooseDirectionPlayerInput(EDirection direction) =>
        handler?.chooseDirectionPlayerInput(direction, out _) ?? NoHandler;

    public GameOPResultCode UseCard(UsingCardInput input) => handler?.UseCard(input, out _) ?? NoHandler;

    public GameOPResultCode UseActiveSkill(UsingCardInput input) => handler?.UseActiveSkill(input, out _) ?? NoHandler;

    /// <param name="wonderType"><c>Empty</c> declines the offer.</param>
    public GameOPResultCode buildWonder(int wonderIndex, EWonderType wonderType, int level) =>
        handler?.buildWonder(wonderIndex, wonderType, level, out _) ?? NoHandler;

    public GameOPResultCode Concede(int concederIndex, EConcedeAction action) =>
        handler?.Concede(concederIndex, action, out _) ?? NoHandler;

    public GameOPResultCode LeaveRoom(int playerIndex) => handler?.LeaveRoom(playerIndex, out _) ?? NoHandler;

    public GameOPResultCode Discard(int cardIndex, bool isFromSlotDeck)
    {
        if (handler == null) return NoHandler;
        // The handler's Discard builds its action whatever controllerState is, so a refusal comes
        // from here or from the controller's check.
        if (isFromSlotDeck && ownPlayer.IsSlotDeckEmpty()) return GameOPResultCode.BattleCard_NoCardInSlotDeck;
        return handler.Discard(cardIndex, out _, isFromSlotDeck);
    }

    public GameOPResultCode BuyIngredient(
        EGuildBossFightIngredientType ingredientType, int accquireAmount, int requireMana, bool buyOrNot) =>
        handler?.buyIngredient(ingredientType, accquireAmount, requireMana, buyOrNot, out _) ?? NoHandler;

    public GameOPResultCode ChooseBless(string bless) => handler?.ChooseBless(bless, out _) ?? NoHandler;

    public void ChooseDirection(EDirection direction)
    {
        // The result code is dropped, so the caller isn't told of a refusal. An accepted answer
        // sets controllerState to Running, which makes a repeated call do nothing unless a new
        // question has arrived.
        if (controllerState == EBattleModelState.AcceptDirectionAction) handler?.chooseDirectionPlayerInput(direction, out _);
    }

    public void chooseRandomDirection(List<EDirection> directions)
    {
        // Leaves before drawing, so no element is picked from the list while no direction is being
        // asked for.
        if (controllerState != EBattleModelState.AcceptDirectionAction) return;
        ChooseDirection(RandomGenerator.GetRandomOneElementFromList(directions));
    }
}

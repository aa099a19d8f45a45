/*
 * Discards one card from a player's hand or slot deck. Execute puts the model into AcceptDiscard
 * and gives the card up, and Undo restores both the state and the card.
 */
namespace ZarnGame;

public class DiscardDA : DisplayActionBase
{
    public int casterIndex = -1;
    public int targetIndex = -1;
    public int targetCardIndex = -1;
    public AbstractZarnCardBase? sellCard;
    public bool isFromSlotDeck;
    public AbstractZarnCardBase? storedCard;
    public EBattleModelState storedState;

    /// <summary>
    /// The caster is the player who loses the card; targetIndex is not set here and stays -1.
    /// </summary>
    public DiscardDA(int casterIndex, int targetCardIndex, bool isFromSlotDeck)
    {
        this.casterIndex = casterIndex;
        this.targetCardIndex = targetCardIndex;
        this.isFromSlotDeck = isFromSlotDeck;
    }

    public override bool isInterruptAction => true;

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, casterIndex);
        // Has to be read before the next line overwrites it, since Undo returns to this state.
        storedState = model.modelState;
        model.modelState = EBattleModelState.AcceptDiscard;
        storedCard = player.GiveUpCard(targetCardIndex, isFromSlotDeck, ECardEnterDiscardReason.Others, model.turnCount);
    }

    public override void Undo(BattleModel model)
    {
        model.modelState = storedState;
        model.players[casterIndex].TakeCardBack(storedCard, isFromSlotDeck);
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();
}

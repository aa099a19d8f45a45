/*
 * Takes one card away from a player's hand or slot deck. Execute keeps the card that GiveUpCard
 * returns, and Undo gives it back to the same pile and the same end, so the pile flags must not
 * change in between.
 */
namespace ZarnGame;

public class LoseCardDA : DisplayActionBase
{
    public int playerIndex = -1;
    /// <summary>
    /// GainOneCardDA passes 0 together with isFromBottom, while RobOneCardFromTargetSlotDeckTopDA
    /// passes the card's controlIndex.
    /// </summary>
    public int targetCardIndex = -1;
    public AbstractZarnCardBase? loseCardRuntime;
    public bool isFromSlotDeck;
    public bool isFromBottom;
    public ECardLoseType cardLoseType;

    public LoseCardDA(int playerIndex, int targetCardIndex, ECardLoseType cardLoseType, bool isFromSlotDeck, bool isFromBottom)
    {
        this.playerIndex = playerIndex;
        this.targetCardIndex = targetCardIndex;
        this.cardLoseType = cardLoseType;
        this.isFromSlotDeck = isFromSlotDeck;
        this.isFromBottom = isFromBottom;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        // The model gets the reason Others whatever cardLoseType says.
        loseCardRuntime = this.FindPlayer(model, playerIndex)
            .GiveUpCard(targetCardIndex, isFromSlotDeck, ECardEnterDiscardReason.Others, model.turnCount, isFromBottom);
    }

    public override void Undo(BattleModel model) =>
        model.players[playerIndex].TakeCardBack(loseCardRuntime, isFromSlotDeck, isFromBottom);

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, card = {loseCardRuntime}]";
}

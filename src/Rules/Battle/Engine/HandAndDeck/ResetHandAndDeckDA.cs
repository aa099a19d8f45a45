namespace ZarnGame;

/// <summary>Replaces all piles by new cards, given as (id, level).</summary>
public class ResetHandAndDeckDA : DisplayActionBase
{
    public int playerIndex = -1;
    public List<MorviaTuple<int, int>> deckCards;
    public int drawToHandCards = 4;
    public List<MorviaTuple<int, int>> slotCards;
    public List<AbstractZarnCardBase>? storedOriginList;
    public List<AbstractZarnCardBase>? storedDeck;
    public List<AbstractZarnCardBase>? storedHands;
    public int storedHandsCount;
    public List<AbstractZarnCardBase>? storedSlotDeck;

    public ResetHandAndDeckDA(
        int playerIndex, List<MorviaTuple<int, int>> deckCards, int drawToHandCards, List<MorviaTuple<int, int>> slotCards)
    {
        this.playerIndex = playerIndex;
        this.deckCards = deckCards;
        this.drawToHandCards = drawToHandCards;
        this.slotCards = slotCards;
    }

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override DisplayActionBase SelfCopy() => ShallowCopy();
}

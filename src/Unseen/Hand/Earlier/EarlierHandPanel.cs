using Engine;

namespace ZarnGame.Unseen;

/// <summary>What the two earlier forms of the hand share: a pool of <see cref="BattleCard"/> widgets, and the deck's top card.</summary>
public abstract class EarlierHandPanel : HandPanelBase
{
    [Part] public SceneObject battleCardPre = null!;
    [Part] public BattleCard deckTopCard = null!;
    [Part] public SceneObject emptyDeckObj = null!;

    /// <summary>By control index.</summary>
    [NotCopied] public readonly SortedList<int, BattleCard> currentHandCards = [];
    [NotCopied] private readonly Queue<BattleCard> pool = new();

    /// <summary>These hands ignore the battle's animation speed.</summary>
    protected override float Speed => 1;

    public virtual void InitOnce()
    {
        for (var i = 0; i < GameDefinitions.Instance.BATTLE_CARDS_OBJECT_COUNT; i++) BackToPool(MakeCard());
    }

    public virtual void Init()
    {
        ForceClearHand();
        cardReleasePoints.Clear();
    }

    public void OnGameOver()
    {
        emptyDeckObj.Active = true;
        ForceClearHand();
    }

    public virtual void ForceClearHand()
    {
        foreach (var widget in currentHandCards.Values) BackToPool(widget);
        currentHandCards.Clear();
    }

    /// <param name="card"><c>null</c> if the deck is empty.</param>
    public void RefreshDeckTopCard(AbstractZarnCardBase? card)
    {
        deckTopCard.SetData(OwnPlayer, card, EBattleCard1Type.Deck);
        deckTopCard.RefreshMana(OwnPlayer.currentMana);
        emptyDeckObj.Active = card is null;
    }

    protected override object Pause(float seconds) => Wait.Seconds(seconds);

    /// <summary>Gives each card a widget. A card played in this turn leaves at once, before the battle has confirmed it.</summary>
    protected void CalculateCards(IEnumerable<AbstractZarnCardBase> hand)
    {
        var cards = hand.Where(card => !Panel.cardIdxUsedThisTurn.Contains(card.controlIndex)).ToDictionary(static card => card.controlIndex);
        foreach (var gone in currentHandCards.Keys.Except(cards.Keys).ToList())
        {
            BackToPool(currentHandCards[gone]);
            currentHandCards.Remove(gone);
        }
        foreach (var index in cards.Keys.Except(currentHandCards.Keys).ToList())
        {
            var widget = currentHandCards[index] = pool.TryDequeue(out var pooled) ? pooled : MakeCard();
            widget.ShowCard_GlobalPos(deckTopCard.Transform.Position);
            widget.SetData(OwnPlayer, cards[index], EBattleCard1Type.Hand);
        }
        foreach (var widget in currentHandCards.Values) widget.RefreshMana(OwnPlayer.currentMana);
    }

    /// <summary>Sends a card to its place in the fan, over its left neighbour.</summary>
    protected void Place(BattleCard widget, int place, bool fadesIn = false)
    {
        var (position, angles) = (handCalculator.GetPosition(place), handCalculator.GetAngle(place));
        widget.BackToParent();
        widget.SavePosAndAng(position, angles);
        if (fadesIn) widget.FadeIn(position, angles);
        else widget.MoveTo(position, angles);
        widget.currentSeq = widget.nextSeq = place;
        widget.Transform.SetAsLastSibling();
    }

    private void BackToPool(BattleCard widget)
    {
        widget.SetData(null, null, EBattleCard1Type.None);
        widget.HideCard();
        pool.Enqueue(widget);
    }

    private BattleCard MakeCard()
    {
        var widget = SceneObject.Instantiate(battleCardPre, container!.Transform).GetComponent<BattleCard>()!;
        widget.Object.Active = true;
        Panel.InitBattleCard(widget, container);
        return widget;
    }
}

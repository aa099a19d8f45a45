using Engine;

namespace ZarnGame.Battle;

/// <summary>The cards found on the board, as one card of the fan: the first can be played, the next one looks out behind it.</summary>
public class SlotDeckHandCard : Component
{
    [Part] public SceneObject container = null!;
    [Part] public SceneObject battleCardPre = null!;

    /// <summary>Seen behind the card while there are more.</summary>
    public SceneObject? cardbacks;
    [NotCopied] public NextGenerationBattleCard slotDeckTopCard = null!;
    [NotCopied] public NextGenerationBattleCard slotDeckSecondCard = null!;
    [NotCopied] public int currentSeq = -1;
    [NotCopied] public int nextSeq = -1;
    [NotCopied] public Action? Del_OnClick_ShowSlotDeck;
    [NotCopied] private IReadOnlyList<AbstractZarnCardBase> slotDeck = [];

    /// <param name="setUp">Binds a card's gestures; gets the card and its home.</param>
    /// <param name="showSlotDeck">What the button does.</param>
    public void Init(Action<BattleCardBehaviourBase, SceneObject?> setUp, Action showSlotDeck)
    {
        Del_OnClick_ShowSlotDeck = showSlotDeck;
        slotDeckSecondCard = MakeCard();
        // It can't be played yet, so it is grey and never glows.
        slotDeckSecondCard._usableFrame = null;
        slotDeckSecondCard.Del_OnPointerUp = static _ =>
            OverlapUIManager.Instance.ShowErrorMessage(GameOPResultCode.BattleCard_CardIsNotOnTheTopOfTheSlotDeck);
        // It looks out at the side: above the hand lie the board's lowest slots.
        slotDeckSecondCard.SavePosAndAng(new(-32, 0, 0), new(0, 0, 6));
        slotDeckTopCard = MakeCard();
        setUp(slotDeckTopCard, container);
        slotDeckTopCard.Transform.SetAsLastSibling();
        container.Active = false;
    }

    public bool ShouldShow() => slotDeck.Count > 0;

    /// <param name="usedIndices">Control indices of cards that were played this turn already.</param>
    public void SetCard(PlayerBase? player, IReadOnlyList<AbstractZarnCardBase> cards, ICollection<int> usedIndices)
    {
        slotDeck = player is null ? [] : cards;
        var first = 0;
        while (first < slotDeck.Count && usedIndices.Contains(slotDeck[first].controlIndex)) first++;
        container.Active = first < slotDeck.Count;
        SetTopCard(player, slotDeck.ElementAtOrDefault(first));
        var second = slotDeck.ElementAtOrDefault(first + 1);
        Show(slotDeckSecondCard, player, second);
        slotDeckSecondCard.SetGray(true);
        slotDeckSecondCard.SetRaycastTarget(second is not null);
        if (cardbacks != null) cardbacks.Active = second is not null;
    }

    public void TakePlace(HandCalculator fan, int place)
    {
        Transform.Position = fan.GetPosition(place);
        Transform.LocalEulerAngles = fan.GetAngle(place);
        if (!slotDeckTopCard.isDragging) slotDeckTopCard.ResetPosition();
        currentSeq = nextSeq = place;
    }

    public void OnClick_ShowSlotDeck() => Del_OnClick_ShowSlotDeck?.Invoke();

    private void SetTopCard(PlayerBase? player, AbstractZarnCardBase? card)
    {
        if (player is null || card is null)
        {
            Show(slotDeckTopCard, null, null);
            return;
        }
        slotDeckTopCard.SetData(player, card, EBattleCard1Type.SlotDeckTopCard);
        var isNext = player.GetSlotDeckFirstCard() is { } next && next.controlIndex == card.controlIndex;
        slotDeckTopCard.SetGray(!isNext);
        if (isNext) slotDeckTopCard.SetUsableFrame(true, player);
        if (!slotDeckTopCard.isDragging)
        {
            slotDeckTopCard.BackToParent();
            slotDeckTopCard.ResetPosition();
            slotDeckTopCard.ShowCard();
        }
        slotDeckTopCard.SetRaycastTarget(isNext && !slotDeckTopCard.IsPickedUp);
    }

    private static void Show(NextGenerationBattleCard widget, PlayerBase? player, AbstractZarnCardBase? card)
    {
        if (player is null || card is null)
        {
            widget.SetData(null, null, EBattleCard1Type.None);
            widget.HideCard();
            return;
        }
        widget.SetData(player, card, EBattleCard1Type.SlotDeckTopCard);
        widget.ResetPosition();
        widget.ShowCard();
    }

    private NextGenerationBattleCard MakeCard()
    {
        var widget = SceneObject.Instantiate(battleCardPre, container.Transform).GetComponent<NextGenerationBattleCard>()!;
        widget.Object.Active = true;
        widget.holderInFan = Transform;
        widget.HideCard();
        return widget;
    }
}

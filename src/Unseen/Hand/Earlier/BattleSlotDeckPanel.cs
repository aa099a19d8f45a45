using Engine;

namespace ZarnGame.Unseen;

/// <summary>The cards found on the board as a pile of their own, beside the first form of the hand.</summary>
public class BattleSlotDeckPanel : UIPanelBase
{
    [NotCopied] public BattleInputPanel1 inputPanel = null!;
    [Part] public SceneObject slotDeckTopCardContainer = null!;
    [Part] public BattleCard slotDeckTopCard = null!;

    /// <summary>The list of the cards under the top one.</summary>
    [Part] public SceneObject slotDeck = null!;
    [Part] public List<BattleCard> slotDeckCards = [];
    [Part] public Text countText = null!;
    [Part] public SceneObject trashCanPanel = null!;
    [Part] public Image noCardImage = null!;

    /// <param name="cardOperationCallBack">Binds the top card's gestures; gets the card and its home.</param>
    public void InitOnce(Action<BattleCardBehaviourBase, SceneObject?> cardOperationCallBack)
    {
        cardOperationCallBack(slotDeckTopCard, slotDeckTopCardContainer);
        slotDeckTopCard.Del_OnPointerDown += _ => HideDeck();
        slotDeckTopCard.Del_BeginDragging += _ => HideDeck();
    }

    public void Init() => RefreshDeckCards([]);

    /// <summary>The first card that wasn't played in this turn lies on top.</summary>
    public void RefreshDeckCards(IEnumerable<AbstractZarnCardBase> cards)
    {
        HideDeck();
        var left = cards.SkipWhile(card => inputPanel.slotCardIdxUsedThisTurn.Contains(card.controlIndex)).ToList();
        var (top, player) = (left.FirstOrDefault(), left.Count > 0 ? inputPanel.Executor.ownPlayer : null);
        var isInUse = top is not null && inputPanel.currentUsingCard == slotDeckTopCard;
        // The battle may not have confirmed the card before it yet.
        var isPlayable = top is not null && player?.GetSlotDeckFirstCard()?.controlIndex == top.controlIndex;

        slotDeckTopCard.BackToParent();
        slotDeckTopCard.SetData(player, top, top is null ? EBattleCard1Type.None : EBattleCard1Type.SlotDeckDeckCard);
        slotDeckTopCard.ShowCard_LocalPos(default);
        slotDeckTopCard.SetGray(!isPlayable);
        slotDeckTopCard.SetRaycastTarget(isPlayable && !isInUse);
        slotDeckTopCard.Trigger_Using(isInUse);
        trashCanPanel.Active = isInUse;
        noCardImage.Object.Active = top is null;
        SlotDeckList.Show(slotDeckCards, countText, player, [.. left.Skip(1)]);
    }

    public void HideDeck() => slotDeck.Active = false;

    public void OnClick_ToggleDeck() => slotDeck.Active = !slotDeck.Active;

    public void SetTrashCan(bool isOpen) => CardLooks.OpenTrashCan(trashCanPanel, isOpen);

    public void WhenTimesUp() => trashCanPanel.Active = false;

    public void OnGameOver()
    {
        RefreshDeckCards([]);
        SetTrashCan(false);
    }
}

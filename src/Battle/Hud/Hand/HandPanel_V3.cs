using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>The own player's hand: a fan of cards with the skill and the slot deck's top card in it, and beside it the deck and the mana.</summary>
public partial class HandPanel_V3 : HandPanelBase
{
    /// <summary>The pattern of a card of the hand.</summary>
    [Part] public SceneObject battleCardPre = null!;

    /// <summary>Holds the cards.</summary>
    [Part] public SceneObject _cardRootTransform = null!;

    /// <summary>Where a new card is first seen.</summary>
    [Part] public Transform _cardStratTransform = null!;
    [NotCopied] public CanvasGroup canvasGroup = null!;
    [Part] public SlotDeckHandCard slotDeckHandCard = null!;
    [Part] public BattleActiveSkillCard activeSkillCard = null!;

    // The deck, and the mana
    public SceneObject? nextCardObj;
    public CardInfoDisplay? _nextCardDisplay;
    [Part] public NextGenerationBattleCard deckTopCard = null!;
    public SceneObject? emptyDeckObj;
    public UI_ScrollingNumber? _manaText;
    public Text? _manaGainText;

    /// <summary>Where a card is thrown away.</summary>
    public SceneObject? trashCanPanel;

    /// <summary>By their control indices.</summary>
    [NotCopied] public readonly SortedList<int, NextGenerationBattleCard> currentHandCards = [];
    [NotCopied] private readonly Queue<NextGenerationBattleCard> pool = new();

    /// <summary>Where the mana that is gained flies to.</summary>
    public Vector3 ManaGainTextPos => _manaGainText != null ? _manaGainText.Transform.Position : Vector3.Zero;

    /// <summary>Once, when the battle screen is first shown.</summary>
    public void InitOnce()
    {
        battleCardPre.Active = false;
        for (var i = 0; i < GameDefinitions.Instance.BATTLE_CARDS_OBJECT_COUNT; i++) BackToPool(MakeCard());
        slotDeckHandCard.Init(Panel.InitBattleCard, OnClick_Toggle_SlotDeckDetail);
        Panel.InitBattleCard(activeSkillCard, _cardRootTransform);
        activeSkillCard.HideCard();
        foreach (var widget in slotDeckCards.Append<BattleCardBehaviourBase>(deckTopCard)) widget.Del_OnPointerDown = Panel.PressCard;
        // The deck's card can't be played yet, so it never glows.
        deckTopCard._usableFrame = null;
        deckTopCard.Del_OnPointerUp = widget =>
        {
            if (!KestrandeStateBase.isKestrandeHolding) OnClick_NextCard(widget);
        };
    }

    /// <summary>Before each battle.</summary>
    public void Init()
    {
        ClearHand();
        cardReleasePoints.Clear();
        DicewrightActivehasPlayerStart = false;
        _cacheMana = 0;
        if (_manaText != null) _manaText.SetNumberForce(0);
        if (_manaGainText != null) _manaGainText.Content = "";
        CardLooks.Show(slotDeckObj, false);
        CardLooks.Show(magnifierAndSlotPanel, false);
        CardLooks.Show(trashCanPanel, false);
        CardLooks.Show(nextCardObj, false);
    }

    public void OnGameOver()
    {
        CardLooks.Show(emptyDeckObj, true);
        ClearHand();
    }

    public void SetShowHide(bool isShown)
    {
        canvasGroup.Alpha = isShown ? 1 : 0;
        canvasGroup.Interactable = canvasGroup.BlocksHits = isShown;
        CardLooks.Show(magnifierAndSlotPanel, isShown && Panel.inputExecutor is { ownPlayer.slotDeck.deck.Count: > 1 });
        _cardRootTransform.Active = isShown;
        if (!isShown) CardLooks.Show(slotDeckObj, false);
    }

    /// <summary>Something in the hand is worth playing with the mana that there is.</summary>
    public bool HaveRecommandUseHandCard()
    {
        if (Panel.inputExecutor is not { } executor) return false;
        var player = executor.ownPlayer;
        return currentHandCards.Values.Any(widget => widget.card is { } card && widget.IsRecommandToUseThisCard(player.currentMana >= card.GetCost(), player))
            || activeSkillCard.IsRecommandToUseThisCard(player.activeSkillCard is { IsSkillUsable: true }, player);
    }

    /// <summary>The battle has refused the card: it comes back into the hand.</summary>
    public void ResetCardWhenFailUsing(UseCardPIAction failed)
    {
        if (currentHandCards.TryGetValue(failed.useCardInput.controlIndex, out var widget)) ComeBack(widget);
    }

    /// <summary>The battle has accepted a card. It leaves the hand when that is shown.</summary>
    public void RemovePendingUsedCardFromSet(bool isFromDeck, int controlIndex) { }

    public void SetTrashCan(bool isOpen) => CardLooks.OpenTrashCan(trashCanPanel, isOpen);

    public void ShakeHandCards(int controlIndex)
    {
        if (currentHandCards.TryGetValue(controlIndex, out var widget)) widget.Swing();
    }

    public void ShakeSkillCard() => activeSkillCard.Swing();

    /// <summary>Marks the cards that a lesson allows.</summary>
    public void ShowForceCard(List<int>? handCardIds, List<int>? slotCardIds)
    {
        CardLooks.Show(Panel.forceCardMask, true);
        if (handCardIds is not null) MarkForced(currentHandCards.Values, handCardIds);
        if (slotCardIds is not null) MarkForced([slotDeckHandCard.slotDeckTopCard], slotCardIds);
    }

    public void StopShowForceCard()
    {
        CardLooks.Show(Panel.forceCardMask, false);
        foreach (var widget in currentHandCards.Values) widget.SetForceCardHint(false);
        if (slotDeckHandCard.slotDeckTopCard is { } top) top.SetForceCardHint(false);
    }

    /// <summary>The player may act, and sees what is worth playing.</summary>
    public void ShowUsableFrames()
    {
        foreach (var widget in CardsFromTheLeft) widget.ShowUsableFrame();
    }

    /// <summary>The next card can only be looked at.</summary>
    public void OnClick_NextCard(BattleCardBehaviourBase card) =>
        OverlapUIManager.Instance.ShowErrorMessage(GameOPResultCode.Battle_NextCardClickError);

    protected override void OnCreated()
    {
        canvasGroup = GetComponent<CanvasGroup>()!;
        EventSystem<SetUsableEvent>.Instance.RegisterListener(ForceSetCardUsable);
    }

    protected override void OnDestroyed() => EventSystem<SetUsableEvent>.Instance.UnregisterListener(ForceSetCardUsable);

    private void ForceSetCardUsable(SetUsableEvent change)
    {
        foreach (var widget in currentHandCards.Values) widget.SetUsableState(change.IsUsable);
        activeSkillCard.SetUsableState(change.IsUsable);
        slotDeckHandCard.slotDeckTopCard.SetUsableState(change.IsUsable);
    }

    private static void MarkForced(IEnumerable<NextGenerationBattleCard?> widgets, List<int> ids)
    {
        foreach (var widget in widgets)
        {
            if (widget is { card.cardBaseExcel: { } row } && ids.Contains(row.id)) widget.SetForceCardHint(true);
        }
    }

    private void ClearHand()
    {
        foreach (var widget in currentHandCards.Values) BackToPool(widget);
        currentHandCards.Clear();
        slotDeckHandCard.SetCard(null, [], []);
        activeSkillCard.HideCard();
    }

    private void BackToPool(NextGenerationBattleCard widget)
    {
        _dealer.LetGo(widget);
        widget.SetData(null, null, EBattleCard1Type.None);
        widget.HideCard();
        pool.Enqueue(widget);
    }

    private NextGenerationBattleCard GetPooledInstance(Vector3 position)
    {
        if (!pool.TryDequeue(out var widget)) widget = MakeCard();
        widget.ShowCard_GlobalPos(position);
        return widget;
    }

    private NextGenerationBattleCard MakeCard()
    {
        var widget = SceneObject.Instantiate(battleCardPre, _cardRootTransform.Transform).GetComponent<NextGenerationBattleCard>()!;
        widget.Object.Active = true;
        Panel.InitBattleCard(widget, _cardRootTransform);
        return widget;
    }

    /// <summary>Tells the whole hand whether it can be played now.</summary>
    public sealed record SetUsableEvent(bool IsUsable);
}

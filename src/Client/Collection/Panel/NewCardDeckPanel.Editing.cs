using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

// The edited deck: its hero, its cards and the deck rules. The rows are the only record of the cards; all totals are computed from them.
public partial class NewCardDeckPanel
{
    private const string NewDeckName = "NewDeck";

    [Part] public DeckTitlePanel DeckNameText = null!;
    [Part] private SceneObject singleDeckPanel = null!;

    /// <summary>All of the editor that is out of use while the hero is chosen.</summary>
    [Part] private CanvasGroup editControls = null!;
    [Part] private Text editHint = null!;
    [Part] private ScrollView cardColumnScroll = null!;
    [Part] private RectTransform cardColumn = null!;
    [Part] private Animator cardColumnAnimator = null!;
    [Part] private DraggableObjectDeleteCard deckCardPrefab = null!;
    [Part] private SceneObject emptyCardPrefab = null!;
    [Part] private Text countText = null!;
    [Part] private Text costText = null!;
    [Part] private Text lifeText = null!;
    [Part] private ButtonAnimationComponent shareButton = null!;

    [NotCopied] private readonly List<SceneObject> listOfEmptyCard = [];

    /// <summary>The stored deck that is being edited; <c>null</c> for a new deck or a copy.</summary>
    [NotCopied] private DeckDBEntity? currentDeck;

    /// <summary>Going back from the choice of a hero returns to the editor; otherwise it drops the new deck.</summary>
    private bool BeforeChoosePageIsEdit;

    public int MIN_CARD_AMOUNT { get; private set; }

    public int MAX_CARD_AMOUNT { get; private set; }

    [field: NotCopied]
    public List<DraggableObjectDeleteCard> currentCardObjects { get; } = [];

    public List<int> currentCards => currentCardObjects.ConvertAll(row => row.myController.cardExcel.id);

    /// <summary>The cards that go well with the edited deck's hero.</summary>
    [field: NotCopied]
    public HashSet<int> RecommendedCards { get; private set; } = [];

    /// <summary>The deck as it is shared: the hero first, then the cards.</summary>
    public List<DeckCard> currentCardForSubPanel =>
    [
        .. currentCards.Prepend(DeckNameText.CharID).Select(id => new DeckCard
        {
            cardID = id,
            cardLevel = playerData.playerCard?.GetValueOrDefault(id)?.CardLevel ?? NewCardController.LowestLevelOf(id),
        }),
    ];

    private IEnumerable<NewCardController> CardsInDeck => currentCardObjects.Select(row => row.myController);

    public void EditDeck(DeckDBEntity deck)
    {
        if (Defer(() => EditDeck(deck))) return;
        LoadDeck(deck, stored: deck);
        SetToEditDeckState();
    }

    public void OnClick_AddNewDeck()
    {
        LoadDeck(new DeckDBEntity { Key = DeckDBEntity.NewDeckKey, DeckName = NewDeckName, deckType = currentDeckType }, stored: null);
        SetToChooseCharState();
    }

    public void ChangeCharButton() => SetToChooseCharState();

    public void FinishChooseChar(int charID)
    {
        DeckNameText.Set(charID);
        SetToEditDeckState();
    }

    public void OnClick_BackFromChooseChar()
    {
        if (BeforeChoosePageIsEdit) SetToEditDeckState();
        else CancelEdit();
    }

    /// <summary>The size of the deck is no reason: it may be too long until it is saved.</summary>
    public CantDragCardReason CheckCardAllowInDeck(NewCardController card) =>
        panelState == CardDeckPanelState.EditDeck ? CheckLimits(card) : CantDragCardReason.NotEditDeckMode;

    /// <summary>How many more copies of the card the deck may take.</summary>
    public int GetRemainNumber(NewCardController card) =>
        (RarityOf(card)?.singleCardAllowInDeck ?? 0) - CardsInDeck.Count(other => other.cardExcel.id == card.cardExcel.id);

    public bool IsCardAmountInDeckValid() => currentCardObjects.Count >= MIN_CARD_AMOUNT && currentCardObjects.Count <= MAX_CARD_AMOUNT;

    /// <summary>Adds the card at the end, or tells the player which rule forbids it.</summary>
    public void TryAppendCard(NewCardController card)
    {
        switch (CheckCardAllowInDeck(card))
        {
            case CantDragCardReason.OK:
                AddCardToDeck(currentCardObjects.Count - 1, card);
                if (currentCardObjects.Count > MIN_CARD_AMOUNT) ScrollCardColumn(0);
                break;
            case CantDragCardReason.ExceedSingleCardCapacity:
                Screens.ShowErrorMessage(GameOPResultCode.ExceedSingleCardInDeckError, 1.5f);
                break;
            case CantDragCardReason.ExceedSingleCategoryCapacity:
                Screens.ShowErrorMessage(GameOPResultCode.ExceedRarityCardInDeckError, 1.5f);
                break;
        }
    }

    /// <param name="index">The card goes after this index; -1 puts it first.</param>
    public void AddCardToDeck(int index, NewCardController newCard)
    {
        InsertRow(index + 1, newCard);
        AudioManager.Instance.PlaySound(SoundEvent.TabClick);
        CheckAndChangeInteractable();
    }

    /// <summary>The rows stay and the cards below move up, so that a row's button removes one card after another.</summary>
    public void RemoveCardFromDeck(int index)
    {
        if (index < 0) return;
        for (var i = index + 1; i < currentCardObjects.Count; i++) currentCardObjects[i - 1].Init(currentCardObjects[i].myController, this);
        DestroyRow(currentCardObjects[^1]);
        currentCardObjects.RemoveAt(currentCardObjects.Count - 1);
        CheckAndChangeInteractable();
    }

    /// <param name="target">The card goes after the one that now has this index; -1 puts it first.</param>
    public void MoveCardToNewPlace(int index, int target)
    {
        var place = target < index ? target + 1 : target;
        var row = currentCardObjects[index];
        currentCardObjects.RemoveAt(index);
        currentCardObjects.Insert(place, row);
        row.Transform.SiblingIndex = place;
    }

    private static CardRarityExcelEntity? RarityOf(NewCardController card) => CardRarityExcelManager.Instance.GetDataByRarity(card.cardExcel.rarityType);

    /// <summary>The object lives until the end of the frame, so it is moved out of the way of the other rows' indexes.</summary>
    private static void DestroyRow(DraggableObjectDeleteCard row)
    {
        row.Object.Active = false;
        row.Transform.SetAsLastSibling();
        Destroy(row.Object);
    }

    private void LoadPlayerData()
    {
        var level = playerData.GetPlayerLevelUpExcelData();
        MIN_CARD_AMOUNT = level?.minNumberOfDeck ?? 0;
        MAX_CARD_AMOUNT = level?.maxNumberOfDeck ?? 0;
    }

    /// <summary>Fills the editor. Cards that the player doesn't own are left out.</summary>
    private void LoadDeck(DeckDBEntity deck, DeckDBEntity? stored)
    {
        currentDeck = stored;
        currentDeckType = deck.deckType;
        editorKey = playerData.playerDBEntity?.PlayerKey;
        BeforeChoosePageIsEdit = false;
        currentCardObjects.ForEach(DestroyRow);
        currentCardObjects.Clear();
        DeckNameText.Set(deck);
        DeckNameText.inputField.ReSetFirsyChangeFlag();
        foreach (var slot in deck.GetCardsList())
        {
            if (ownedCards.TryGetValue(slot.CardId, out var card)) InsertRow(currentCardObjects.Count, card);
            else if (slot.excelData is { IsLockedCard: true }) InsertRow(currentCardObjects.Count, NewCardController.Preview(slot.CardId));
        }
        cardColumnScroll.VerticalPosition = 1;
    }

    private void InsertRow(int index, NewCardController card)
    {
        var row = SceneObject.Instantiate(deckCardPrefab, cardColumn);
        row.Object.Active = true;
        row.Transform.SiblingIndex = index;
        row.Init(card, this);
        currentCardObjects.Insert(index, row);
    }

    private CantDragCardReason CheckLimits(NewCardController card)
    {
        if (GetRemainNumber(card) <= 0) return CantDragCardReason.ExceedSingleCardCapacity;
        var ofRarity = CardsInDeck.Count(other => other.cardExcel.rarityType == card.cardExcel.rarityType);
        return ofRarity >= RarityOf(card)!.allCardAllowInDeck ? CantDragCardReason.ExceedSingleCategoryCapacity : CantDragCardReason.OK;
    }

    private void SetToEditDeckState()
    {
        BeforeChoosePageIsEdit = true;
        RecommendedCards = CardRecommendExcelManager.Instance.GetRecommendCardSet(DeckNameText.CharID);
        EnterState(CardDeckPanelState.EditDeck);
        skinSetup.SetSkin(currentDeckType);
        ShowList(isCards: true, CardDeckController.SamePage);
        Play(cardColumnAnimator, "Pop");
    }

    private void SetToChooseCharState()
    {
        ResetFilter();
        EnterState(CardDeckPanelState.ChooseChar);
        ShowList(isCards: false, 0);
        UpdateDeckInfo();
    }

    /// <summary>Updates all that depends on the deck's cards.</summary>
    private void CheckAndChangeInteractable()
    {
        if (panelState != CardDeckPanelState.EditDeck) return;
        foreach (var tile in pageOfAllCardList.ShownTiles.Cast<CreatePrefabWhilePressAndMove>()) tile.SetRemainNumberText(GetRemainNumber(tile.myController));
        UpdateDeckInfo();
    }

    private void UpdateDeckInfo()
    {
        var count = currentCardObjects.Count;
        while (listOfEmptyCard.Count < MIN_CARD_AMOUNT) listOfEmptyCard.Add(SceneObject.Instantiate(emptyCardPrefab, cardColumn));
        foreach (var (index, placeholder) in listOfEmptyCard.Index()) placeholder.Active = index >= count && index < MIN_CARD_AMOUNT;
        countText.Content = $"{count} / {MAX_CARD_AMOUNT}";
        countText.Color = IsCardAmountInDeckValid() ? SKColors.White : Palette.Enemy;
        shareButton.SetInteractable(interactable: true, showInteractable: IsCardAmountInDeckValid());
        costText.Content = $"{CardsInDeck.Sum(card => card.cardLevelExcel?.manaCost)}";
        lifeText.Content = $"{DeckNameText.CharHP + CardsInDeck.Sum(card => card.cardLevelExcel?.providedHP)}";
    }

    /// <param name="position">1 is the top, 0 the bottom.</param>
    private void ScrollCardColumn(float position)
    {
        Layout.UpdateNow(cardColumn);
        cardColumnScroll.VerticalPosition = position;
    }
}

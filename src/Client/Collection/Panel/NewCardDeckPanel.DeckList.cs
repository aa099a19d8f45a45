using Engine;

namespace ZarnGame.Client;

// The list of the player's decks, and new decks from share links.
public partial class NewCardDeckPanel
{
    private const string CommonTexts = "UITextCategory";

    [Part] private SceneObject rightPart = null!;
    [Part] private SceneObject deckListPanel = null!;
    [Part] private ScrollView deckListScroll = null!;
    [Part] private Text deckListTitle = null!;
    [Part] private DeckPanelPre deckPrefab = null!;

    /// <summary>A larger tile that fills the list while there is just one deck.</summary>
    [Part] private DeckPanelPre onlyDeck = null!;
    [Part] private ButtonAnimationComponent_NewDeckPanel newDeckButton = null!;
    [NotCopied] private readonly List<DeckPanelPre> deckList = [];

    private static int MaxDecks => GameDefinitions.Instance.MAX_DECK;

    public void OnClick_PasteLink()
    {
        var link = UrlBuildAndParse.LinkIn(Object.World.Device.Clipboard);
        var links = OskraDeeplinks.Instance;
        if (UrlBuildAndParse.IsDeckURL(link))
        {
            if (!DeckPanelPre.RefusesEditing()) CreateDeckFromCopy(link);
            return;
        }
        links.onDeeplink(link);
        if (links.deepLinkType == EDeepLinkType.None)
        {
            links.ClearDeepLink();
            Screens.Tell(TextOf("NoLinkCopied"));
        }
        else links.ExecuteDeepLinkFunction();
    }

    /// <summary>Asks whether to copy a shared deck, unless the player may not edit decks yet.</summary>
    public static void OfferCopy(string question, string copyDeck)
    {
        if (!DeckPanelPre.RefusesEditing()) Screens.Ask(question, () => OpenWithCopy(copyDeck));
    }

    /// <summary>
    /// Leaves the screen that the deck was seen on. Its popups are closed, not saved: the editor leads on to the lobby's other tabs, and never
    /// back to them.
    /// </summary>
    private static void OpenWithCopy(string copyDeck)
    {
        var screens = Screens;
        if (screens.currentPopup is { } popup) screens.ClosePopupDirectly(popup.GetType(), () => OpenWithCopy(copyDeck));
        else screens.ShowPanel<NewCardDeckPanel>().CreateDeckFromCopy(copyDeck);
    }

    /// <summary>Opens the editor with as much of a shared deck as the player owns and the deck rules allow.</summary>
    public void CreateDeckFromCopy(string copyDeck)
    {
        if (Defer(() => CreateDeckFromCopy(copyDeck))) return;
        PutEditAside();
        UrlBuildAndParse.ResolveDeckURL(copyDeck, out DeckDBEntity shared);
        var heroes = CardDeckController.GetCardsByDeckType(ownedCharacters, shared.deckType);
        var isUnusable = heroes.Count == 0 || (shared.CharacterCardId == 0 && shared.CardsInDeck.Count == 0);
        if (isUnusable || DecksOf(shared.deckType).Count >= MaxDecks)
        {
            ToNormalState();
            ShowRememberedPage();
            ResumeUnfinishedDeck();
            Screens.Tell(Localizer.GetLocalization(CommonTexts, isUnusable ? "InvalidCopy" : "DeckLimitPopUpMessage"));
            return;
        }

        var hero = heroes.ContainsKey(shared.CharacterCardId) ? shared.CharacterCardId : heroes.Keys.First();
        LoadDeck(new DeckDBEntity { Key = DeckDBEntity.NewDeckKey, DeckName = NewDeckName, deckType = shared.deckType, CharacterCardId = hero }, null);
        var cards = CardDeckController.GetCardsByDeckType(ownedCards, shared.deckType);
        foreach (var slot in shared.GetCardsList())
            if (cards.TryGetValue(slot.CardId, out var card) && CheckLimits(card) == CantDragCardReason.OK) InsertRow(currentCardObjects.Count, card);
        SetToEditDeckState();
        if (currentCardObjects.Count < shared.CardsInDeck.Count || hero != shared.CharacterCardId) Screens.ShowLifeTimeMessage(TextOf("LinkIncomplete"), 2.5f);
    }

    /// <summary>The stored decks by key, then those that wait for their key.</summary>
    private List<DeckDBEntity> DecksOf(EDeckType deckType) =>
    [
        .. playerData.GetDecksByType(deckType).Values,
        .. ClientDataController.Instance.fromServerData.notVerifyDeck.Where(deck => deck.deckType == deckType),
    ];

    private void ShowDeckList(EDeckType deckType)
    {
        currentDeckType = deckType;
        rightPart.Active = true;
        skinSetup.SetSkin(deckType);
        PopulateDeckPre(deckType);
    }

    private void PopulateDeckPre(EDeckType deckType)
    {
        var decks = DecksOf(deckType);
        onlyDeck.Object.Active = decks.Count == 1;
        if (decks is [var only]) Show(onlyDeck, only);
        deckList.Fill(deckPrefab, decks.Count == 1 ? [] : decks, Show);
        deckListTitle.Content = TextOf(deckType == EDeckType.Night ? "PartyDecks" : "MyDecks", decks.Count, MaxDecks);

        var isLocked = DeckPanelPre.IsEditingLocked;
        newDeckButton.Object.Active = decks.Count < MaxDecks && playerData.playerDBEntity?.WinCount >= GameDefinitions.Instance.OPEN_ADD_DECK_BUTTON_WIN_COUNT;
        newDeckButton.SetInteractableAndGrey(!isLocked);
        CardLooks.Show(newDeckButton.LockPanel, isLocked);

        // A deck without a key would be saved a second time if it could be opened.
        void Show(DeckPanelPre tile, DeckDBEntity deck) => tile.Set(deck, deck.Key == DeckDBEntity.NewDeckKey ? null : EditDeck);
    }

    /// <summary>Scrolls to the deck that was just edited and makes its tile bounce.</summary>
    private void PlayEndOfEdit(int? deckKey)
    {
        var shown = deckList.Append(onlyDeck).Where(tile => tile.Object.Active).ToList();
        var edited = shown.FindLastIndex(tile => tile.deckDB!.Key == deckKey);
        foreach (var (index, tile) in shown.Index())
        {
            if (index == edited) tile.ShowEndFinishEditAnim();
            else tile.ShowEndFinishEditAnimNotMe();
        }
        if (edited >= 0) deckListScroll.ShowRow(shown[edited]);
    }
}

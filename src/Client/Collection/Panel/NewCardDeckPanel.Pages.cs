/*
 * Shows cards and heroes as pages of tiles, beside the decks of the current type. A tab, the sort
 * button, the filter or the toggle leads to ShowList, which records what is wanted and gives the
 * cards to Controller. OnCardSetted and OnCharSetted then ask for the page kept in
 * pageAfterSorting, and RefreshCard and RefreshChar draw the tiles of that page. currentDeckType
 * and isCardPage decide which controller, tiles and sort are used, so they must be right before a
 * list is rebuilt.
 */
using Engine;

namespace ZarnGame.Client;

// The pages of cards and heroes: tabs, sorting, filtering and paging.
public partial class NewCardDeckPanel
{
    /// <summary>
    /// Used both to cut the pages and to compute the page count, so the two agree.
    /// </summary>
    public const int CARD_AMOUNT_PER_PAGE = 8;
    private const string PageTurnedFlag = "ChangeCardPage";
    /// <summary>
    /// Key in LocalData.tempFlagTable. The value "false" makes ShowRememberedPage choose the
    /// homeland page until the player has the MentionHomeland flag; ShowList writes "true".
    /// </summary>
    internal const string CardPageTempFlag = "TutorialIsCardPage";

    /// <summary>
    /// The order is the order in which NextSortingMethod steps, and the account's settings store an
    /// index into it. Moving or inserting an entry changes what stored settings mean.
    /// </summary>
    private static readonly IReadOnlyList<CardSortingType> normalCardSortTypeList =
    [
        CardSortingType.Default, CardSortingType.Level, CardSortingType.Cost, CardSortingType.RarityUp, CardSortingType.RarityDown,
        CardSortingType.ArenaLevel, CardSortingType.Pieces, CardSortingType.canUpgrade,
    ];

    /// <summary>
    /// Has its own indexes: 2 is ArenaLevel here but Cost in the list for cards, so the two stored
    /// numbers can't be exchanged.
    /// </summary>
    private static readonly IReadOnlyList<CardSortingType> charCardSortTypeList =
        [CardSortingType.Default, CardSortingType.Level, CardSortingType.ArenaLevel, CardSortingType.Pieces, CardSortingType.canUpgrade];

    /// <summary>The page that is shown, or was shown last.</summary>
    public PageType rememberPage;

    [Part] private SceneObject tabBar = null!;
    [Part] private List<CollectionTab> tabButtonList = [];
    [Part] private CollectionTab cardTab = null!;
    [Part] private CollectionTab charTab = null!;
    [Part] private CollectionTab partyTab = null!;

    /// <summary>At most one of them is shown.</summary>
    [Part] private List<SceneObject> leftContentParentList = [];
    [Part] private TilePage pageOfAllCardList = null!;
    [Part] private TilePage pageOfAllCharList = null!;
    [Part] private MultiPlayerCardDeckPanel partySubPanel = null!;
    [Part] private NewCardDeckPanel_Filter filter = null!;
    [Part] private NewCardDeckPanel_CardGrowthInfo growthInfo = null!;
    [Part] private SceneObject filterMedals = null!;
    [Part] private SceneObject listControls = null!;
    [Part] private Text stripCaption = null!;
    [Part] private Text sortText = null!;
    [Part] private Toggle showAllToggle = null!;
    [Part] private SceneObject pageButtons = null!;
    [Part] private List<Animator> pageButtonAnimators = [];
    [Part] private Text pageText = null!;
    [Part] private SceneObject emptyPage = null!;

    [NotCopied] private CardDeckController normalDeckController = null!;
    [NotCopied] private CardDeckController partyDeckController = null!;
    [NotCopied] private List<string> nowFilterTags = [];
    private int sortingMethodCardNum;
    private int sortingMethodCharNum;

    /// <summary>The page to turn to once the list has been rebuilt.</summary>
    private int pageAfterSorting;

    /// <summary>Set by the deck lesson.</summary>
    private bool startCardsLead;

    public EDeckType currentDeckType { get; private set; }

    public bool isCardPage { get; private set; } = true;

    // The indexes come from the account's settings and may be out of range, which gives Default.
    public CardSortingType Card_CurrentSortMethod => normalCardSortTypeList.ElementAtOrDefault(sortingMethodCardNum);

    public CardSortingType Char_CurrentSortMethod => charCardSortTypeList.ElementAtOrDefault(sortingMethodCharNum);

    public int nowShowingPage => Controller.model.currentCardPage;

    public int nowShowingPageInChar => Controller.model.currentCharPage;

    /// <summary>
    /// The page numbers and the list counts are read through this property, so a change of
    /// currentDeckType switches them all at once.
    /// </summary>
    private CardDeckController Controller => currentDeckType == EDeckType.Night ? partyDeckController : normalDeckController;

    private TilePage Tiles => isCardPage ? pageOfAllCardList : pageOfAllCharList;

    /// <summary>
    /// The var pattern matches even null; it only names the value. Besides the player's own
    /// condition, at least one base card must belong to the Night type, so the party stays closed
    /// without cards for it.
    /// </summary>
    private static bool IsPartyOpen =>
        Player is var player && player.IsPartyOpen()
        && BaseCardExcelManager.Instance.GetList().Exists(row => row.rarityType.GetCardDeckType() == EDeckType.Night);

    public int GetNowPage() => isCardPage ? nowShowingPage : nowShowingPageInChar;

    public void OnClick_CardTab(int page) => OpenList(EDeckType.Normal, isCards: true, page);

    public void OnClick_CharTab(int page) => OpenList(EDeckType.Normal, isCards: false, page);

    public void ShowPartyCardPage(int page) => OpenList(EDeckType.Night, isCards: true, page);

    public void ShowNextPageData() => TurnPage(1);

    public void ShowLastPageData() => TurnPage(-1);

    public void NextSortingMethod()
    {
        // The index is stored in LocalData first, because the next two calls pass the settings on.
        if (isCardPage) LocalData.cardSortingMethod = sortingMethodCardNum = Next(normalCardSortTypeList, Card_CurrentSortMethod);
        else LocalData.charSortingMethod = sortingMethodCharNum = Next(charCardSortTypeList, Char_CurrentSortMethod);
        LocalData.SetToPlayerPref();
        ClientDataController.Instance.UpdatePlayerSettingToServer();
        // MoveStartCardsToFront sorts the whole list anew, which would hide the sort that the
        // player has just chosen.
        startCardsLead = false;
        ShowList(isCardPage, 0);

        // Counts the entries before the current one and steps on, wrapping at the end. For heroes,
        // Pieces has 3 entries before it, giving 4 (canUpgrade); from there (4 + 1) % 5 gives 0,
        // Default. A stored index out of range counts as Default, so the next is 1.
        static int Next(IReadOnlyList<CardSortingType> sorts, CardSortingType current) => (sorts.TakeWhile(sort => sort != current).Count() + 1) % sorts.Count;
    }

    public void OnValueChange_ShowAll()
    {
        if (IsOpen) ShowList(isCardPage, 0);
    }

    /// <summary>Moves the start cards to the front of the lists until the next edit ends.</summary>
    public void CreateTutorialDeck()
    {
        // Only sets the flag; the order is made when a list is next rebuilt. If the panel is
        // closed, that happens at a later ShowList.
        startCardsLead = true;
        if (IsOpen) RefreshPage();
    }

    public void OnCardSetted(EDeckType deckType, List<NewCardController> normalCards)
    {
        // Sorts in place, before the page is chosen, so that the start cards count towards the
        // first page.
        if (startCardsLead) MoveStartCardsToFront(normalCards);
        // A step of 0 with an explicit page goes to that page, whereas TurnPage passes a step of 1
        // or -1 with SamePage.
        Controller.ChangeCardPage(CARD_AMOUNT_PER_PAGE, 0, pageAfterSorting);
    }

    public void OnCharSetted(EDeckType deckType, List<NewCardController> chars)
    {
        if (startCardsLead) MoveStartCardsToFront(chars);
        Controller.ChangeCharPage(CARD_AMOUNT_PER_PAGE, 0, pageAfterSorting);
    }

    public void RefreshCard(EDeckType deckType, List<NewCardController> cardControllers, int currentPage)
    {
        // cardControllers holds just this page's cards, so the length of the whole list comes from
        // the model.
        ShowTiles(cardControllers, currentPage, Controller.model.Card.Count);
        // The new tiles need their remaining numbers, so this follows ShowTiles. It does nothing
        // unless a deck is being edited.
        CheckAndChangeInteractable();
    }

    public void RefreshChar(EDeckType deckType, List<NewCardController> cardControllers, int currentPage) =>
        ShowTiles(cardControllers, currentPage, Controller.model.Char.Count);

    private static void MoveStartCardsToFront(List<NewCardController> cards)
    {
        var startCards = GameDefinitions.Instance.StartCardList;
        // With start cards 7, 3 and a list 3, 5, 7, the places are 1, int.MaxValue and 0, giving
        // 7, 3, 5. Cards outside the start list share one place, so DefaultSort orders them;
        // List.Sort alone wouldn't keep equal items in order.
        cards.Sort((x, y) => Place(x).CompareTo(Place(y)) is var order and not 0 ? order : NewCardController.DefaultSort(x, y));

        int Place(NewCardController card) => startCards.IndexOf(card.cardExcel.id) is var index and >= 0 ? index : int.MaxValue;
    }

    private static void Play(Animator? animator, string trigger)
    {
        if (animator != null && animator.IsActiveAndEnabled) animator.SetTrigger(trigger);
    }

    private void ShowRememberedPage()
    {
        var isHomelandLesson = LocalData.tempFlagTable.GetValueOrDefault(CardPageTempFlag) == "false" && !playerData.HasFlag("MentionHomeland");
        // The lesson overrides rememberPage for this choice without changing it.
        switch (isHomelandLesson ? PageType.Homeland : rememberPage)
        {
            // The guard covers both values. While otherTab is hidden they fall through to the
            // default branch, which opens the cards unless rememberPage is Char.
            case PageType.Homeland or PageType.Emoji when otherTab.Object.Active:
                ShowOtherPage(0);
                break;
            case PageType.Wonder:
                ShowWonderPage(0);
                break;
            case PageType.Dice:
                ShowDicePage(nowDicePage);
                break;
            default:
                // A remembered party type is dropped once the party tab is hidden, as its list
                // would have no tab.
                var deckType = partyTab.Object.Active ? currentDeckType : EDeckType.Normal;
                OpenList(deckType, isCards: rememberPage != PageType.Char, CardDeckController.SamePage);
                break;
        }
    }

    /// <summary>What a tab does: shows its cards or heroes beside the decks of its type.</summary>
    private void OpenList(EDeckType deckType, bool isCards, int page)
    {
        // Tabs work in the Normal state only. The editor and the choice of a hero call ShowList
        // directly, so a tab can't pull the player out of them.
        if (Defer(() => OpenList(deckType, isCards, page)) || panelState != CardDeckPanelState.Normal) return;
        // SetChar takes no tags. Clearing them here means that the cards come back unfiltered
        // after a visit to the heroes.
        if (!isCards) ResetFilter();
        ShowDeckList(deckType);
        ClickTab(deckType == EDeckType.Night ? partyTab : isCards ? cardTab : charTab);
        // deckType isn't passed on: ShowList relies on currentDeckType, which has to be right by
        // now.
        ShowList(isCards, page);
        UpdatePageButtonHint();
    }

    /// <summary>Rebuilds the list of cards or heroes with the current sort and filter, and shows a page of it.</summary>
    private void ShowList(bool isCards, int page)
    {
        // While a party deck is edited this is false, so the editor shows the plain card list with
        // its medals and not the party's sub-panel.
        var isParty = currentDeckType == EDeckType.Night && panelState == CardDeckPanelState.Normal;
        // Must precede OpenThisLeftPanel, because Tiles depends on it.
        isCardPage = isCards;
        pageAfterSorting = page;
        rememberPage = isCards ? PageType.Card : PageType.Char;
        LocalData.tempFlagTable[CardPageTempFlag] = "true";
        // The caption gives owned heroes first, then all heroes of the deck type; cards and the
        // party have none.
        OpenThisLeftPanel(Tiles.Object, isCards || isParty ? "" : TextOf("HeroesFound", CountOfType(ownedCharacters), CountOfType(allCharacter)));
        listControls.Active = true;
        filterMedals.Active = isCards && !isParty;
        partySubPanel.Object.Active = isParty;
        partySubPanel.ToggleTab(isCards);
        filter.SetButtonInteractable(isCards);
        growthInfo.SetData(panelState, currentDeckType);
        bottomBar.Open = isCards ? "cards" : "heroes";
        sortText.Content = (isCards ? Card_CurrentSortMethod : Char_CurrentSortMethod).GetDisplayString();
        // Comes last, since the methods that take the result read pageAfterSorting and, through
        // Tiles, isCardPage. The toggle decides whether cards that the player doesn't own are
        // listed too.
        if (isCards) Controller.SetCard(showAllToggle.IsOn ? allCards : ownedCards, Card_CurrentSortMethod, nowFilterTags);
        else Controller.SetChar(showAllToggle.IsOn ? allCharacter : ownedCharacters, Char_CurrentSortMethod);

        int CountOfType(Dictionary<int, NewCardController> heroes) => CardDeckController.GetCardsByDeckType(heroes, currentDeckType).Count;
    }

    private void RefreshPage()
    {
        // Redraws in place, keeping the page number. The remaining page types are left as they
        // are.
        if (rememberPage is PageType.Card or PageType.Char) ShowList(isCardPage, CardDeckController.SamePage);
        else if (rememberPage == PageType.Dice) ShowDicePage(nowDicePage);
    }

    private void ShowTiles(List<NewCardController> cards, int page, int count)
    {
        Tiles.Show(cards, this);
        emptyPage.Active = count == 0;
        ShowPageNumber(page, count, CARD_AMOUNT_PER_PAGE);
        // Being drawn counts as being seen. The answer updates the tabs only, so the marks on
        // these tiles stay for now.
        SendSeenCardRequest(cards.ConvertAll(card => card.cardExcel.id));
    }

    private void ShowPageNumber(int page, int count, int perPage)
    {
        pageButtons.Active = count > perPage;
        // Rounds up and shows the zero-based page from 1: 17 cards at 8 per page give (17 + 7) / 8
        // = 3, so page 0 reads "1/3"; 16 cards give 2.
        pageText.Content = $"{page + 1}/{(count + perPage - 1) / perPage}";
    }

    private void TurnPage(int add)
    {
        // The buttons are hidden when everything fits on one page, so a call from elsewhere also
        // ends here.
        if (!pageButtons.Active) return;
        if (rememberPage == PageType.Dice) ShowDicePage(nowDicePage + add);
        else if (isCardPage) Controller.ChangeCardPage(CARD_AMOUNT_PER_PAGE, add, CardDeckController.SamePage);
        else Controller.ChangeCharPage(CARD_AMOUNT_PER_PAGE, add, CardDeckController.SamePage);
        // Visible page buttons imply an open page, which is why Find is expected to succeed. Play
        // accepts a missing animator.
        Play(leftContentParentList.Find(content => content.Active)!.GetComponent<Animator>(), add > 0 ? "Shift" : "ShiftBack");
        // The rest runs until the flag is set, so that later turns send no request.
        if (playerData.HasFlag(PageTurnedFlag)) return;
        new SetPlayerFlagRequestAndResponseHandler(PageTurnedFlag, "true").Send();
        UpdatePageButtonHint();
    }

    /// <summary>The page buttons wobble until the player has turned a page once.</summary>
    private void UpdatePageButtonHint()
    {
        foreach (var animator in pageButtonAnimators) Play(animator, playerData.HasFlag(PageTurnedFlag) ? "StopMove" : "Move");
    }

    private void UpdateFilterList(List<string> filterTags)
    {
        nowFilterTags = filterTags;
        // Starts at the first page, as the new list may be shorter than the old page number needs.
        ShowList(isCardPage, 0);
    }

    private void ResetFilter()
    {
        // Doesn't redraw; callers go on to ShowList, which reads the emptied tags.
        nowFilterTags = [];
        filter.Reset();
    }

    private void UpdateTabs()
    {
        partyTab.Object.Active = IsPartyOpen;
        otherTab.Object.Active = LocalData.OpenEmoteFunction && otherSubPanel.HasChoosers;
        // Must follow the lines above, because the party's hint is shown only if its tab is
        // active.
        UpdateRedHint();
    }

    private void ClickTab(CollectionTab tab)
    {
        foreach (var other in tabButtonList) other.Toggle(other == tab);
    }

    /// <param name="caption">Shown in the strip above the page.</param>
    private void OpenThisLeftPanel(SceneObject content, string caption)
    {
        foreach (var other in leftContentParentList) other.Active = other == content;
        stripCaption.Content = caption;
        // For the two lists, ShowList and ShowTiles set these controls themselves. Any other page
        // starts with them hidden, so one that needs the page buttons must show them after this
        // call.
        if (content == pageOfAllCardList.Object || content == pageOfAllCharList.Object) return;
        listControls.Active = pageButtons.Active = emptyPage.Active = growthInfo.Object.Active = false;
    }
}

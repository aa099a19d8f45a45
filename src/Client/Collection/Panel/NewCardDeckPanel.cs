using Engine;

namespace ZarnGame.Client;

/// <summary>
/// The collection and the deck editor. The left side pages through cards, heroes, wonders and dice; the right side lists the decks or shows
/// the one being edited. This file has the life cycle and the data; the other parts are named after their topics.
/// </summary>
[ScreenRole(ScreenRoles.MainTab)]
public partial class NewCardDeckPanel : UIPanelBase, IHoldsActions
{
    private const string Texts = "UICard";

    [Part] private Text titleText = null!;
    [Part] private SceneObject optionsButton = null!;
    [Part] private NewBottomBar bottomBar = null!;
    [Part] private DeckTypeSkinSetup skinSetup = null!;

    [NotCopied] private readonly Dictionary<int, NewCardController> allCards = [];
    [NotCopied] private readonly Dictionary<int, NewCardController> allCharacter = [];
    [NotCopied] private Dictionary<int, NewCardController> ownedCards = [];

    /// <summary>Only heroes that are activated.</summary>
    [NotCopied] private Dictionary<int, NewCardController> ownedCharacters = [];

    /// <summary>A page or deck that was asked for while the previous panel was still leaving.</summary>
    [NotCopied] private Action? whenShown;
    [NotCopied] private ClientDataController? data;
    private PlayerChange unseenChanges;
    private bool isBeingShown;
    private bool showPlayerDataBar;

    public CardDeckPanelState panelState
    {
        get;
        private set
        {
            field = value;
            TutorialRuntimeManager.StaticRecheckTutorial();
        }
    }

    public PlayerData playerData => Player;

    /// <summary>Rebuilding the tiles is too slow to do on every visit, and an unfinished deck lives here.</summary>
    public override bool isImportant => true;

    /// <summary>While a deck is edited.</summary>
    public bool HoldsActions => IsOpen && panelState != CardDeckPanelState.Normal;

    private static ClientLocalData LocalData => ClientDataController.Instance.clientLocalData;

    public override void OnShow()
    {
        isBeingShown = true;
        Screens.Hide(nameof(PortraitAndLevelBar));
        showPlayerDataBar = Screens.IsPanelExistAndShow<NewPlayerDataBarPanel>(EUIPanelType.Bar);
        LoadALLData();
        ResetFilter();
        PutEditAside();
        if (unfinishedDeck?.PlayerKey != playerData.playerDBEntity?.PlayerKey) unfinishedDeck = null;
        var request = whenShown;
        whenShown = null;
        ToNormalState();
        if (request != null) request();
        else if (unfinishedDeck == null) ShowRememberedPage();
        ResumeUnfinishedDeck();
        isBeingShown = false;
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        UpdatePageButtonHint();
    }

    public override void OnHide()
    {
        whenShown = null;
        if (panelState == CardDeckPanelState.Normal) return;
        PutEditAside();
        ToNormalState();
    }

    public override void OnPress_SmartphonePrev()
    {
        if (filter.IsOpen) filter.OpenClosePanel();
        else if (otherOptionPanel.Active) OnClick_CloseEdit();
        else if (draggedCard != null) draggedCard.Cancel();
        else Onclick_BackButton();
    }

    public void Onclick_BackButton()
    {
        // The next press leads elsewhere.
        IgnoreFirstPresses();
        switch (panelState)
        {
            case CardDeckPanelState.EditDeck:
                ConfirmEdit();
                break;
            case CardDeckPanelState.ChooseChar:
                OnClick_BackFromChooseChar();
                break;
            default:
                OnClick_QuitCardPanel();
                break;
        }
    }

    public void OnClick_Options() => bottomBar.OnClick_Setting();

    public void OnClick_QuitCardPanel()
    {
        rememberPage = PageType.Card;
        Screens.GoBack(this);
    }

    /// <summary>Rebuilds the view models from the player's records. Draws nothing.</summary>
    public void LoadALLData()
    {
        LoadPlayerData();
        sortingMethodCardNum = playerData.playerSetting?.cardSortingMethod ?? 0;
        sortingMethodCharNum = playerData.playerSetting?.charSortingMethod ?? 0;
        var discount = Subscription_DiscountForLevelUpCardGOP.FactorFor(playerData);
        foreach (var row in BaseCardExcelManager.Instance.GetList().Where(IsListed))
            (row.cardType == ECardType.Character ? allCharacter : allCards)[row.id] = new NewCardController(RecordOf(row.id), discount);
        ownedCards = allCards.Where(entry => entry.Value.uICardType == EUICardType.OwnedCard).ToDictionary();
        ownedCharacters = allCharacter.Where(entry => entry.Value.uICardType == EUICardType.OwnedCharacter).ToDictionary();
        unseenChanges = 0;
    }

    /// <summary>Reloads the player's cards and redraws them, keeping page and filter. <see cref="PlayerChange.Cards"/> does the same.</summary>
    public void UpdateCardInfo()
    {
        if (!IsOpen) return;
        LoadALLData();
        RefreshPage();
        if (panelState == CardDeckPanelState.Normal) PopulateDeckPre(currentDeckType);
        UpdateRedHint();
    }

    public NewCardController GetCardControllerByExcel(BaseCardExcelEntity cardExcel) => new(RecordOf(cardExcel.id));

    /// <summary>Opens the popup of any card at any level, without level-up offers.</summary>
    public static void ShowCardInfo(int cardID, int cardLv)
    {
        var card = new CardDBEntity { CardID = cardID, CardLevel = cardLv };
        if (card.cardExcel != null) CardInfoPopups.Open(new NewCardController(card), CardDeckPanelState.EditDeck);
    }

    protected override void OnCreated()
    {
        normalDeckController = new CardDeckController(new CardDeckModel(EDeckType.Normal), this);
        partyDeckController = new CardDeckController(new CardDeckModel(EDeckType.Night), this);
        filter.Init(UpdateFilterList);
        partySubPanel.SetTab(() => ShowPartyCardPage(0), () => OpenList(EDeckType.Night, isCards: false, 0));
        data = ClientDataController.Instance;
        data.Changed += OnPlayerChanged;
    }

    protected override void OnDestroyed() => data?.Changed -= OnPlayerChanged;

    // Several changes in one frame cause one redraw.
    protected override void OnLateFrame()
    {
        if (unseenChanges == 0 || !IsOpen) return;
        var changes = unseenChanges;
        unseenChanges = 0;
        if (changes.HasFlag(PlayerChange.Cards)) UpdateCardInfo();
        else if (changes.HasFlag(PlayerChange.Decks) && panelState == CardDeckPanelState.Normal) PopulateDeckPre(currentDeckType);
        UpdateRedHint();
    }

    private static bool IsListed(BaseCardExcelEntity row) =>
        row is { rarityType: not CardRarityType.other, cardType: ECardType.Normal or ECardType.Character }
        && (row.functionalType is ECardFunctionalType.Normal or ECardFunctionalType.OnlyForShow || row.IsLockedCard);

    private static string TextOf(string id, params object[] values) => string.Format(Localizer.GetLocalization(Texts, id), values);

    private void OnPlayerChanged(PlayerChange change) => unseenChanges |= change;

    private CardDBEntity RecordOf(int cardID) => playerData.playerCard?.GetValueOrDefault(cardID) ?? new CardDBEntity { CardID = cardID };

    /// <summary>Postpones a request until <see cref="OnShow"/>, which would otherwise override it.</summary>
    /// <returns>False if the panel is shown and the caller should go on.</returns>
    private bool Defer(Action request)
    {
        if (IsOpen || isBeingShown) return false;
        whenShown = request;
        return true;
    }

    /// <summary>Switches everything that depends on the state alone.</summary>
    private void EnterState(CardDeckPanelState state)
    {
        var isBrowsing = state == CardDeckPanelState.Normal;
        panelState = state;
        // Other buttons now stand in the same places.
        IgnorePressesUntilPause();
        if (draggedCard != null) draggedCard.Cancel();
        OnClick_CloseEdit();
        tabBar.Active = optionsButton.Active = bottomBar.Object.Active = deckListPanel.Active = isBrowsing;
        singleDeckPanel.Active = editHint.Object.Parent!.Active = !isBrowsing;
        rightPart.Active = true;
        editControls.Interactable = state == CardDeckPanelState.EditDeck;
        editControls.Alpha = editControls.Interactable ? 1 : 0.45f;
        titleText.Content = TextOf("Title" + state);
        if (!isBrowsing) editHint.Content = TextOf("Hint" + state);

        // The resource bar leads to the shop, and a deck without a hero can't be saved on the way there.
        if (!showPlayerDataBar) return;
        var isBarShown = Screens.GetPanel<NewPlayerDataBarPanel>(EUIPanelType.Bar).IsOpen;
        if (state == CardDeckPanelState.ChooseChar && isBarShown) Screens.HideBar<NewPlayerDataBarPanel>();
        else if (state != CardDeckPanelState.ChooseChar && !isBarShown) Screens.ShowBar<NewPlayerDataBarPanel>();
    }

    private void ToNormalState()
    {
        callbackState = CallBackState.Edit;
        EnterState(CardDeckPanelState.Normal);
        UpdateTabs();
    }

    /// <summary>Leaves the editor.</summary>
    private void SetToNormalState()
    {
        startCardsLead = false;
        ResetFilter();
        ToNormalState();
        OpenList(currentDeckType, isCards: true, CardDeckController.SamePage);
    }
}

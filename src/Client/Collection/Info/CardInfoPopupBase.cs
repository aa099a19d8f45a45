using Engine;

namespace ZarnGame.Client;

/// <summary>
/// What the info popups of battle cards and heroes share: tabs, the switch to the top level, and the level-up. An open popup follows
/// changes of the player's cards by itself.
/// </summary>
public abstract partial class CardInfoPopupBase : UIPopupBase
{
    [Part] public Text cardTotalUseTimeText = null!;
    [Part] public CustomSliderLikeSwitch switchToShowAttr = null!;
    [Part] public LocalizationWithParam switchMaxLvText = null!;
    public List<SceneObject> objectsOnlyShowInNormalState = [];

    /// <summary>Stands in for the level-up buttons, and tells where the card is found.</summary>
    [Part] public SceneObject sourceArea = null!;
    [Part] public Text sourceText = null!;
    public DeckTypeSkinSetup? skinSetup;

    [NotCopied] private readonly List<(TabButtonInUnion Tab, InfoPage Page)> pages = [];
    [NotCopied] private ClientDataController? watched;

    [field: NotCopied] public NewCardController cardController { get; private set; } = null!;
    [field: NotCopied] public UICardInfoBase UICardInfoBehavior { get; private set; } = null!;
    public CardDeckPanelState cardDeckPanelState { get; private set; }
    public EDeckType deckType { get; private set; }

    public int CardId => cardController.cardExcel.id;

    /// <summary>The popup shows the player's own card, in a state that lets them raise it.</summary>
    public bool OffersLevelUp => cardDeckPanelState == CardDeckPanelState.Normal && CardUtility.CheckPlayerHasCard(CardId);

    protected int Level => cardController.cardInfo.CardLevel;

    /// <summary>The page that is open first.</summary>
    protected abstract InfoPage DefaultPage { get; }

    private int TopLevel => CardLevelExcelManager.Instance.GetDataBy_CardID_WithMaxLevel(CardId)?.cardLevel ?? Level;

    public override void OnShow() => SetCard();

    /// <summary>Shows the card as it is now, on the page that is open.</summary>
    public void UpdateCardData()
    {
        if (OffersLevelUp) cardController = new NewCardController(CardUtility.GetCardDB(CardId));
        switchToShowAttr.Init(ShowNowLvAtrr, ShowMaxLvAttr);
        switchToShowAttr.ResetUIAndParam(setToLeft: true);
        switchMaxLvText.Init($"{TopLevel}");
        foreach (var part in objectsOnlyShowInNormalState) part.Active = cardDeckPanelState == CardDeckPanelState.Normal;
        cardTotalUseTimeText.Content = Localizer.GetTextOrName("UICardInfo", "UseTime", cardController.cardInfo.TotalUseTime);
        ShowOffers();

        UICardInfoBehavior = CreateBehavior();
        UICardInfoBehavior.SetStaticParamsInfo();
        ShowNowLvAtrr();
        UpdateRewardPages();
    }

    public void ShowNowLvAtrr() => ShowLevel(Level, withGains: OffersLevelUp && !cardController.IsMaxLevel());

    public void ShowMaxLvAttr() => ShowLevel(TopLevel, withGains: false);

    public void ClosePanel() => Screens.ClosePopupDirectly(GetType());

    /// <summary>Leaves the popup for the shop's gold and souls.</summary>
    public void GoToShop()
    {
        ClosePanel();
        Screens.GoToShop(EShopPanelAction.GoToGold);
    }

    protected abstract UICardInfoBase CreateBehavior();

    /// <summary>Fills the reward pages and the red hints of their tabs.</summary>
    protected abstract void UpdateRewardPages();

    protected void Bind(NewCardController card, CardDeckPanelState state)
    {
        // A card that the player doesn't own is at level 0, which has no table rows.
        cardController = card.cardInfo.CardLevel > 0 ? card : NewCardController.Preview(card.cardExcel.id);
        cardDeckPanelState = state;
        deckType = card.cardExcel.rarityType.GetCardDeckType();
        if (skinSetup != null) skinSetup.SetSkin(deckType);
        if (IsOpen) SetCard();
    }

    protected virtual void SetCard()
    {
        UpdateCardData();
        Open(DefaultPage);
    }

    protected void AddPage(TabButtonInUnion tab, InfoPage page)
    {
        pages.Add((tab, page));
        tab.Init(_ => Open(page), text: null, tagImage: null);
    }

    protected void Open(InfoPage opened)
    {
        foreach (var (tab, page) in pages)
        {
            tab.Toggle(page == opened);
            page.Object.Active = page == opened;
        }
        if (opened.Object.ActiveInHierarchy) UpdateUILayoutAndContentSizeFitter.UpdateNestedUI(opened.Object.Rect);
        opened.OnShowPanel();
    }

    /// <summary>Shows the tab only for a card that has expert rewards.</summary>
    protected void CheckNeedToShowExpertTabIfTabActive(TabButtonInUnion expertTab) =>
        expertTab.Object.Active = CardExpertPointExcelManager.Instance.GetExcelListBySingleCardId(CardId) is { } steps
            && steps.Exists(step => RewardContentExcelManager.Instance.GetDataByID(step.rewardID) is { rewardType: not RewardType.None });

    protected override void OnCreated() => (watched = ClientDataController.Instance).Changed += OnPlayerChanged;

    protected override void OnDestroyed() => watched?.Changed -= OnPlayerChanged;

    private void OnPlayerChanged(PlayerChange change)
    {
        if (IsOpen && change.HasFlag(PlayerChange.Cards)) UpdateCardData();
    }

    private void ShowLevel(int level, bool withGains)
    {
        UICardInfoBehavior.SetBasicCardInfo(cardDeckPanelState, level);
        UICardInfoBehavior.SetCenterPanelTexts(level);
        UICardInfoBehavior.SetLevelUpParamInfo(withGains);
    }
}

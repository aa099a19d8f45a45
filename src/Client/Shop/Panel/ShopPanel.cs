/*
 * Runs the shop screen from showing to hiding. OnShow subscribes to player changes, builds the
 * tabs through SetData and requests new goods if some are due. Afterwards OnFrame drives
 * everything: it rebuilds when isStale is set, runs one queued jump and checks about once a second
 * for due goods. While waitingForResponse is set, neither jumps nor further checks run. Pressing a
 * tab leads through SetShopMainBtnActive, which hands the tab's slots to rightContent together
 * with the purchase and seen callbacks.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The shop screen: a column of tabs, and the shelves of the chosen one. It asks the server for new goods whenever some are due.</summary>
[ScreenRole(ScreenRoles.MainTab)]
public partial class ShopPanel : UIPanelBase
{
    public const string DailyTab = "DailyRefresh";

    private const int BusyState = 100;
    private const float TabPadding = 14;
    private const float TabGap = 6;
    private const float SecondsBetweenChecks = 1;
    private const float SecondsAfterRefresh = 5;

    [Part] public ShopPanel_RightContent rightContent = null!;
    [Part] private ScrollView tabList = null!;
    [Part] private RectTransform leftContent = null!;
    [Part] private SceneObject NoShopItemText = null!;

    /// <summary>The back button restores the screens that were saved before the shop was opened.</summary>
    [NotCopied] public bool ShouldLoadBackUI;

    /// <summary>
    /// Keyed by tab id. Buttons are created once and then only switched on or off, so inactive ones
    /// remain in here.
    /// </summary>
    [NotCopied] private readonly Dictionary<string, ShopMainBtn> shopMainBtnDic = [];
    [NotCopied] private ShopMainBtn? currentShowMainBtn;
    /// <summary>
    /// The controller that was subscribed to, kept so that the handler is removed from that same
    /// object.
    /// </summary>
    [NotCopied] private ClientDataController? data;
    [NotCopied] private bool waitingForResponse;
    /// <summary>
    /// Set by player changes and cleared by SetData, so several changes between two frames cost one
    /// rebuild.
    /// </summary>
    [NotCopied] private bool isStale;
    [NotCopied] private float secondsToCheck;

    /// <summary>The panel while it is on the screen; otherwise <c>null</c>.</summary>
    public static ShopPanel? Shown => Screens.currentPanel is ShopPanel { IsOpen: true } shop ? shop : null;

    private static bool IsRefreshDue => new ClientCheckShopManager().CheckAll(Player, RefreshResourceType.Default) != EShopResultType.DoNothing;

    /// <summary>
    /// Evaluated anew at each use, so it reflects the buttons' current state.
    /// </summary>
    private IEnumerable<ShopMainBtn> ShownButtons =>
        shopMainBtnDic.Values.Where(static button => button.Object.Active).OrderBy(static button => button.shopMainGroupExcel.sequence);

    public static void Explain(RectTransform place, string text, EShowDirection direction = EShowDirection.CopyTarget)
    {
        Screens.GetPanel<DescriptionPopup>(EUIPanelType.Bar).Init(place, text, direction);
        Screens.ShowBar<DescriptionPopup>();
    }

    public static void ShowInfoDescription(string shopId, RectTransform place)
    {
        if (ShopMainExcelManager.Instance.GetDataByID(shopId) is { } shop) Explain(place, shop.infoDescription);
    }

    public override void OnShow()
    {
        base.OnShow();
        Screens.Hide(nameof(PortraitAndLevelBar));
        var bar = Screens.ShowBar<NewPlayerDataBarPanel>();
        bar.ShowBar([FinalRewardType.Diamond, FinalRewardType.Money, FinalRewardType.Soul]);
        bar.UpdatePlayerInfo();
        // Removes an earlier subscription first; otherwise showing the panel twice without hiding
        // it would run the handler twice per change.
        StopListening();
        data = ClientDataController.Instance;
        data.Changed += OnPlayerChanged;
        // Stays at the busy value until RunNextAction replaces it with the number of jumps still
        // queued.
        tutorailPanelState = BusyState;
        waitingForResponse = false;
        SetData();
        if (IsRefreshDue) SendRequestToServer();
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        OfferFirstRechargeGiftOnce();
    }

    public override void OnHide()
    {
        base.OnHide();
        ForgetWayBack();
        StopListening();
        // Jumps that haven't run are dropped, so they can't move the shop the next time it opens.
        queueForUpdate.Clear();
        // Pending seen slots are sent at once, since their countdown may not have ended, but only
        // while logged in.
        if (ConnectionController.Instance.isLogin) ShownButtons.ToList().ForEach(static button => button.ReportSeenSlots());
    }

    public override void OnHideFromSaveComebackPanel() => ForgetWayBack();

    public override void OnPress_SmartphonePrev() => OnClick_BackButton();

    public void OnClick_BackButton()
    {
        if (ShouldLoadBackUI)
        {
            // Cleared before hiding, because OnHide calls ForgetWayBack, which would otherwise
            // discard the saved screens that StepBack is about to need.
            ShouldLoadBackUI = false;
            Screens.HidePanel<ShopPanel>();
            // The shop's bars would cover a screen that had none.
            Screens.HideAllUIBase<UIBarBase>();
            BattleBridgeController.Instance.StepBack();
        }
        else
        {
            Screens.GoBack(this);
        }
    }

    /// <summary>Rebuilds tabs and shelves from the player's shops, and stays on the chosen tab if it still has goods.</summary>
    public void SetData()
    {
        isStale = false;
        UpdatePromotionEntries();
        CreateAndSort_ShopMainBtn();
        NoShopItemText.Active = !ShownButtons.Any();
        // The button's Active state was just updated, so a tab whose goods are gone falls through
        // to the first page. The forced set makes the shelves take the new slots although the tab
        // is unchanged.
        if (currentShowMainBtn != null && currentShowMainBtn.Object.Active) SetShopMainBtnActive(currentShowMainBtn, forceSet: true);
        else if (NoShopItemText.Active) rightContent.ClearContent();
        else GoToFirstPage();
    }

    public void UpdateCurrentMainRedHint()
    {
        if (currentShowMainBtn != null) currentShowMainBtn.UpdateRedHint();
    }

    /// <summary>Has the unsold goods of the daily shop drawn again.</summary>
    public void UpdateRefreshableItem()
    {
        // A second request isn't started while one is under way. Once the count of ad refreshes
        // reaches the limit, an error appears instead of an ad.
        if (waitingForResponse) return;
        if (Player.AdRefreshShopCount >= GameDefinitions.Instance.SHOP_CAN_UPDATE_BY_AD_COUNT)
            Screens.ShowErrorMessage(GameOPResultCode.ADToken_NoRefreshRemainCount, 1.5f);
        else AdKitIntegrator.Instance.ExecuteADFunction(AdPlacementType.refreshDailyShop, Player, callback_AdRefreshShop);
    }

    /// <summary>The player leaves in another way than by the back button.</summary>
    private void ForgetWayBack()
    {
        // Without a pending way back, the saved screens are left untouched.
        if (!ShouldLoadBackUI) return;
        ShouldLoadBackUI = false;
        Screens.ForgetComebackUIPanels();
    }

    protected override void OnFrame()
    {
        if (!IsOpen || Player.playerDBEntity is null) return;
        // Comes before the jump, so that the jump searches the current slots.
        if (isStale) SetData();
        RunNextAction();
        // Goods don't change under an open confirmation.
        if ((secondsToCheck -= Object.World.Clock.FrameTime) > 0 || waitingForResponse || Screens.currentPopup != null) return;
        secondsToCheck = SecondsBetweenChecks;
        if (IsRefreshDue) SendRequestToServer();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        StopListening();
    }

    private void StopListening()
    {
        if (data is null) return;
        data.Changed -= OnPlayerChanged;
    }

    private void OnPlayerChanged(PlayerChange change)
    {
        // Ors into the flag, so an unrelated change can't cancel a rebuild that is already due.
        isStale |= (change & (PlayerChange.Shops | PlayerChange.Cards)) != 0;
        if (change.HasFlag(PlayerChange.Items)) rightContent.UpdateTickets();
    }

    private void SendRequestToServer(RefreshResourceType resource = RefreshResourceType.Default, int adKey = AdRules.NoAdKey, bool isRewarded = true)
    {
        // Set before sending and cleared only by the handler's callback or a new OnShow; until
        // then jumps and checks rest.
        waitingForResponse = true;
        new RefreshShopItemRequestAndResponseHandler(
            null, resource, _ =>
            {
                waitingForResponse = false;
                // The next check waits five seconds instead of one, so a refresh that is still due
                // isn't requested again at once.
                secondsToCheck = SecondsAfterRefresh;
            }, adKey, isRewarded).Send();
    }

    private void callback_AdRefreshShop(EAdHandleResultType result, RewardedAdRecordDBEntity? adRecord, bool isRewarded) =>
        SendRequestToServer(RefreshResourceType.Ad, adRecord?.key ?? AdRules.NoAdKey, isRewarded);

    private void CreateAndSort_ShopMainBtn()
    {
        var now = TimeControl.GetNowTime();
        // Plans are hidden only if the row exists and is switched off; a missing row counts as
        // available.
        var sellsPlans = SystemConstraintExcelManager.Instance.GetDataByID("subscribe") is not { systemAvalible: false };
        // The rules remove some offers only at the next refresh. Looping shops are renewed when their time is up, and keep their tab until then.
        var shopsOfTabs = Player.GetAllShowedShopData().Values
            .Where(shop => shop is { slotTable.Count: > 0, ShopMainGroupExcel: { } tab } && tab.IsShownAt(now)
                && (sellsPlans || tab.slotUIType != EShopShowSlotsType.Subscriptions)
                && (shop.isInShowedTime || shop.ShopMainExcel!.isLooping))
            .ToLookup(static shop => shop.ShopMainGroupExcel!);
        // Tabs without goods are hidden rather than destroyed, and show again when their goods
        // return.
        foreach (var button in shopMainBtnDic.Values) button.Object.Active = shopsOfTabs.Contains(button.shopMainGroupExcel);
        foreach (var shops in shopsOfTabs.OrderBy(static shops => shops.Key.sequence))
        {
            if (!shopMainBtnDic.TryGetValue(shops.Key.ID, out var button)) shopMainBtnDic[shops.Key.ID] = button = CreateShopMainBtn(shops.Key);
            button.SetShops(shops);
            // Moving each button to the end in order of sequence leaves the whole column sorted,
            // including buttons created just now.
            button.Transform.SetAsLastSibling();
            // Divides the height left after padding and gaps. For a list 600 high with 8 tabs:
            // (600 - 28 + 6) / 8 - 6 = 66.25, which FitHeight floors to 66. With 5 tabs the result
            // is 109.6, which it limits to 84.
            button.FitHeight((tabList.Object.Rect.Size.Y - 2 * TabPadding + TabGap) / shopsOfTabs.Count - TabGap);
        }
    }

    private ShopMainBtn CreateShopMainBtn(ShopMainGroupExcelEntity tab)
    {
        var button = SceneObject.Instantiate(StaticDataGetter.LoadUISingleObject(nameof(ShopMainBtn))!, leftContent).GetComponent<ShopMainBtn>()!;
        button.Init(tab, pressed => SetShopMainBtnActive(pressed, forceSet: false));
        return button;
    }

    /// <summary>
    /// Both a press and a rebuild end here; only the rebuild forces the content to be set again.
    /// </summary>
    private void SetShopMainBtnActive(ShopMainBtn chosen, bool forceSet)
    {
        currentShowMainBtn = chosen;
        foreach (var button in shopMainBtnDic.Values) button.SetBtnActive(button == chosen);
        rightContent.SetContent(chosen.sortedSlots, chosen.shopMainGroupExcel, OnPressBuy, chosen.NowSeeSlotsAction, forceSet);
    }
}

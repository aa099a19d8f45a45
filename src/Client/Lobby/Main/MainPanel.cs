/*
 * Draws the lobby and keeps it in step with the player's data. OnCreated subscribes to the data
 * and connection controllers, and OnDestroyed undoes it. OnShow draws everything before the entry
 * animation; OnShowOver draws it again afterwards and decides what becomes of the stored rewards.
 * In between and later, OnPlayerChanged only collects flags in changes, and OnFrame turns them
 * into one refresh. Nearly every stage is passed on to the features, which draw the parts that the
 * panel does not know.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The lobby. Other features bring their buttons and widgets through <see cref="LobbyFeature"/>.</summary>
[ScreenRole(ScreenRoles.MainTab | ScreenRoles.Main)]
public partial class MainPanel : UIPanelBase
{
    private const string Category = "UIMainPanel";
    private const string HeldBackFlag = "Main_HasRunTop";

    private static readonly WorldLocal<bool> EverShown = new();

    [Part] public LobbyIsland island = null!;
    [Part] public BattleEventCounter battleEventCounter = null!;
    [Part] public MainPanel_MasterKey masterKey = null!;
    [Part] public SceneObject areaTestFunction = null!;
    [Part] public SelfShake_RectTransform shakeScipt = null!;
    [Part] public Animator animForContainer = null!;
    [Part] private List<RectTransform> places = [];

    [NotCopied] private PlayerChange changes;
    [NotCopied] private ClientDataController? data;
    [NotCopied] private ConnectionController? connection;

    /// <summary>The lobby has been shown since the last login.</summary>
    public static bool isEverShow { get => EverShown.Value; set => EverShown.Value = value; }

    /// <summary>The lobby if it is loaded, shown or not.</summary>
    public static MainPanel? Loaded => OverlapUIManager.HasInstance && Screens.IsPanelExist<MainPanel>() ? Screens.GetPanel<MainPanel>() : null;

    public override bool isImportant => true;

    private static IReadOnlyList<LobbyFeature> Features => LobbyFeatures.All;

    /// <summary>Replaces what stands in a place with a copy of the template named after <typeparamref name="T"/>.</summary>
    public T AddWidget<T>(LobbyPlace place) where T : Component
    {
        // Places are matched by object name, so an object in places must be named exactly like its
        // LobbyPlace value. Without a match, parent is null and the next line throws.
        var parent = places.Find(candidate => candidate.Name == $"{place}")!;
        parent.RemoveAllChilds();
        return SceneObject.Instantiate(StaticDataGetter.LoadUI(typeof(T).Name), parent).GetComponent<T>()!;
    }

    public override void OnShow()
    {
        // Has to be read before the next line sets it: the music starts only on the first show
        // after a login, since OnLoggedOut resets the flag.
        if (!isEverShow) AudioManager.Instance.PlayMainMusic();
        isEverShow = isComingIn = true;
        base.OnShow();
        BasicButton_Init();
        UpdatePlayerData();
        UpdateChestList(isUseMasterKey: false);
        UpdateArenaMapAndText();
        ShowBars();
        areaTestFunction.Active = GameDefinitions.Instance.AI_TEST_IS_ON;
        var isPastRecording = Player.playerDBEntity!.HighestELO >= GameDefinitions.Instance.PLAY_RECORDER_RECORD_BEFORE_ELO;
        if (isPastRecording) PlayRecorderManager.Instance.DisablePlayRecorderForever();
        foreach (var feature in Features) feature.OnShow(this);
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        // Cleared before the early return below. Otherwise an animation cut short by a logout
        // would leave the flag set, and FindState could go on reporting ShowingRewards.
        isComingIn = false;
        // A logout can end the show animation early.
        if (Player.playerDBEntity is null) return;
        StopRewardAnimations();
        UpdatePlayerData();
        UpdateChestList(isUseMasterKey: false);
        UpdateArenaMapAndText();
        UpdateEvents();
        foreach (var feature in Features) feature.OnShowOver(this);

        var holdsBack = Player.playerDBEntity.tutorialType == 6 && !Player.HasFlag("MentionFreeBattle");
        // TryAdd succeeds only while the flag is absent. The first arrival in this tutorial state
        // therefore applies the rewards at once and ends here, while later ones find the flag and
        // take the normal path below.
        if (holdsBack && ClientDataController.Instance.clientLocalData.tempFlagTable.TryAdd(HeldBackFlag, "true"))
        {
            ApplyStoredRewardsImmediate();
            return;
        }
        ShowBars();
        // Any stops at the first feature that returns true, so the order of Features decides who
        // takes over and the rest are not asked. The stored rewards are then not started from
        // here.
        if (Features.Any(feature => feature.TryTakeOver(this))) return;
        After(ApplyStoredRewards(), UpdateButtons);
    }

    public override void OnHide()
    {
        base.OnHide();
        StopRewardAnimations();
        // The resource bar is left alone here, which is why ShowBars first checks whether it is
        // still open.
        Screens.Hide(nameof(PortraitAndLevelBar));
        foreach (var feature in Features) feature.OnHide(this);
    }

    public override void OnHideFromSaveComebackPanel() => StopRewardAnimations();

    public override void OnPress_SmartphonePrev() => OnClick_QuitGame();

    public void UpdatePlayerData()
    {
        island.Show(Player);
        Screens.GetPanel<PortraitAndLevelBar>(EUIPanelType.Bar).Init();
    }

    /// <summary>
    /// The flag is only passed on to the features, to tell an opening by master key from an
    /// ordinary refresh; the panel's own calls pass false.
    /// </summary>
    public void UpdateChestList(bool isUseMasterKey)
    {
        masterKey.UpdatePanel();
        foreach (var feature in Features) feature.OnChestsChanged(isUseMasterKey);
    }

    public void UpdateArenaMapAndText()
    {
        foreach (var feature in Features) feature.OnRatingChanged();
    }

    public void SetTriggerForContainerAnim() => animForContainer.SetTrigger("FadeIn");

    protected override void OnCreated()
    {
        // The start-up has just checked the files.
        RecheckExcelTimer = TimeControl.GetNowTime();
        data = ClientDataController.Instance;
        data.Changed += OnPlayerChanged;
        data.Loaded += OnPlayerLoaded;
        // Called by hand because a player loaded before the subscription above raises no further
        // event for this panel.
        OnPlayerLoaded();
        connection = ConnectionController.Instance;
        connection.LoggedOut += OnLoggedOut;
        foreach (var feature in Features) feature.OnLobbyCreated(this);
    }

    protected override void OnDestroyed()
    {
        // Unsubscribes from the very instances that OnCreated stored, not from whatever Instance
        // returns now. Both fields are still null if OnCreated has not run.
        if (data is not null)
        {
            data.Changed -= OnPlayerChanged;
            data.Loaded -= OnPlayerLoaded;
        }
        if (connection is not null) connection.LoggedOut -= OnLoggedOut;
    }

    protected override void OnFrame()
    {
        // Must come before changes is cleared below: UpdateTutorial rechecks at once when changes
        // is not empty, and would otherwise wait for its timer.
        UpdateTutorial(Clock.FrameTime);
        ReloadOnNewDay();
        // Messages are handled one in a frame. After a long sleep of the machine dozens wait, and one refresh does for all.
        if (!IsOpen || Player.playerDBEntity is null || changes == 0 || ConnectionController.Instance.HasQueuedMessages) return;

        // Copied and cleared before the refresh, so that a change raised while refreshing is kept
        // for the next frame instead of being wiped.
        var changed = changes;
        changes = 0;
        // The mask drops the Flags bits. A change of Flags alone leaves 0 and skips the redraw,
        // while Flags together with Chests leaves Chests and runs it.
        if ((changed & ~PlayerChange.Flags) != 0) UpdatePlayerData();
        // UpdateChestList refreshes the master key itself, so the key is updated exactly once on
        // either branch.
        if (changed.HasFlag(PlayerChange.Chests)) UpdateChestList(isUseMasterKey: false);
        else masterKey.UpdatePanel();
        if (changed == PlayerChange.All)
        {
            // After a lost link or a sleep of the machine, another day may have begun.
            UpdateArenaMapAndText();
            UpdateEvents();
            UpdateLevelButtons();
        }
        BasicButton_UpdateRedHints();
    }

    private void UpdateEvents()
    {
        battleEventCounter.UpdateBattleEvent(sendUpdateRequestIfNeeded: true);
        RunHorseBar.Refresh(isNews: false);
    }

    /// <summary>Changes are collected, so that several in one frame refresh the lobby once.</summary>
    private void OnPlayerChanged(PlayerChange change)
    {
        // Changes that arrive while the lobby is closed are dropped. Nothing is lost by that, as
        // OnShow redraws from the current data.
        if (IsOpen) changes |= change;
    }

    private void OnLoggedOut()
    {
        isEverShow = false;
        StopRewardAnimations();
    }

    private static void ShowBars()
    {
        var resources = Screens.GetPanel<NewPlayerDataBarPanel>(EUIPanelType.Bar);
        resources.ShowBar([FinalRewardType.Money, FinalRewardType.Diamond, FinalRewardType.Soul]);
        resources.UpdatePlayerInfo();
        if (!resources.IsOpen) Screens.ShowBar<NewPlayerDataBarPanel>();

        var portrait = Screens.GetPanel<PortraitAndLevelBar>(EUIPanelType.Bar);
        // An open portrait bar already marked as the lobby's is left as it is; one that is closed
        // or opened for another screen is shown again and marked.
        if (portrait is { IsOpen: true, isOnMain: true }) return;
        Screens.ShowBar<PortraitAndLevelBar>().isOnMain = true;
    }
}

/*
 * Shows a run of the single battle and lets the player choose the deck for it. Open hands the run
 * to SetData before the panel is shown; OnShow and OnShowOver then both call Refresh, which draws
 * the run and prepares the deck slide. The slide gets SelectDeck as its callback, and the key set
 * there decides the hero, the buff marks, the validity notice and the battle button. The player's
 * rank is asked for last and arrives later in rankRegion.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The current run of the single battle: its boss, board, rules and buffs, the player's standing, and the way into its battle.</summary>
public partial class SingleModeMatchMakingPanel : UIPanelBase
{
    public const string Texts = "UISingleModePreBattle";

    [Part] public MM_FullSlide rightSlide = null!;
    [Part] private Image sky = null!;
    [Part] private Image mapImage = null!;
    [Part] private Text mapName = null!;
    [Part] private Image slotUIPrefab = null!;
    [Part] private SingleRuleInResult rulePattern = null!;
    [Part] private SingleModeRankAndPointRegion rankRegion = null!;
    [Part] private SingleModeRewardRegion rewardRegion = null!;
    [Part] private BuffCarrierInSingleModeMatchMaking buffCarrier = null!;
    [Part] private DoubleNewSelectedDeck enemyDeck = null!;
    [Part] private Text enemyLifeText = null!;
    [Part] private DeckPreview_Character myChar = null!;
    [Part] private SceneObject InvalidObjects = null!;

    /// <summary>
    /// The key of the chosen deck in Player.playerDeck; -1 until Refresh takes one over from the
    /// deck slide.
    /// </summary>
    [NotCopied] public int currentDeckKey = -1;
    [NotCopied] private SingleBattleMainDBEntity? nowEvent;
    [NotCopied] private readonly List<Image> slotInstantiateUIList = [];
    [NotCopied] private readonly List<SingleRuleInResult> rulePanel = [];

    /// <summary>The run is set while the panel is hidden, and must survive until it is shown.</summary>
    public override bool isImportant => true;

    /// <summary>
    /// Null if the player's decks are missing or none has this key, so callers have to handle a
    /// panel without a deck.
    /// </summary>
    private DeckDBEntity? ChosenDeck => Player.playerDeck?.GetValueOrDefault(currentDeckKey);

    /// <summary>Asks for the current run, and shows the panel with it.</summary>
    public static void Open() => new GetSingleBattleInfoRequestAndResponseHandler(static response =>
    {
        if (response.SingleBattle_Current is null) Screens.ShowErrorMessage(response.resultCode);
        else Open(response.SingleBattle_Current);
    }) { BlocksInput = true }.Send();

    public static void Open(SingleBattleMainDBEntity run)
    {
        Screens.GetPanel<SingleModeMatchMakingPanel>().SetData(run);
        Screens.ShowPanel<SingleModeMatchMakingPanel>();
    }

    public void SetData(SingleBattleMainDBEntity? run) => nowEvent = run;

    public override void OnShow()
    {
        base.OnShow();
        Refresh();
    }

    /// <summary>Also runs without <see cref="OnShow"/> when a battle or a replay returns here.</summary>
    public override void OnShowOver()
    {
        base.OnShowOver();
        if (Player.playerDBEntity is null) return;
        // Has to run before AskForRank: it leads to rankRegion.Init, which stores the run's key,
        // and an answer with a different key is dropped.
        Refresh();
        if (nowEvent is not null) rankRegion.AskForRank(nowEvent);
    }

    public override void OnPress_SmartphonePrev()
    {
        // An open slide uses up the back press; the panel is left only when CloseOpenSlide returns
        // false.
        if (!rightSlide.CloseOpenSlide()) Onclick_BackToMain();
    }

    public void SelectDeck(DeckDBEntity deck)
    {
        currentDeckKey = deck.Key;
        RefreshChosenDeck();
    }

    public void Onclick_BackToMain() => Screens.ShowPanel<MainPanel>();

    public void OnClick_EditDeck() => rightSlide.deckSlide.OnClick_Edit(clickFromOtherButton: true);

    public void Onclick_RankBtn() => Screens.PopupDirectly<SingleBattle_LeaderBoardPopup>();

    public void Onclick_MapInfo()
    {
        // The pattern fails for a null run as well as for a negative map ID, so the popup opens
        // only with a map to show.
        if (nowEvent is not { mapID: >= 0 }) return;
        Screens.GetPopup<MapInfoPopup>().SetArenaExcelDataID(nowEvent.mapID);
        Screens.PopupDirectly<MapInfoPopup>();
    }

    public void OnPress_BuffIcon(SingleBuffIconInSingleModeMatchMaking icon) => OnClick_Buffs_Info();

    public void OnClick_Buffs_Info()
    {
        // Without a chosen deck nothing opens, and the buffs are filled in only if the popup did
        // open.
        if (ChosenDeck is { } deck && Screens.PopupDirectly<SingleBattle_BuffInfoPopup>() is { } popup) popup.SetData(buffCarrier.GetAllSeperatedBuffs(), deck);
    }

    /// <summary>
    /// Also works without a run: the drawing is skipped, and the slide is prepared with the map ID
    /// -1.
    /// </summary>
    private void Refresh()
    {
        if (nowEvent is not null) ShowRun(nowEvent);
        Screens.HideAllUIBase<UIBarBase>();
        Screens.CloseAllBattleRelatedUI();
        rightSlide.Prepare(LastDeckType.SingleModeBattle, EDeckType.Normal, [nowEvent?.mapID ?? -1], SelectDeck);
        // Read after Prepare, so that the panel and the slide hold the same deck.
        currentDeckKey = rightSlide.deckSlide.currentDeckKey;
        RefreshChosenDeck();
    }

    private void ShowRun(SingleBattleMainDBEntity run)
    {
        // If no boss is found for the ID, the enemy deck stays as it was; the same goes for the
        // scenery when the map is not found below.
        if (AI_PersonalityExcelManager.Instance.GetDataByID(run.enemyAIID) is { } boss) enemyDeck.SetDeckForAI(boss, isBoss: true);
        enemyLifeText.Content = GameDefinitions.Instance.SINGLE_BATTLE_ENEMY_LIFE_TEXT;
        if (ArenaSettingExcelManager.Instance.GetDataByID(run.mapID) is { } look)
        {
            sky.Sprite = StaticDataGetter.GetBattleBG(look.bgName);
            mapImage.Sprite = StaticDataGetter.GetBattleMiniMap(look.miniMapIconName);
            mapName.Content = look.arenaStyleName;
            slotInstantiateUIList.Fill(slotUIPrefab, look.imagesToShowInSingleMode, static (plate, name) =>
                plate.Object.Find("Sign")!.GetComponent<Image>()!.Sprite = StaticDataGetter.LoadSlotSprite(name));
        }

        // Index pairs each rule with its position from 0, so the third rule has index 2 and is
        // shown as number 3. A rule that is not found in the Excel data keeps its row and number,
        // with empty texts.
        var rules = run.pointRuleDic.Values.Select(static rule => SingleBattle_PointExcelManager.Instance.GetDataByID(rule.ruleName)).Index();
        rulePanel.Fill(rulePattern, [.. rules], static (row, rule) => row.Show(rule.Item?.rulePointName ?? "", rule.Item?.rulePointDesc ?? "", rule.Index + 1));
        buffCarrier.Init(run.startBuffs, OnPress_BuffIcon);
        rankRegion.Init(run);
        rewardRegion.Init(run);
    }

    private void RefreshChosenDeck()
    {
        var deck = ChosenDeck;
        var hero = Player.playerCard?.GetValueOrDefault(deck?.CharacterCardId ?? -1);
        myChar.Object.Active = hero is not null;
        if (hero is not null) myChar.SetData(hero);
        myChar.progress.Object.Active = false;
        buffCarrier.RefreshAllCheckMarks(deck);
        // A null deck counts as invalid. This must be set before the countdown runs below, because
        // the countdown reads it to decide whether the battle button can be pressed.
        InvalidObjects.Active = !isValidDeck(deck);
        // Without this, choosing another deck within the same second would leave the button in its
        // old state until the next second.
        shownSeconds = null;
        CountDownUpdateFunction();
    }

    /// <summary>The run's phase makes no deck invalid.</summary>
    private bool isValidDeck(DeckDBEntity? deck) =>
        deck?.CheckCardCountValid(Player) == true
        && new StartSingleModeBattleGOP(deck.Key, nowEvent, skipDiamondCheck: true).check(Player) != GameOPResultCode.StartSingleMode_HasInvalidCardError;
}

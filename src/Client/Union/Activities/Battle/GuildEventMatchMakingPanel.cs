/*
 * Prepares a boss fight and sends the request that starts it. The setters take the stage, the
 * ingredient, the score and the closing time; OnShow then sets up the deck slide and applies the
 * chosen deck. The stage and the deck key are the shared state: entries, buffs, map and the battle
 * request are read from them. A change of deck goes through SetDeckForMe, which also refreshes the
 * main button, while the clock is checked on each frame.
 */
using Engine;
using static ZarnGame.Client.ActivityViews;

namespace ZarnGame.Client;

/// <summary>The screen before a boss fight: what the stage yields, its shops and buffs, and both decks.</summary>
public class GuildEventMatchMakingPanel : UIPanelBase
{
    /// <summary>
    /// At exactly 3600 seconds the normal text still shows; from 3599 on the other one takes over.
    /// </summary>
    private const double nearClosingSeconds = 3600;

    [Part] public Image sky = null!;
    [Part] public Text normalTimeText = null!;
    [Part] public Text nearClosingTimeText = null!;
    [Part] public Image targetIcon = null!;
    [Part] public Text txtItemName = null!;
    [Part] public Text txtItemScore = null!;
    [Part] public Text txtOwnCount = null!;
    [Part] public Text txtDropCount = null!;
    [Part] public RectTransform showInfoTargetRect = null!;
    [Part] public SingleMapSlotButton slotTemplate = null!;
    [Part] public GuildEvent_MapSlotInfoPopup infoPopup = null!;
    [Part] public BuffCarrierInSingleModeMatchMaking buffCarrier = null!;
    [Part] public Image mapImage = null!;
    [Part] public GuildEvent_DeckView myDeck = null!;
    [Part] public GuildEvent_DeckView bossDeck = null!;
    [Part] public Text txtEntryCount = null!;
    [Part] public MM_FullSlide rightSlide = null!;
    [Part] public ButtonAnimationComponent btn_GoBattle = null!;

    [NotCopied] private readonly List<SingleMapSlotButton> allSlot = [];
    [NotCopied] private UnionBossFightStageDBEntity? stageDataDB;
    [NotCopied] private Action? buyTicketCallback;
    [NotCopied] private DateTime finishTime;
    /// <summary>
    /// The second last written to the clock; null forces the next check to write.
    /// </summary>
    [NotCopied] private long? shownSeconds;
    [NotCopied] private int currentDeckKey = -1;

    /// <summary>The stage is set while the panel is hidden, and must survive a visit to the deck editor.</summary>
    public override bool isImportant => true;

    /// <summary>
    /// Looked up anew on each use, so it follows the player's current decks; null if the key, such
    /// as the initial -1, has no deck.
    /// </summary>
    private DeckDBEntity? Deck => Player.playerDeck?.GetValueOrDefault(currentDeckKey);

    private int EntriesLeft => stageDataDB is null ? 0 : Player.GetPlayActivityRemainTime(stageDataDB.ShopActivityKey);

    /// <summary>
    /// A missing deck counts as invalid, because null == true is false.
    /// </summary>
    public static bool isValidDeck(DeckDBEntity? deck) => deck?.CheckCardCountValid(Player) == true;

    /// <param name="buyTicket">What the main button does when no entry is left.</param>
    public void SetBattleData(UnionBossFightStageDBEntity stage, Action? buyTicket)
    {
        buyTicketCallback = buyTicket;
        SetBattleInfo(stage);
    }

    /// <summary>
    /// Leaves the purchase callback as it is, so the stage can be refreshed without passing it
    /// again.
    /// </summary>
    public void SetBattleInfo(UnionBossFightStageDBEntity stage)
    {
        stageDataDB = new(stage);
        // Has to run before the starting buffs are summed below and handed to the buff display in
        // SetDeckForMe.
        stageDataDB.PopulateStartingBuff();
        if (stageDataDB.BossFightExcel is not { } row) return;

        // Adds up the sets that the boss's own drop buffs promise. Buffs of 2 and 1 make 3 sets,
        // and with a neededQuantity of 5 the text reads 15.
        var dropSets = stageDataDB.startBuffs.Where(static buff => buff.buffOwner == OwnerOfBuff_SingleBattle.AI
            && SpecialGeneralBuffExcelManager.Instance.GetDataByID(buff.specialGeneralBuffId)?.buffClass == nameof(DeathDropIngredientBuff))
            .Sum(static buff => buff.intParam);
        txtDropCount.Content = $"{dropSets * row.neededQuantity}";
        // One button for each shop tile; the level passed to it is the tile's index, counted from
        // 0.
        allSlot.Fill(slotTemplate, [.. Enumerable.Range(0, row.shopTileIDList.Count)], (button, level) => button.Init(row, level, ExplainSlot));
        if (AI_PersonalityExcelManager.Instance.GetDataByID(row.enemyAIId) is { } boss) SetDeckForAI(boss);
        if (ArenaSettingExcelManager.Instance.GetDataByID(row.mapId) is { } arena)
        {
            sky.Sprite = StaticDataGetter.LoadAsset<Sprite>("Sprite/BattleBG/", arena.bgName);
            mapImage.Sprite = StaticDataGetter.LoadAsset<Sprite>("Sprite/MapInMain/", arena.miniMapIconName);
        }
    }

    public void SetExcelData(ShoppingActComponentExcelEntity ingredient)
    {
        targetIcon.Sprite = StaticDataGetter.LoadUnionEventIcon(ingredient.itemImage);
        txtItemName.Content = ingredient.itemName;
        txtItemScore.Content = $"{ingredient.score}";
    }

    public void SetScoreData(int count) => txtOwnCount.Content = $"{count}";

    public void SetClockData(DateTime finish)
    {
        finishTime = finish;
        // Without this, a new closing time that gives the same count of seconds would be taken for
        // already shown.
        shownSeconds = null;
        ClockCountDown();
    }

    public override void OnShow()
    {
        base.OnShow();
        Screens.CloseAllBattleRelatedUI();
        Screens.ShowBar<NewPlayerDataBarPanel>();
        // The slide must be prepared before its current key is read on the next line. The callback
        // serves later choices; -1 stands in for the map if no stage is set.
        rightSlide.Prepare(LastDeckType.GuildBossBattle, EDeckType.Normal, [stageDataDB?.MapID ?? -1], deck => SetDeckForMe(deck.Key));
        SetDeckForMe(rightSlide.deckSlide.currentDeckKey);
    }

    protected override void OnFrameWhileShown() => ClockCountDown();

    public override void OnPress_SmartphonePrev()
    {
        // The first press closes an open slide; the panel is left only if there was none to close.
        if (!rightSlide.CloseOpenSlide()) OnClick_Quit();
    }

    /// <summary>Without an entry the button looks off, but still leads to the purchase of one.</summary>
    public void RecheckEntryCount()
    {
        txtEntryCount.Content = $"{Math.Max(0, EntriesLeft)}";
        // An invalid deck blocks the button altogether, whereas a lack of entries changes only its
        // look.
        btn_GoBattle.SetInteractable(interactable: isValidDeck(Deck), showInteractable: isValidDeck(Deck) && EntriesLeft > 0);
    }

    public void OnClick_GoBattle()
    {
        if (stageDataDB is not { } stage || !isValidDeck(Deck)) return;
        // The closed event is checked before the entries, so nobody is led to buy a ticket for an
        // event that is over.
        if (!Player.IsUnionActivityOpen(EUnionActivityType.ShoppingEvent)) Screens.ShowErrorMessage(GameOPResultCode.UnionActivity_EventIsClosed);
        else if (EntriesLeft < 1) buyTicketCallback?.Invoke();
        else new StartMatchmakingRequestAndResponseHandler(currentDeckKey, EGameMode.GuildBossFight, [$"{stage.ShopActivityKey}", $"{stage.Key}"]).Send();
    }

    public void OnClick_Quit() => Screens.GoBack(this);

    public void OnClick_Buffs_Info()
    {
        if (Deck is { } deck && Screens.PopupDirectly<SingleBattle_BuffInfoPopup>() is { } popup) popup.SetData(buffCarrier.GetAllSeperatedBuffs(), deck);
    }

    public void Onclick_MapInfo()
    {
        // The pattern rejects both a missing stage and a negative map ID.
        if (stageDataDB is not { MapID: >= 0 } stage) return;
        Screens.GetPopup<MapInfoPopup>().SetArenaExcelDataID(stage.MapID);

        // The preview's shop slots take their prices from the stage.
        Screens.PopupDirectly<MapInfoPopup>(() => ClientBattleControllerBase.Instance?.battleSetting.guildBossFightData = stage);
    }

    public void OnClick_ShowInfoRegion() => showInfoTargetRect.Explain(Localizer.GetLocalization("UIResourceBar", "ShopBattlePointDesc"));

    private void SetDeckForMe(int deckKey)
    {
        // Must come first, since Deck, used throughout the rest of the method, depends on this
        // key.
        currentDeckKey = deckKey;
        var cap = GameDefinitions.Instance.UNION_ACTIVITY_BOSS_FIGHT_MAX_CARD_LV;
        // Builds new card entries for the totals and leaves the player's own levels alone. With a
        // cap of 9, a card of level 12 counts as 9 and one of level 5 stays 5.
        var capped = (Player.playerCard ?? []).ToDictionary(
            static card => card.Key, card => new CardDBEntity { CardID = card.Key, CardLevel = Math.Min(card.Value.CardLevel, cap) });
        myDeck.Show(ShoppingText("MyDeck", cap), Deck is { } deck ? new DeckTotals(deck, capped) : null);
        buffCarrier.Init(stageDataDB?.startBuffs, _ => OnClick_Buffs_Info());
        buffCarrier.RefreshAllCheckMarks(Deck);
        RecheckEntryCount();
    }

    private void SetDeckForAI(AI_PersonalityExcelEntity boss)
    {
        // The boss's card levels come from its personality, and the cap on the player's cards is
        // not applied here.
        var equipment = new AIPlayerDataPlusDeck(boss.personalityID, ignoreExcelLv: false, shouldShuffle: false);
        var deck = new DeckTotals(equipment.deck, equipment.playerOwnCard);
        bossDeck.Show(ShoppingText("enemyDeckTitle", deck.Hero.cardExcel?.cardName ?? ""), deck);
    }

    private void ExplainSlot(string text, Transform button)
    {
        infoPopup.Object.Active = true;
        infoPopup.SetData(text, button);
    }

    private void ClockCountDown()
    {
        // Rounds down, so 0.5 seconds left gives 0 and still counts, while 0.2 seconds past the
        // end gives -1 and shows the text for a closed event. The texts are rewritten only when
        // this number changes.
        var seconds = (long)Math.Floor((finishTime - TimeControl.GetNowTime()).TotalSeconds);
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        normalTimeText.Object.Active = seconds >= nearClosingSeconds;
        nearClosingTimeText.Object.Active = seconds < nearClosingSeconds;
        normalTimeText.Content = nearClosingTimeText.Content = seconds < 0
            ? ShoppingText("OutOfDate")
            : ShoppingText("CountingDown", TimeControl.GetTimeFormatShort(TimeSpan.FromSeconds(seconds), showZero: true));
    }
}

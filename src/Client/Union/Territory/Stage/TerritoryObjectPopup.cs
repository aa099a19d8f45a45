/*
 * Runs the screen of one stage, from its board of unions to the button that starts a battle.
 * SetData stores the territory, fills the fixed parts and asks for the first page; the answer
 * fills the board and then asks for the player's own score, with UpdateUI refreshing the progress
 * at each step. Answers are checked against territoryObject and pageIndex, because the popup may
 * be gone or show another stage or page by then. Deck changes and the clock's phase changes both
 * end in SetFightButton.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One stage of the war: its rules, its board of unions, the own union's progress, and the way into a battle on it.</summary>
public class TerritoryObjectPopup : UIPopupBase
{
    /// <summary>The loadout's drawers lie this far above the popup.</summary>
    private const int SlideOrder = 4;

    [Part] public Text titleText = null!;
    [Part] public Image territoryImage = null!;
    [Part] public TerritoryRuleUI ruleUI = null!;
    [Part] public ScrollView scroll = null!;
    [Part] public SceneObject connectingImage = null!;
    [Part] public SceneObject emptyState = null!;
    [Part] public TerritoryUnionRankItemUI rankItemPattern = null!;
    [Part] public TerritoryUnionRankItemUI selfRank = null!;
    [Part] public PageButtonUI pageButton = null!;
    [Part] public Text myScoreText = null!;
    [Part] public PercentageBar percentageBar = null!;
    [Part] public TerritoryLeaderboardRewardRowUI basicRewardRow = null!;
    [Part] public SceneObject passedMark = null!;
    [Part] public RankAreCloseUI rankAreCloseUI = null!;
    [Part] public RankMarkGroup markGroup = null!;
    [Part] public RectTransform showInfoTargetRect = null!;
    [Part] public DeckPreview_Character deckPreviewCharacter = null!;
    [Part] public DeckPreview_Card deckCardPattern = null!;
    [Part] public MM_FullSlide rightSlide = null!;
    [Part] public ButtonAnimationComponent fightButton = null!;
    /// <summary>A glow behind the button while it can be used.</summary>
    [Part] public SceneObject blockImage = null!;
    /// <summary>Invisible; it only reports changes of phase.</summary>
    [Part] public CountDownClockUI clockUI = null!;

    [NotCopied] public TerritoryObject? territoryObject;

    [NotCopied] private readonly List<TerritoryUnionRankItemUI> rankItems = [];
    [NotCopied] private readonly List<DeckPreview_Card> deckCards = [];
    [NotCopied] private int pageIndex;

    private static TerritoryController Controller => TerritoryController.Instance;

    /// <summary>
    /// Null if the player has no decks or the slide's key is not among them; the fight button is
    /// then off.
    /// </summary>
    private DeckDBEntity? ChosenDeck => Player.playerDeck?.GetValueOrDefault(rightSlide.deckSlide.currentDeckKey);

    /// <summary>
    /// Fills the popup only if a territory was stored before; otherwise SetData has to be called
    /// afterwards.
    /// </summary>
    public override void OnShow()
    {
        base.OnShow();
        if (territoryObject != null) SetData(territoryObject);
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        rightSlide.SetData(getNowCanvasOrder() + SlideOrder, offset: 1);
    }

    public override void OnHide()
    {
        base.OnHide();
        if (territoryObject != null) territoryObject.ToggleParticleSystem?.Invoke(true);
    }

    public override void OnPress_SmartphonePrev()
    {
        // The back key closes an open slide first, and the popup only when there was none to
        // close.
        if (!rightSlide.CloseOpenSlide()) OnClick_Close();
    }

    public void SetData(TerritoryObject territory)
    {
        territoryObject = territory;
        if (territory.StageExcelEntity is not { } stage) return;

        titleText.Content = territory.TerritoryName;
        territoryImage.Sprite = StaticDataGetter.LoadTerritoryStageIcon(stage.iconName, loadSmallIcon: false);
        ruleUI.Init(stage);
        basicRewardRow.SetRow(stage.rewardPool);
        rightSlide.Prepare(LastDeckType.TerritoryBattle, EDeckType.Normal, [stage.mapId], RefreshDeckUI, getNowCanvasOrder() + SlideOrder);
        // ChosenDeck takes its key from rightSlide, so the slide is prepared first.
        RefreshDeckUI(ChosenDeck);
        clockUI.SetActivity(ActivityViews.RunOf(EUnionActivityType.TerritoryFightEvent), hide: true);
        clockUI.stateChangeNotify = SetButton;
        pageButton.changePageCallback = RequestStagePageUnionRecord;
        // Shows what is already stored while the page is being fetched.
        UpdateUI(territory);
        RequestStagePageUnionRecord(1);
    }

    /// <param name="requestPage">From 1.</param>
    public void RequestStagePageUnionRecord(int requestPage)
    {
        if (territoryObject == null) return;
        // Keeps stage and page in locals for the later comparison and moves pageIndex at once;
        // page 1 of the buttons becomes index 0.
        var (stageKey, page) = (territoryObject.StageKey, pageIndex = requestPage - 1);
        connectingImage.Active = true;
        scroll.Object.Active = false;
        emptyState.Active = false;
        Controller.RequestStagePageUnionRecord(stageKey, page, GameDefinitions.Instance.LEADERBOARD_COLUMN_COUNT, () =>
        {
            // Only the answer to the latest choice is drawn. After quick clicks on pages 2 and 3,
            // pageIndex is 2, so the answer for index 1 is dropped.
            if (this != null && territoryObject != null && (territoryObject.StageKey, pageIndex) == (stageKey, page))
                ReceiveUnionRecordCallback(territoryObject);
        });
    }

    public void OnClick_Fight()
    {
        if (territoryObject != null && ChosenDeck is { } deck) territoryObject.OnClick_Fight(deck.Key);
    }

    public void OnClick_Reward() => TerritoryRewardInformationPopup.Open(territoryObject != null ? territoryObject.StageExcelEntity : null);

    public void OnClick_Replay() => TerritoryReplayPopup.Open(Controller.eventData);

    public void OnClick_ShowInfoRegion() => showInfoTargetRect.Explain(Localizer.GetLocalization("UIResourceBar", "GuildBattlePointDesc"));

    /// <summary>
    /// Uses the runtime type, so that the derived TerritoryStageLeaderboardPopup closes itself and
    /// not its base type.
    /// </summary>
    public void OnClick_Close() => Screens.ClosePopupDirectly(GetType());

    private void ReceiveUnionRecordCallback(TerritoryObject territory)
    {
        var page = Controller.PageOf(territory.StageKey, pageIndex);
        // A rank below 1 means unranked and goes to the end: 0, 2, 1 becomes 1, 2, 0.
        List<TerritoryActivity_RankData> unions = [.. (page.PageUnionData ?? []).OrderBy(static union => union.rank < 1 ? int.MaxValue : union.rank)];
        connectingImage.Active = false;
        scroll.Object.Active = true;
        emptyState.Active = unions.Count == 0;
        pageButton.SetPage(pageIndex + 1, page.maxPage);
        pageButton.Object.Active = page.maxPage > 1;
        rankItems.Fill(rankItemPattern, unions, (row, union) => row.SetRankData(territory.LeaderboardID, union));
        // Gives -1 if the own union is not on this page. The row lookup then yields null, and
        // selfRank appears as a separate row instead.
        var own = unions.FindIndex(static union => union.unionData?.UnionKey == Player.UnionKey);
        scroll.ShowRow(rankItems.ElementAtOrDefault(own));
        selfRank.Object.Active = own < 0;
        UpdateUI(territory);
        // The own score comes with a second answer, which redraws whatever territory is stored by
        // then.
        Controller.RequestUnionMemberScore(selfOnly: true, () =>
        {
            if (this != null && territoryObject != null) UpdateUI(territoryObject);
        });
    }

    private void UpdateUI(TerritoryObject territory)
    {
        var (own, rival) = (territory.UnionRankData, Controller.GetClosestRankData(territory.StageKey));
        // Points and goal are read when the bar asks for its text, not here.
        percentageBar.SetTextDelegate(() => $"{territory.CurrentPoint}/<color=#C9641A>{territory.MinRewardPoint}</color>");
        percentageBar.SetPercentage(territory.Percentage);
        percentageBar.UpdateTitleText();
        passedMark.Active = territory.CurrentPoint >= territory.MinRewardPoint;
        myScoreText.Content = $"{territory.SelfStageScore}";
        markGroup.Toggle(territory.RankState);

        // Both unions must be ranked and carry their data; the null-forgiving operators in the
        // next line rely on this test.
        rankAreCloseUI.Object.Active = own is { rank: >= 1, unionData: not null } && rival is { rank: >= 1, unionData: not null };
        if (rankAreCloseUI.Object.Active) rankAreCloseUI.SetData(own!.unionData!, rival!.unionData!);

        // Must be set before SetRankData, which calls it. The answer false gives this row the
        // background of other unions and keeps its reward animator off, although it shows the own
        // union.
        selfRank.IsSelfDelegate = static () => false;
        // Without a standing, rank and score are 0, which the row shows as unranked with "-" for
        // the score.
        selfRank.SetRankData(territory.LeaderboardID, own ?? new(Player.playerUnion?.unionDB ?? new(), 0, 0));
    }

    private void RefreshDeckUI(DeckDBEntity? deck)
    {
        deckPreviewCharacter.Object.Active = deck is not null;
        // Without a deck there are no totals: the hero is hidden and the card list is shown empty.
        var shown = deck is null ? null : new DeckTotals(deck, Player.playerCard ?? []);
        if (shown is not null) deckPreviewCharacter.SetData(shown.Hero);
        deckPreviewCharacter.progress.Object.Active = false;
        deckCards.ShowDeck(deckCardPattern, shown?.Cards ?? [], shown?.Cards.Count ?? 0);
        SetFightButton(deck);
    }

    /// <summary>
    /// A phase change brings no deck with it, so the chosen one is looked up again.
    /// </summary>
    private void SetButton() => SetFightButton(ChosenDeck);

    private void SetFightButton(DeckDBEntity? deck)
    {
        // The deck pattern fails on null, so the card checks after it run only on an existing deck
        // of the Normal type. The result also decides whether the button can be pressed.
        blockImage.Active = Player.IsUnionActivityOpen(EUnionActivityType.TerritoryFightEvent)
            && deck is { deckType: EDeckType.Normal } && deck.CheckCardCountValid(Player) && deck.CheckAllCardMatchDeckType();
        fightButton.SetInteractableAndGrey(blockImage.Active);
    }
}

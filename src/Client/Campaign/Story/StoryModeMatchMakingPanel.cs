/*
 * Lets the player choose a deck for one stage, and hands the stage and the deck's key to the
 * callback from SetData. SetData has to run before the panel is shown, because OnShow prepares the
 * slide for that stage's board. RefreshSelectedDeck is given to the slide as its callback and
 * redraws what depends on the choice. The checks don't keep a deck of their own: they read
 * ChosenDeck, which looks up the slide's current key each time.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The choice of a deck for a story stage that forces none. It shows the rival, and the hero that the stage asks for.</summary>
public class StoryModeMatchMakingPanel : UIPanelBase
{
    [Part] public SceneObject hasDeckGO = null!;
    [Part] public SceneObject noDeckGO = null!;
    [Part] public DoubleNewSelectedDeck selectedDeck = null!;
    [Part] public MM_FullSlide rightSlide = null!;
    [Part] public ButtonAnimationComponent battleButton = null!;
    [Part] public SceneObject heroIconGO = null!;
    [Part] public Image heroIcon = null!;
    [Part] public Text recommendLV = null!;
    [Part] private Text stageName = null!;
    [Part] private Text lesson = null!;
    [Part] private Image sky = null!;
    [Part] private Image island = null!;
    [Part] private Image rival = null!;
    public SKColor warningColor = new(254, 131, 123);
    [NotCopied] private PvEStoryModeStageExcelEntity stageExcel = null!;
    [NotCopied] private Action<PvEStoryModeStageExcelEntity, int>? onClickBattleCallback;

    /// <summary>
    /// Null when the player has no decks or none with this key. The checks below then fail or work
    /// with the hero id -1.
    /// </summary>
    private DeckDBEntity? ChosenDeck => Player.playerDeck?.GetValueOrDefault(rightSlide.deckSlide.currentDeckKey);

    /// <param name="onBattle">Gets the stage and the chosen deck's key.</param>
    public void SetData(PvEStoryModeStageExcelEntity stage, Action<PvEStoryModeStageExcelEntity, int> onBattle)
    {
        stageExcel = stage;
        onClickBattleCallback = onBattle;
        // The stage needs a campaign with a custom fight and an existing board. Only the enemy may
        // be missing, which hides the rival.
        var fight = stage.CampaignExcel!.CustomFightExcel!;
        stageName.Content = stage.CampaignExcel.name;
        lesson.Content = stage.CampaignExcel.desc;
        var board = ArenaSettingExcelManager.Instance.GetDataByID(fight.BoardId)!;
        sky.Sprite = StaticDataGetter.GetBattleBG(board.bgName);
        island.Sprite = StaticDataGetter.GetBattleMiniMap(board.miniMapIconName);
        var enemy = fight.CustomFightPlayerExcel_Enemy?.CharId ?? -1;
        rival.Object.Active = enemy > 0;
        if (enemy > 0) rival.Sprite = StaticDataGetter.LoadUIVSChar(enemy, "", out _);
    }

    public override void OnShow()
    {
        base.OnShow();
        Screens.HideAllUIBase<UIBarBase>();
        // Comes before the refresh, because ChosenDeck reads its key from the slide.
        SliderInit();
        RefreshSelectedDeck(ChosenDeck);
    }

    public override void OnPress_SmartphonePrev()
    {
        // The first press closes an open slide, and the panel is left only if there was none to
        // close.
        if (!rightSlide.CloseOpenSlide()) OnClick_Back();
    }

    public void SliderInit() => rightSlide.Prepare(
        LastDeckType.StoryBattle, EDeckType.Normal, [stageExcel.CampaignExcel!.CustomFightExcel!.BoardId], RefreshSelectedDeck);

    public void RefreshSelectedDeck(DeckDBEntity? deck)
    {
        hasDeckGO.Active = deck is not null;
        noDeckGO.Active = deck is null;
        selectedDeck.SetDeck(Player.playerDBEntity!, deck, Player.playerCard ?? []);
        // A deck with a valid card count but the wrong hero can still be pressed though it isn't
        // shown as ready, so that OnClick_GoBattle can explain what is wrong.
        battleButton.SetInteractable(interactable: CheckPlayerDeckValid(), showInteractable: CheckPlayerDeckValid() && CheckCharacterMatchStageConstrain());
        SetHeroIcon();
        SetRecommendLV();
    }

    public void SetHeroIcon()
    {
        // The icon is a hint at the hero that is asked for, so it goes away once the chosen deck
        // has that hero. An id of 0 or less shows none.
        heroIconGO.Active = TryGetStageCharacterContrain(out var hero) && hero > 0 && !CheckCharacterMatchStageConstrain();
        if (heroIconGO.Active) heroIcon.Sprite = StaticDataGetter.LoadRoleToken(hero, "");
    }

    public void SetRecommendLV()
    {
        // Without a deck, or without the hero's card, the level counts as 0. A level equal to the
        // recommended one stays white: for 5, a level of 4 gives the warning colour and 5 doesn't.
        var level = Player.playerCard?.GetValueOrDefault(ChosenDeck?.CharacterCardId ?? -1)?.CardLevel ?? 0;
        recommendLV.Content = stageExcel.GetRecommendText;
        recommendLV.Color = level < stageExcel.RecommendLV ? warningColor : SKColors.White;
    }

    public bool CheckPlayerDeckValid() => ChosenDeck?.CheckCardCountValid(Player) == true;

    /// <returns>False if the stage's rows are missing.</returns>
    public bool TryGetStageCharacterContrain(out int heroId)
    {
        heroId = stageExcel.PlayerSide?.characterIdConstrain ?? -1;
        return stageExcel.PlayerSide is not null;
    }

    /// <summary>
    /// A missing player side counts as no match, so a battle can't be started from here without
    /// that row.
    /// </summary>
    public bool CheckCharacterMatchStageConstrain() => stageExcel.PlayerSide?.AllowsHero(ChosenDeck?.CharacterCardId ?? -1) == true;

    /// <summary>
    /// Names the hero if its card is found, and otherwise falls back to the general text of the
    /// result code.
    /// </summary>
    public string GetCharacterNotMatchMessage() => TryGetStageCharacterContrain(out var id) && BaseCardExcelManager.Instance.GetDataByID(id) is { } hero
        ? string.Format(Localizer.GetLocalization("StoryMatchMakingPanel", "CharacterNotMatchErrorMessage"), hero.cardName)
        : GameOPResultCode.StoryMode_CharacterNotMatchStageConstrain.getDisplayString();

    public void OnClick_GoBattle()
    {
        // Also makes sure that ChosenDeck isn't null when its key is read below.
        if (!CheckPlayerDeckValid()) return;
        if (CheckCharacterMatchStageConstrain()) onClickBattleCallback?.Invoke(stageExcel, ChosenDeck!.Key);
        else Screens.ShowLifeTimeMessage(GetCharacterNotMatchMessage());
    }

    public void OnClick_ChooseDeck() => rightSlide.deckSlide.OnClick_MainButton();

    public void OnClick_EditDeck() => rightSlide.deckSlide.OnClick_Edit(clickFromOtherButton: true);

    /// <summary>
    /// Goes back to the map and opens the page of the stage's series from the callback given to
    /// ShowPanel.
    /// </summary>
    public void OnClick_Back() => Screens.ShowPanel<PvEStoryModePanel>(() => StoryModeCharPagePopup.Open(stageExcel.seriesID));
}

/*
 * Runs the level-up popup by wiring its card, progress bar, attribute rows and growth row into one
 * callback chain. OnCreated links the steps, and SetCardLevelUpData fills the parts from the
 * record at its old level. The chain ends in Finish, reached through the last row or through
 * Onclick_Skip, which swaps the skip button for the finish button and lets a click close the
 * popup. The info popup's ExpAnimation waits until the hide animation is over.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Celebrates a level-up as a chain of animations: the card shows up, its pieces are spent, it shines and pops to the new level, then its
/// numbers count up one after another.
/// </summary>
public class CardLevelUpPanel : UIPopupBase
{
    [Part] public CardLevelUpPanel_CardImage cardImage = null!;
    [Part] public LevelUpCard_Progress progress = null!;
    [Part] public CardLevelUP_Params paramsParent = null!;
    [Part] public CardLevelUP_Growth cardGrowth = null!;
    [Part] public SceneObject skipButton = null!;
    [Part] public SceneObject finishButton = null!;
    public Image? backgroundImage;
    public Sprite? normalBG;
    public Sprite? partyBG;

    [NotCopied] private bool clickToFinish;
    [NotCopied] private bool showGrowthArea;
    [NotCopied] private Action? callback;

    public override bool AutoHideByBlackBackground => false;

    /// <summary>Call it while the info popup's card is still at its old level.</summary>
    /// <param name="offset">The number of levels gained.</param>
    public void SetCardLevelUpData(CardInfoPopupBase card, int offset)
    {
        var (record, isHero) = (card.cardController.cardInfo, card.cardController.IsCharacter);
        skipButton.Active = false;
        finishButton.Active = false;
        clickToFinish = false;
        popupState = 0;
        callback = card.ExpAnimation;

        cardImage.Init(record, offset);
        progress.Init(record, offset);
        paramsParent.Init(isHero ? UICardInfoBase.GetCharUpAttributes(record, offset, out _, out _) : UICardInfoBase.GetUpAttributes(record, offset));
        // The gained levels go into one of the two sums: a hero that gains 2 passes 0 card levels
        // and 2 hero levels.
        cardGrowth.Init(cardLevels: isHero ? 0 : offset, heroLevels: isHero ? offset : 0);
        showGrowthArea = card.deckType == EDeckType.Normal && GameDefinitions.Instance.ACRIVE_CARD_AND_CHAR_GROWTH_VALUE;
        if (backgroundImage != null) backgroundImage.Sprite = card.deckType == EDeckType.Night ? partyBG : normalBG;

        AudioManager.Instance.PlayEmptyMusic();
        AudioManager.Instance.PlaySound(SoundEvent.ChestEnter);
    }

    /// <summary>A click anywhere ends the row that is counting, or closes the finished popup.</summary>
    public void OnClick_Background()
    {
        // Skipping a row fires its callback, which starts the next one, so repeated clicks step
        // through the rows until the last leads to Finish.
        if (clickToFinish) Onclick_Finish();
        else paramsParent.SkipCurrentRow();
    }

    public void Onclick_Skip()
    {
        cardImage.QuickEnd();
        progress.AnimQuickEnd();
        // This drops the rows' callbacks, so ParamFinish doesn't run and the growth row and Finish
        // have to be called here.
        paramsParent.QuickEnd();
        if (showGrowthArea) cardGrowth.QuickEnd();
        Finish();
    }

    public void Onclick_Finish() => Screens.ClosePopupDirectly<CardLevelUpPanel>();

    public override void OnPress_SmartphonePrev()
    {
        if (clickToFinish) Onclick_Finish();
        else Onclick_Skip();
    }

    public override void OnHide()
    {
        cardImage.RemoveEffect();
        AudioManager.Instance.PlayMainMusic();
    }

    public override void OnHideAnimationOverGai()
    {
        base.OnHideAnimationOverGai();
        // The field is emptied before the call, so the callback runs once per showing, and data
        // set by the callback itself isn't wiped afterwards.
        var closed = callback;
        callback = null;
        closed?.Invoke();
    }

    protected override void OnCreated()
    {
        cardImage.StartMoveCallBack = progress.StartMoveAnim;
        cardImage.ShowUpFinish = progress.StartFade;
        progress.CallBack = cardImage.StartShine;
        cardImage.ShineFinishCallBack = () =>
        {
            // The button appears only when the rows begin; OnPress_SmartphonePrev can skip before
            // that.
            skipButton.Active = true;
            paramsParent.StartNextRow();
        };
        paramsParent.ParamFinish = () =>
        {
            // Nothing waits for the growth row: the popup can be closed while it still counts.
            if (showGrowthArea) cardGrowth.StartAnim();
            Finish();
        };
    }

    private void Finish()
    {
        skipButton.Active = false;
        finishButton.Active = true;
        clickToFinish = true;
        popupState = 1;
        cardImage.StopPop();
        TutorialRuntimeManager.StaticRecheckTutorial();
    }
}

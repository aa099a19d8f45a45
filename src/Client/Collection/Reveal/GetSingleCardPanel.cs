/*
 * Runs a reveal as a chain of routines and animation callbacks. Init copies the card's record and
 * draws it without the gain, and OnShowOver starts Reveal, which triggers the card animation. That
 * animation's callback starts CountIntoBar, which either finishes or, for a hero now complete,
 * starts the transition whose callbacks redraw the card and finish. Init must come before showing,
 * as the later steps work on its copy and quantity.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Reveals pieces of one card that the player gained outside a battle, and counts them into the card's bar. A hero whom they complete
/// turns from the piece look into the whole card.
/// </summary>
public class GetSingleCardPanel : UIPopupBase
{
    private const float RevealDelay = 0.5f;

    [Part] public Animator cardAnimator = null!;
    [Part] public GetSingleCardPanel_AnimCallBack callbackScript = null!;
    [Part] public AnimCallBack callBackForAnimTransition = null!;
    [Part] public GeneralCard generalCard = null!;
    [Part] public GeneralCharCard generalCharCard = null!;
    [Part] public Text cardNameText = null!;
    [Part] public Text quantityText = null!;

    /// <summary>The pile beside the amount, which turns grey once it has been counted into the bar.</summary>
    [Part] public AllImageColorGrey cardControl = null!;
    [Part] public MovableProgressBar newProgressBar = null!;
    [Part] public MovableProgressBarForSimpleChar progressBarForPieceChar = null!;
    [Part] public SceneObject transitionEffect = null!;
    [Part] public SceneObject okButtonOB = null!;
    public SceneObject? canUseTag;
    public Animator? newCharShakeAnim;
    public float numberMoveTime = 0.6f;
    public float DelayThenTransition = 0.4f;

    /// <summary>
    /// The card as it was before the gain. It is not changed while counting; methods that need the
    /// new state add the quantity themselves.
    /// </summary>
    [NotCopied] private CardDBEntity tempDB = null!;
    [NotCopied] private int quantity;
    /// <summary>
    /// Set by Init and cleared once Reveal has started. While it is set, an animation callback left
    /// over from the card before is ignored.
    /// </summary>
    [NotCopied] private bool isRevealDue;
    [NotCopied] private Action? closePopupCallBack;

    /// <summary>Whether the player's records already hold the gain.</summary>
    public enum ShowBeforeOrAfterDataUpdate
    {
        ShowBeforeDataUpdate = 0,
        ShowAfterDataUpdate = 1,
    }

    private bool IsHero => tempDB.cardExcel!.cardType == ECardType.Character;

    /// <summary>
    /// Judged without the gain, so it stays true for a hero whom this gain completes, even after
    /// the count.
    /// </summary>
    private bool isCharCardAndNotActive => tempDB.ThisIsCharCardAndNotActiveYet();

    /// <summary>Does nothing for a reward that is no card.</summary>
    public void Init(SingleFinalRewardData singleFinal, Action? closePopupCallBack, ShowBeforeOrAfterDataUpdate beforeOrAfterDataUpdate)
    {
        if (singleFinal.rewardType == FinalRewardType.SpecificCard)
            Init(singleFinal.intParam, singleFinal.quantity, closePopupCallBack, beforeOrAfterDataUpdate);
    }

    /// <param name="closePopupCallBack">Called when the popup has gone.</param>
    public void Init(int cardID, int quantity, Action? closePopupCallBack, ShowBeforeOrAfterDataUpdate beforeOrAfterDataUpdate)
    {
        // A count still running for the card before would go on writing into the same texts.
        StopAllRoutines();
        this.quantity = quantity;
        this.closePopupCallBack = closePopupCallBack;
        isRevealDue = true;

        // Always a copy: the caller may apply the gain while the popup counts.
        tempDB = CardUtility.CheckPlayerHasCard(cardID) ? CardUtility.GetCardDB(cardID).Clone() : NewCardController.Preview(cardID).cardInfo;
        // Takes the gain back out, so that the bar has something to count: with 20 pieces recorded
        // and 6 gained it starts at 14. The start never falls below zero.
        if (beforeOrAfterDataUpdate == ShowBeforeOrAfterDataUpdate.ShowAfterDataUpdate) tempDB.CardPiece = Math.Max(0, tempDB.CardPiece - quantity);

        transitionEffect.Active = okButtonOB.Active = false;
        cardControl.SetAllImageColorGrey(false);
        ShowCanUse(false);
        cardNameText.Content = tempDB.cardExcel!.cardName;
        quantityText.Content = Counts.Times(quantity);
        newProgressBar.SetAnimTime(numberMoveTime);
        ShowCard(piecesAdded: 0);
        if (cardAnimator.IsActiveAndEnabled) cardAnimator.Play("Waiting");
    }

    public void SetCardName(string name) => cardNameText.Content = name;

    public void Onclick_ClosePopup() => Screens.ClosePopupDirectly<GetSingleCardPanel>();

    /// <summary>
    /// Showing the popup again without a new Init doesn't repeat the reveal.
    /// </summary>
    public override void OnShowOver()
    {
        base.OnShowOver();
        if (isRevealDue) StartRoutine(Reveal());
        isRevealDue = false;
    }

    public override void OnHide() => StopAllRoutines();

    public override void OnHideAnimationOverGai()
    {
        // Cleared before the call, so that it runs once and a callback that calls Init for the
        // next card doesn't lose the new callback.
        var closed = closePopupCallBack;
        closePopupCallBack = null;
        base.OnHideAnimationOverGai();
        closed?.Invoke();
    }

    protected override void OnCreated()
    {
        callbackScript.callBackToParent = () =>
        {
            if (IsOpen && !isRevealDue) StartRoutine(CountIntoBar());
        };
        // Redraws the hero with the gain included, which makes it the whole card. The OK button
        // comes only with the hide callback.
        callBackForAnimTransition.showAnimCallback = () => ShowCard(quantity);
        callBackForAnimTransition.hideAnimCallback = () =>
        {
            Finish();
            ShowCanUse(true);
        };
    }

    /// <summary>
    /// Draws the card as it would be with piecesAdded more pieces: 0 before the count, the full
    /// quantity after a hero's transition. Whether it is whole decides the look, the level display
    /// and the bar.
    /// </summary>
    private void ShowCard(int piecesAdded)
    {
        var row = tempDB.cardExcel!;
        tempDB.GetProgressBarUseParams(out var isWhole, out var thisCardPiece, out var requirePiece, piecesAdded);
        generalCharCard.Object.Active = IsHero;
        generalCard.Object.Active = !IsHero;
        if (IsHero)
        {
            generalCharCard.InitBasicImage(row, showActiveCard: isWhole, useGrayShader: true, setGray: !isWhole);
            generalCharCard.InitDecoration(row.id, tempDB.CardLevel, showName: true, showLevel: isWhole);
        }
        else
        {
            generalCard.InitBasicImage(row);
            generalCard.InitDecoration(row.id, tempDB.CardLevel, showCardFuncTypeIcon: true, showName: true, showLevel: true, showCost: true);
        }
        // Both are hidden first, or the piece bar would stay when a hero turns whole.
        newProgressBar.Object.Active = progressBarForPieceChar.Object.Active = false;
        (isWhole ? newProgressBar : progressBarForPieceChar).InitWithoutStart(thisCardPiece, requirePiece, quantity);
    }

    private IEnumerator Reveal()
    {
        yield return Wait.Seconds(RevealDelay);
        cardAnimator.SetTrigger(IsHero ? "GetCharCard" : "GetCard");
        AudioManager.Instance.PlaySound(SoundEvent.ChestSingleGet);
    }

    /// <summary>
    /// Moves the bar up while the amount runs down, then either finishes or starts the hero's
    /// transition.
    /// </summary>
    private IEnumerator CountIntoBar()
    {
        // Has to be the bar that ShowCard has just filled, since the start and the denominator are
        // read from it.
        var bar = isCharCardAndNotActive ? progressBarForPieceChar : newProgressBar;
        StartRoutine(bar.StartMoving(bar.numerator, bar.numerator + quantity, bar.denominator));
        yield return Wait.NextFrame;
        for (float elapsed = 0; elapsed < numberMoveTime;)
        {
            // Capped at the full time, so the amount ends at exactly zero. With 6 pieces and 0.6
            // seconds, 0.3 seconds leave 6 * (1 - 0.5) = 3. A time of zero skips the loop and its
            // division.
            elapsed = Math.Min(elapsed + Clock.FrameTime, numberMoveTime);
            quantityText.Content = Counts.Times(MathF.Round(quantity * (1 - elapsed / numberMoveTime)));
            yield return Wait.FixedStep;
        }
        // Left at zero, it would read as if nothing had been given.
        quantityText.Content = $"+{quantity}";
        // Only a hero who was incomplete before and is complete with the gain goes on. If 20
        // pieces are needed, 7 + 13 does and 7 + 12 stops here.
        if (!isCharCardAndNotActive || tempDB.ThisIsCharCardAndNotActiveYet(quantity))
        {
            Finish();
            yield break;
        }
        yield return Wait.Seconds(DelayThenTransition);
        transitionEffect.Active = true;
        // The OK button is still hidden here; Finish shows it when the transition's hide callback
        // runs.
        cardAnimator.SetTrigger("PieceCharToWholeChar");
        AudioManager.Instance.PlaySound(SoundEvent.LevelUpStart);
    }

    private void Finish()
    {
        cardControl.SetAllImageColorGrey(true);
        okButtonOB.Active = true;
    }

    /// <summary>
    /// Turned on only after a hero's transition; Init turns it off again for the next card.
    /// </summary>
    private void ShowCanUse(bool isShown)
    {
        CardLooks.Show(canUseTag, isShown);
        if (newCharShakeAnim != null) newCharShakeAnim.Enabled = isShown;
    }
}

/*
 * Runs the invitation as a chain of animation callbacks, or shows it at once if openWithAnim is
 * false. OnShowAnimationStart starts the body animation; its show callback leads to BunDropDown,
 * which starts the cut-in, whose callback CutInDown reveals the popup body and starts the body
 * animation a second time. This time only the hide callback is set, so the chain ends in
 * PopupFadeInDown with the dialog. While the popup is shown, OnFrameWhileShown keeps the remaining
 * time up to date.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Invites the player to the payment event. A diamond falls, a flash brings in the poster, and its host speaks.</summary>
public class PayRankPromotePopup : UIPopupBase
{
    [Part] private SceneObject popupBody = null!;
    [Part] private CanvasGroup canvasGroup = null!;
    [Part] private SceneObject animatedBody = null!;
    [Part] private Animator fadeInAnimator = null!;
    [Part] private AnimCallBack animCallBack = null!;
    [Part] private Animator bodyAnimator = null!;
    [Part] private AnimCallBack bodyCallBack = null!;
    [Part] private Text timeText = null!;
    [Part] private Image img_dialog = null!;
    [Part] private Image img_title = null!;
    [Part] private Image img_content = null!;
    [NotCopied] private DateTime endDate;
    [NotCopied] private long shownSeconds;
    [NotCopied] private bool openWithAnim = true;

    public override bool AutoCloseWhenBuyFinishUnderThisPopup => true;

    public override bool AutoHideByBlackBackground => false;

    /// <summary>
    /// Must be called before the popup is shown, since OnShowAnimationStart reads the value; it
    /// holds until it is set again.
    /// </summary>
    public void SetOpenWithAnim(bool withAnimation) => openWithAnim = withAnimation;

    public override void OnShow()
    {
        base.OnShow();
        // Without a current event the former date stays; if there was none, it is the default
        // date, which OnFrameWhileShown treats as over.
        endDate = Player.current_PayRankLeaderBoard?.finishTime ?? endDate;
        var definitions = GameDefinitions.Instance;
        PayRankTexts.Load(img_dialog, definitions.PAYRANK_PROMOTE_DIALOG);
        PayRankTexts.Load(img_title, definitions.PAYRANK_PROMOTE_TITLE);
        PayRankTexts.Load(img_content, definitions.PAYRANK_PROMOTE_CONTENT);
    }

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        fadeInAnimator.Enabled = bodyAnimator.Enabled = animatedBody.Active = openWithAnim;
        popupBody.Active = !openWithAnim;
        canvasGroup.Alpha = openWithAnim ? 0 : 1;
        if (!openWithAnim) return;
        bodyCallBack.showAnimCallback = BunDropDown;
        CharMoveDown();
    }

    public void OnClick_Close() => this.CloseAndRun(null);

    public void OnClick_Info() => PayRankTexts.ShowInfo(new Vector2(1, 0.65f), OnClick_GotoLeaderboard);

    public void OnClick_GotoLeaderboard() => this.CloseAndRun(PayRankButton.OpenBoard);

    protected override void OnFrameWhileShown()
    {
        var left = endDate - TimeControl.GetNowTime();
        // The text is rebuilt only when the whole seconds change: 61.9 and 61.2 seconds both give
        // 61. After the end, the last text stays.
        if (left <= TimeSpan.Zero || (long)left.TotalSeconds == shownSeconds) return;
        shownSeconds = (long)left.TotalSeconds;
        timeText.Content = string.Format(PayRankTexts.Of("ShowEndTime"), TimeControl.GetTimeFormatShort(left, showZero: true));
    }

    private void CharMoveDown()
    {
        bodyCallBack.hideAnimCallback = PopupFadeInDown;
        fadeInAnimator.SetTrigger("FadeOut");
        bodyAnimator.SetTrigger("FadeIn");
    }

    /// <summary>The diamond has landed for the first time.</summary>
    private void BunDropDown()
    {
        // Both are cleared: the show callback would start the cut-in again on the second run, and
        // the hide callback would end the sequence during the first.
        bodyCallBack.showAnimCallback = null;
        bodyCallBack.hideAnimCallback = null;
        animCallBack.showAnimCallback = CutInDown;
        fadeInAnimator.SetTrigger("CutIn");
    }

    private void CutInDown()
    {
        animCallBack.showAnimCallback = null;
        popupBody.Active = true;
        canvasGroup.Alpha = 1;
        runningCoroutines.Add(StartRoutine(EnterAgain()));

        IEnumerator EnterAgain()
        {
            yield return null;
            CharMoveDown();
        }
    }

    private void PopupFadeInDown()
    {
        animatedBody.Active = false;
        bodyAnimator.SetTrigger("Dialog");
    }
}

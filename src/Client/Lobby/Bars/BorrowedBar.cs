using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// A bar of the main screens, which popups dim like the rest. Flying rewards bring it in where it isn't shown, and above the popup until the last of
/// them has landed.
/// </summary>
public abstract class BorrowedBar : UIBarBase
{
    /// <summary>Still beneath what dims the screen behind the next popup.</summary>
    private const int AbovePopup = 4;

    [Part] public CanvasGroup canvas = null!;
    public float fadeInTime = 0.5f;

    /// <summary>The calls of <see cref="FadeIn"/> that are still without their <see cref="FadeOut"/>.</summary>
    [NotCopied] public int FadeOutCount;
    [NotCopied] private Routine? cor_Fade;

    public override bool isImportant => true;

    /// <summary>The bar is on screen anyway, so it never fades.</summary>
    protected virtual bool StaysShown => false;

    public override void OnShow()
    {
        StopFade();
        base.OnShow();
    }

    public override void OnHide()
    {
        StopFade();
        FadeOutCount = 0;
        LieAbove(null);
        base.OnHide();
    }

    public void FadeIn()
    {
        if (FadeOutCount++ < 1 && !StaysShown) Fade(0, 1);
        LieAbove(Screens.currentPopup);
    }

    public void FadeOut()
    {
        FadeOutCount = Math.Max(0, FadeOutCount - 1);
        if (FadeOutCount > 0) return;
        if (StaysShown) LieAbove(null);
        else Fade(1, 0);
    }

    /// <summary>Above a popup the bar only shows what it holds: its buttons lead to other screens.</summary>
    /// <param name="popup"><c>null</c> puts it back on the screen.</param>
    protected virtual void LieAbove(UIPopupBase? popup)
    {
        setCanvasOrder(popup is null ? getPresaveCanvasOrder() : popup.getNowCanvasOrder() + AbovePopup);
        canvas.BlocksHits = popup is null;
    }

    private void StopFade()
    {
        cor_Fade?.Stop();
        canvas.Alpha = 1;
    }

    private void Fade(float from, float to)
    {
        cor_Fade?.Stop();
        cor_Fade = StartRoutine(Fading());

        IEnumerator Fading()
        {
            for (var time = 0f; time < fadeInTime; time += Clock.FrameTime)
            {
                canvas.Alpha = float.Lerp(from, to, time / fadeInTime);
                yield return null;
            }
            cor_Fade = null;
            canvas.Alpha = to;
            if (to == 0) Hide();
        }
    }
}

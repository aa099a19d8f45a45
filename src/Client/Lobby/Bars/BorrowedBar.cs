using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// A bar of the main screens, which popups dim like the rest. Flying rewards bring it in where it isn't shown, and above the popup until none of them
/// is on its way any more.
/// </summary>
public abstract class BorrowedBar : UIBarBase
{
    /// <summary>Still beneath what dims the screen behind the next popup.</summary>
    private const int AbovePopup = 4;

    [Part] public CanvasGroup canvas = null!;
    public float fadeInTime = 0.5f;

    /// <summary>Each says whether something still needs the bar above the popup.</summary>
    [NotCopied] private readonly List<Func<bool>> needs = [];
    [NotCopied] private Routine? cor_Fade;

    public override bool isImportant => true;

    public bool IsLent => needs.Count > 0;

    /// <summary>The bar is on screen anyway, so it never fades.</summary>
    protected virtual bool StaysShown => false;

    public override void OnShow()
    {
        TakeBack();
        base.OnShow();
    }

    public override void OnHide()
    {
        TakeBack();
        base.OnHide();
    }

    /// <summary>Lends the bar to the current popup.</summary>
    /// <param name="isNeeded">Asked in each frame. The bar goes back when nobody needs it any more.</param>
    public void FadeIn(Func<bool> isNeeded)
    {
        if (!IsLent && !StaysShown) Fade(0, 1);
        needs.Add(isNeeded);
        LieAbove(Screens.currentPopup);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (needs.RemoveAll(static isNeeded => !isNeeded()) == 0 || IsLent) return;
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

    private void TakeBack()
    {
        cor_Fade?.Stop();
        canvas.Alpha = 1;
        needs.Clear();
        LieAbove(null);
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

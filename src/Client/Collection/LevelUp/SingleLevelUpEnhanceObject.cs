/*
 * Displays one value of the account level-up and reports when its animation is over. SetData
 * writes both captions but hides the new level and the arrows, PlaySuccessAnim starts the
 * animation, AnimHalf reveals the new level, and AnimCallBack reports the end.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One row of <see cref="PlayerLevelUpPopup"/>: a level before and, if it rises, after.</summary>
[NeedsRect]
public class SingleLevelUpEnhanceObject : Component
{
    [Part] public Text beforeText = null!;
    [Part] public Text afterText = null!;
    [Part] public SceneObject imgArrow = null!;
    [Part] public SceneObject upArrow = null!;

    [NotCopied] private Action? animCallback;
    [NotCopied] private bool isNotUpgrade;

    private Animator anim => GetComponent<Animator>()!;

    public void SetData(int before, int after)
    {
        isNotUpgrade = before == after;
        // Dropped so that a late end of an earlier animation can't report to the previous caller.
        animCallback = null;
        beforeText.Content = Localizer.GetTextOrName("UIShareDeck", "CardLevel", before);
        afterText.Content = Localizer.GetTextOrName("UIShareDeck", "CardLevel", after);
        upArrow.Active = imgArrow.Active = afterText.Object.Active = false;
        if (anim.IsActiveAndEnabled) anim.Play("Idle");
    }

    /// <param name="callback">Called at the end; at once for a row that doesn't rise.</param>
    public void PlaySuccessAnim(Action callback)
    {
        animCallback = callback;
        upArrow.Active = !isNotUpgrade;
        // Whenever the animation can't run, the end must still be reported, or LightUpRows would
        // keep waiting on this row. For 5 to 5 the trigger isn't even tried.
        if (isNotUpgrade || !anim.IsActiveAndEnabled || !anim.SetTrigger("Success")) AnimCallBack();
    }

    public void AnimHalf()
    {
        imgArrow.Active = afterText.Object.Active = true;
        AudioManager.Instance.PlaySound(SoundEvent.LevelUpOneValue);
    }

    public void AnimCallBack() => animCallback?.Invoke();
}

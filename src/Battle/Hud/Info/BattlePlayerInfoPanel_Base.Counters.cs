/*
 * Moves the life and mana counters and the life bar to the player's values, and offers the block's
 * icons and parts to whoever lets things fly there. ExpectGain arms a jump and its timing; the
 * next RefreshCounters that finds a changed value uses it up. It must therefore be called before
 * the refresh that brings the gain.
 */
using Engine;

namespace ZarnGame.Battle;

// Life and mana. When icons fly to a counter, it jumps as they arrive.
public abstract partial class BattlePlayerInfoPanel_Base
{
    private const float BarSeconds = 0.4f;

    [Part] public Slider lifeBar = null!;
    [Part] public DialogPopup dialogPopup = null!;

    /// <summary>Icons are on their way to this block: the next change waits for them.</summary>
    [NotCopied] public bool shouldTextJump;
    [NotCopied] private float textJumpAnimationTime;
    [NotCopied] private float textJumpDelayTime;
    /// <summary>
    /// Both start at 0, so the first refresh takes any other value for a change.
    /// </summary>
    [NotCopied] private float prevHP;
    [NotCopied] private float prevMana;

    /// <param name="animTime">Seconds during which the icons arrive.</param>
    /// <param name="delayTime">Seconds until the first one does.</param>
    public void SetAnimTime(float animTime, float delayTime)
    {
        textJumpAnimationTime = animTime;
        textJumpDelayTime = delayTime;
    }

    Transform IPlayerBlock.LifeIcon => imgLifeIcon.Transform;

    Transform IPlayerBlock.ManaIcon => imgManaIcon.Transform;

    Transform IPlayerBlock.Portrait => playerImage.Transform;

    /// <summary>
    /// The block itself and its visible buff icons; pooled icons that are hidden don't count.
    /// </summary>
    IEnumerable<RectTransform> IPlayerBlock.Parts => [Object.Rect, .. buffParent.Children.Where(static buff => buff.Object.Active).Cast<RectTransform>()];

    void IPlayerBlock.ExpectGain(float gapTime, float reachTime)
    {
        shouldTextJump = true;
        SetAnimTime(gapTime, reachTime);
    }

    void IPlayerBlock.ShowEmoji(string emojiID) => dialogPopup.ShowEmoji(emojiID);

    protected void RefreshCounters()
    {
        // Life goes first and may use up the jump: if life and mana change in one refresh, only
        // life jumps and mana rolls plainly.
        Refresh(txtLife, imgLifeIcon, ownerPlayer.currentLife, ref prevHP);
        Refresh(txtMana, imgManaIcon, ownerPlayer.currentMana, ref prevMana);
        // The bar takes a share, 0.7 for 700 of 1000, and doesn't wait for icons.
        lifeBar.TweenValue("value", (float)ownerPlayer.currentLife / ownerPlayer.info.maxLife, BarSeconds).SetEase(Ease.CubicOut);
    }

    private void Refresh(UI_ScrollingNumber counter, Image icon, int now, ref float before)
    {
        counter.ClearQueue();
        // An unchanged value leaves the flag armed for a later change.
        var jumps = shouldTextJump && now != before;
        if (jumps)
        {
            if (icon.GetComponent<UI_IconFlash>() is { } flash) flash.Flash(textJumpAnimationTime, textJumpDelayTime);
            counter.SetAnimationTime(textJumpAnimationTime, textJumpDelayTime);
            shouldTextJump = false;
        }
        else if (now != before) counter.SetAnimationTime(BarSeconds, delayTime: 0);
        counter.SetNumber(now, jumps);
        before = now;
    }
}

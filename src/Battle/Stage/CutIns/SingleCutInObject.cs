/*
 * Shows one line of battle news with an icon on either side and closes itself after a time.
 * SetContent fills in the text and icons and stores the panel; Show then starts the routine that
 * waits, triggers the closing animation and reports to that panel. SetContent must therefore have
 * run before the wait ends.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>One thing that has happened in the battle.</summary>
[NeedsRect]
public class SingleCutInObject : Component
{
    private const string PopUp = "PopUp";

    [Part] public Text contentText = null!;
    public Image? leftIcon;
    public Image? leftIconBG;
    public Image? rightIcon;
    public Image? rightIconBG;
    [Part] public Animator animator = null!;
    public int iconSize = 90;
    public int iconSizeForCard = 140;
    [NotCopied] private NewCutInPanel parentPanel = null!;

    public void SetContent(string text, Sprite? left, Sprite? right, NewCutInPanel panel)
    {
        contentText.Content = text;
        parentPanel = panel;
        ShowIcon(leftIcon, left);
        ShowIcon(rightIcon, right);
        // A side with an icon gets a margin of 74 and an empty one 20, so a lone left icon gives
        // 74, 4, 20, 6.
        contentText.Object.Rect.Fill(MarginOf(left), 4, MarginOf(right), 6);
    }

    /// <summary>One icon, on the side of those who act: one's own is the left.</summary>
    public void SetContent(string text, Sprite? icon, ECutInType type, bool isCaster, NewCutInPanel panel)
    {
        SetContent(text, isCaster ? icon : null, isCaster ? null : icon, panel);
        // The condition isCaster binds to SecretCard alone: a rival's secret card gets iconSize,
        // while Card, Reaction and God get iconSizeForCard for both sides.
        var showsCard = type is ECutInType.Card or ECutInType.Reaction or ECutInType.God || type == ECutInType.SecretCard && isCaster;
        Vector2 size = new(showsCard ? iconSizeForCard : iconSize);
        if (leftIcon != null) leftIcon.Object.Rect.SizeDelta = size;
        if (rightIcon != null) rightIcon.Object.Rect.SizeDelta = size;
        if (leftIconBG != null) leftIconBG.Object.Active = type == ECutInType.Ultimate && isCaster;
        if (rightIconBG != null) rightIconBG.Object.Active = type == ECutInType.Ultimate && !isCaster;
    }

    /// <param name="seconds">Until it closes by itself.</param>
    public void Show(float seconds)
    {
        animator.SetTrigger(PopUp);
        StartRoutine(WaitAndFadeOut(seconds));
    }

    /// <summary>A newer one has come below it.</summary>
    public void MoveUp() => animator.SetTrigger(PopUp);

    public IEnumerator WaitAndFadeOut(float seconds)
    {
        yield return Wait.Seconds(seconds);
        animator.SetTrigger("Close");
        // The panel is told directly after the trigger is set, not when the closing animation has
        // played.
        parentPanel.SingleCutInObjectDestroy(this);
    }

    private static float MarginOf(Sprite? icon) => icon == null ? 20 : 74;

    private static void ShowIcon(Image? image, Sprite? sprite)
    {
        if (image == null) return;
        image.Object.Active = sprite != null;
        image.Sprite = sprite;
    }
}

/// <summary>The variant for battles of more than two.</summary>
public class Multi_SingleCutInObject : SingleCutInObject;

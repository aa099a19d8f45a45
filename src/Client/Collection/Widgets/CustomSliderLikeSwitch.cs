/*
 * Keeps which of two views is shown and moves a knob and background to match. A press flips the
 * state, redraws and then runs the callback of the new side; ResetUIAndParam does the same without
 * the callback, for setting a start position.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A switch between two views, with a knob that slides left or right.</summary>
[NeedsRect]
public class CustomSliderLikeSwitch : Component
{
    [Part] public Transform handleObject = null!;
    [Part] public Image bgImage = null!;
    public Sprite? leftBgSprite;
    public Sprite? rightBgSprite;
    [Part] public Transform leftPosPivot = null!;
    [Part] public Transform rightPosPivot = null!;

    [NotCopied] private Action? toLeftCallBack;
    [NotCopied] private Action? toRightCallBack;

    public bool nowShowLeft { get; private set; } = true;

    public void Init(Action? toLeft, Action? toRight)
    {
        toLeftCallBack = toLeft;
        toRightCallBack = toRight;
    }

    /// <summary>Places the switch without running a callback.</summary>
    public void ResetUIAndParam(bool setToLeft)
    {
        nowShowLeft = setToLeft;
        UISetToLeftOrRight(setToLeft);
    }

    /// <summary>
    /// Changes the look only. Called alone, it leaves nowShowLeft as it was, and the next press
    /// flips from that stored side.
    /// </summary>
    public void UISetToLeftOrRight(bool left)
    {
        handleObject.Position = (left ? leftPosPivot : rightPosPivot).Position;
        bgImage.Sprite = left ? leftBgSprite : rightBgSprite;
    }

    public void Onclick_PressSlider()
    {
        // The state flips first, so the callback below belongs to the new side: a press while left
        // is shown runs toRightCallBack.
        ResetUIAndParam(!nowShowLeft);
        (nowShowLeft ? toLeftCallBack : toRightCallBack)?.Invoke();
    }
}

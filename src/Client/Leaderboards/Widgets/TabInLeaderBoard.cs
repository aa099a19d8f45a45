/*
 * Extends a tab with text and outline colours that follow its activation, and with a normal and a
 * purple set of looks. The switch methods only copy one set into the fields in use; Activate then
 * applies the text colours, so call it after a switch.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A board's tab with two palettes. A new palette shows with the next <see cref="Activate"/>.</summary>
public class TabInLeaderBoard : Tab
{
    public Sprite? normalSprite;
    public Sprite? normalGreySprite;
    public Sprite? purpleNornalSprite;
    public Sprite? purpleGreySprite;
    /// <summary>
    /// The text colour while activated. Both switch methods overwrite it, so a lasting change
    /// belongs in normalTxtColor or purpleNormalTxtColor.
    /// </summary>
    public SKColor targetNormalColor = SKColors.White;
    public SKColor targetGreyColor = Palette.Lilac;
    public SKColor normalTxtColor = SKColors.White;
    public SKColor normalGeryTxtColor = Palette.Lilac;
    public SKColor purpleNormalTxtColor = SKColors.White;
    public SKColor purpleGreyTxtColor = Palette.Lilac;
    public SKColor normalTxtOutlineColor = Palette.Ink;
    public SKColor targetTxtOutlineColor = Palette.Ink;

    /// <summary>
    /// Looked up at each use; the tab's object must carry the component.
    /// </summary>
    public ButtonAnimationComponent mButton => GetComponent<ButtonAnimationComponent>()!;

    public override void Activate(bool isActivated, bool playSound)
    {
        base.Activate(isActivated, playSound);
        // Text and outline are both optional, and a tab without an outline is finished after this
        // line.
        if (mText != null) mText.Color = isActivated ? targetNormalColor : targetGreyColor;
        if (mOutline == null) return;
        mOutline.OutlineColor = mOutline.ShadowColor = isActivated ? targetTxtOutlineColor : normalTxtOutlineColor;
        // Refreshed once, after both colours are set.
        mOutline._Refresh();
    }

    /// <summary>
    /// The outline colours are not part of the palettes and stay as they are.
    /// </summary>
    public void SwitchToPurple()
    {
        normalBG = purpleNornalSprite;
        greyBG = purpleGreySprite;
        targetNormalColor = purpleNormalTxtColor;
        targetGreyColor = purpleGreyTxtColor;
    }

    public void SwitchToNormal()
    {
        normalBG = normalSprite;
        greyBG = normalGreySprite;
        targetNormalColor = normalTxtColor;
        targetGreyColor = normalGeryTxtColor;
    }
}

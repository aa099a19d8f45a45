using SkiaSharp;

namespace ZarnGame.Unseen;

/// <summary>A tab whose background moves up or down instead of changing its height.</summary>
public class TabInCardInfo : Tab
{
    private static readonly SKColor Closed = new(59, 199, 218);

    public float showY;
    public float hideY;

    public override void Activate(bool isActivated, bool playSound)
    {
        mBg.Sprite = isActivated ? normalBG : greyBG;
        if (mText != null) mText.Color = isActivated ? SKColors.White : Closed;
        bgTransform.LocalPosition = bgTransform.LocalPosition with { Y = isActivated ? showY : hideY };
        if (playSound) AudioManager.Instance.PlaySound(SoundEvent.TabClick);
    }
}

using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>How a tab shows whether it is the open one.</summary>
[NeedsRect]
public class Tab : Component
{
    public static readonly SKColor OpenColor = SKColors.White;
    public static readonly SKColor ClosedColor = new(59, 199, 218);

    public Sprite? normalBG;

    /// <summary>While another tab is open.</summary>
    public Sprite? greyBG;
    public Text? mText;
    public SKColor inactiveTextColor = ClosedColor;
    [Part] public Image mBg = null!;
    [Part] public RectTransform bgTransform = null!;
    public TestUIOutline? mOutline;
    public float showHeight = 100;
    public float hideHeight = 90;
    public SceneObject? redHint;

    /// <summary>Covers the closed look while the tab is open.</summary>
    public SceneObject? openLook;

    /// <summary>The open look's copy of the caption.</summary>
    public Text? openText;

    public RectTransform SelfRectTrans => Object.Rect;

    public virtual void Activate(bool isActivated, bool playSound)
    {
        mBg.Sprite = isActivated ? normalBG : greyBG;
        if (mText != null) mText.Color = isActivated ? OpenColor : inactiveTextColor;
        bgTransform.Height = isActivated ? showHeight : hideHeight;
        if (openLook != null) openLook.Active = isActivated;
        if (playSound) AudioManager.Instance.PlaySound(SoundEvent.TabClick);
    }

    public void SetText(string text)
    {
        if (mText != null) mText.Content = text;
        if (openText != null) openText.Content = text;
    }
}

/*
 * Adds heights, an icon, a click callback and a red hint to the animated tab. Show and Hide are
 * overridden to go through Set, so the inherited Toggle changes the heights along with the
 * animation. The caption's color isn't part of that: callers set it with ToggleTextColor, as
 * WidgetsTabs.OpenPart does.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>A tab with an icon, a red hint and a height for each of its states.</summary>
public class TabButtonInUnion : TabButtonInCardDeck
{
    /// <summary>The part of the union's screen that it opens.</summary>
    public EUnionSubType unionSubType;
    [NotCopied] public Action<TabButtonInUnion>? onClickCallback;
    public SceneObject? redHint;
    public Image? hintImage;
    public Text? textInHintImage;
    public RectTransform? background;
    public RectTransform? text;
    public Image? iconImage;
    public float bg_open_height = 80;
    public float bg_hide_height = 60;
    public float text_open_height = 60;
    public float text_hide_height = 45;
    /// <summary>
    /// The state OnEnabled restores. It starts as false, so a tab never toggled closes when
    /// enabled, where the base class would do nothing.
    /// </summary>
    [NotCopied] public bool show;

    /// <param name="tagImage">A sprite's folder and name; <c>null</c> for no icon.</param>
    public void Init(Action<TabButtonInUnion>? callback, string? text, string? tagImage)
    {
        onClickCallback = callback;
        // The parameter hides the field of the same name, which is the caption's rectangle.
        if (text is not null) SetText(text);
        SetTagImage(tagImage);
    }

    public void SetTagImage(string? path)
    {
        if (iconImage == null) return;
        // "Sprite/Quest/RewardIconSmall/card" gives the folder "Sprite/Quest/RewardIconSmall" and
        // the name "card". A null path gives two nulls and so no sprite.
        var (folder, name) = (Path.GetDirectoryName(path), Path.GetFileName(path));
        var sprite = string.IsNullOrEmpty(name) ? null : StaticDataGetter.FindAsset<Sprite>(folder ?? "", name);
        if (sprite != null) iconImage.Sprite = sprite;
        // A sprite that isn't found hides the icon; the old picture stays set, but unseen.
        iconImage.Object.Active = sprite != null;
    }

    public void OnClick_Union() => onClickCallback?.Invoke(this);

    public override void Show() => Set(true);

    public override void Hide() => Set(false);

    public void ToggleTextColor(bool active)
    {
        if (txtText != null) txtText.Color = active ? Tab.OpenColor : Tab.ClosedColor;
    }

    /// <summary>What isn't given stays as it was.</summary>
    public void UpdateRedHint(bool show, Sprite? spriteToShow = null, string? textInHint = null)
    {
        // Without a hint object, the picture and text are left alone, too.
        if (redHint == null) return;
        redHint.Active = show;
        if (hintImage != null && spriteToShow != null) hintImage.Sprite = spriteToShow;
        if (textInHintImage != null && textInHint is not null) textInHintImage.Content = textInHint;
    }

    protected override void OnEnabled() => Toggle(show);

    private void Set(bool isOpen)
    {
        // The base method records the state and plays the animation; the heights below are set
        // even when the tab is inactive or has no animator.
        if (isOpen) base.Show();
        else base.Hide();
        show = isOpen;
        if (background != null) background.Height = isOpen ? bg_open_height : bg_hide_height;
        if (text != null) text.Height = isOpen ? text_open_height : text_hide_height;
    }
}

/*
 * Dresses a category button from a row of the style table and passes its clicks to the callback
 * given to Init. Each part of the style has its own fallback, so an incomplete row still gives a
 * usable button. Toggle only moves the mask and can be called apart from Init.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The button of a category of boards, styled by a <see cref="CategoryButtonUIExcelEntity"/>.</summary>
[NeedsRect]
public class CategoryButtonUI : Component
{
    public Sprite? defaultBGImage;
    public SKColor defaultTextColor = SKColors.White;
    [Part] private SceneObject mask = null!;
    [Part] private Text titleText = null!;
    [Part] private Image backgroundImage = null!;
    [Part] private SceneObject iconImageParent = null!;
    [Part] private Image iconImage = null!;
    [Part] private Image tagImage = null!;
    [Part] private Text tagText = null!;
    [NotCopied] private Action? onClickCallback;

    /// <param name="styleId">An empty or unknown id gives the default look.</param>
    public void Init(Action onClick, string title, string? styleId)
    {
        onClickCallback = onClick;
        titleText.Content = title;
        // An entity with default values stands in for a missing row, so the lines below need no
        // null checks.
        var style = CategoryButtonUIExcelManager.Instance.GetDataByID(styleId ?? "") ?? new();
        // The default picture replaces a missing one, but the style's colour tints either of them.
        backgroundImage.Sprite = BoardStyles.SpriteAt(style.backgroundImage) is { } background ? background : defaultBGImage;
        backgroundImage.Color = BoardStyles.ColorOr(style.backgroundImageColor, SKColors.White);
        titleText.Color = BoardStyles.ColorOr(style.textColor, defaultTextColor);

        iconImage.Sprite = BoardStyles.SpriteAt(style.iconImage);
        iconImageParent.Active = iconImage.Sprite != null;
        // Set even without an icon, so that a button styled again loses its former padding. Values
        // 4, 2, 6, 3 give OffsetMin (4, 2) and OffsetMax (-6, -3).
        BoardStyles.Pad(iconImage.Object.Rect, style.iconImagePadding);
        ShowTag(style);
    }

    /// <summary>
    /// The mask covers the buttons that are not selected.
    /// </summary>
    public void Toggle(bool selected) => mask.Active = !selected;

    public void OnClick() => onClickCallback?.Invoke();

    private void ShowTag(CategoryButtonUIExcelEntity style)
    {
        tagImage.Sprite = BoardStyles.SpriteAt(style.tagImage);
        tagImage.Object.Active = tagImage.Sprite != null;
        // Without exactly two values the tag keeps the size it has.
        if (style.tagImageSize is [var width, var height]) tagImage.Object.Rect.Size = new Vector2(width, height);
        tagText.Content = style.tagTextID == "" ? "" : Localizer.GetLocalization("LeaderboardTag", style.tagTextID);
        // The text depends on its own content and not on the tag's picture, so a style may set
        // either alone.
        tagText.Object.Active = tagText.Content != "";
        tagText.Color = BoardStyles.ColorOr(style.tagTextColor, SKColors.White);
        BoardStyles.Pad(tagText.Object.Rect, style.tagTextPadding);
    }
}

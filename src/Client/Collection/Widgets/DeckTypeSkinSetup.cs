/*
 * Swaps the sprites of up to five images for those of one of two skins. SetSkin picks the skin by
 * deck type and hands it to ChangeSkin, which sends each pair of image and sprite through Apply. A
 * null skin changes nothing, and a missing image or sprite is skipped, so parts of the previous
 * skin can stay visible.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Switches the backgrounds of a deck screen between the normal and the party look.</summary>
public class DeckTypeSkinSetup : Component
{
    public DeckPreviewSkin? normalSkin;
    public DeckPreviewSkin? multiPlayerSkin;
    public Image? BackgroundImage;
    public Image? ScrollViewBackgroundImage;
    public Image? ScrollViewBackgroundImage2;
    public Image? CoverImage;
    public Image? titleImage;

    public void SetSkin(EDeckType deckType) => ChangeSkin(deckType == EDeckType.Night ? multiPlayerSkin : normalSkin);

    public void ChangeSkin(DeckPreviewSkin? skin)
    {
        if (skin == null) return;
        Apply(BackgroundImage, skin.background);
        Apply(ScrollViewBackgroundImage, skin.scrollViewBackground);
        Apply(ScrollViewBackgroundImage2, skin.scrollViewBackground);
        Apply(CoverImage, skin.cover);
        Apply(titleImage, skin.title);
        // The tint goes with the sprite: a skin without a title sprite leaves the old colour as
        // well, and its titleColor has no effect.
        if (titleImage != null && skin.title != null) titleImage.Color = skin.titleColor;
    }

    private static void Apply(Image? image, Sprite? sprite)
    {
        if (image != null && sprite != null) image.Sprite = sprite;
    }

    /// <summary>An image keeps its sprite where the skin has none.</summary>
    [TemplateRecord]
    public sealed class DeckPreviewSkin
    {
        public Sprite? background;
        public Sprite? scrollViewBackground;
        public Sprite? cover;
        public Sprite? title;
        public SKColor titleColor = SKColors.White;
    }
}

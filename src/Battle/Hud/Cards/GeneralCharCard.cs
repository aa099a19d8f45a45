/*
 * Dresses a hero's card. InitBasicImage chooses portrait, back, frame and covers by the hero's
 * rarity and by whether the player has the hero, and InitDecoration writes name and level.
 * InitialInCharCardInfo only colours the level text, by comparing the card's level with what the
 * account's level allows. The results live in the widgets alone, so whatever a call doesn't set
 * stays from the hero shown before.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>A hero's card for any screen.</summary>
[NeedsRect]
public class GeneralCharCard : Component
{
    [Part] public Image charCardBack = null!;
    [Part] public Image charFrame = null!;

    /// <summary>The portrait.</summary>
    [Part] public Image charIcon = null!;
    public Image? charCardShadow;
    public Image? legendMaskImg;
    public Image? unlockImg;
    public Image? notFoundImg;
    public Image? realCharBack;
    public Image? cardLightMask;
    public SceneObject? legendCharFrame;
    public Text? cardNameText;
    public Text? cardLevelText;

    /// <summary>Lies over heroes that the player doesn't have.</summary>
    public Image? glassicCover;
    public SKColor glassColorForNormalChar = SKColors.White;
    /// <summary>
    /// Serves every rarity but character, not just the legendary one. The last number is the alpha:
    /// 180 of 255 is about 71 per cent, so the cover is partly transparent.
    /// </summary>
    public SKColor glassColorForLegendChar = new(255, 255, 96, 180);

    /// <summary>The level can't rise before the account's does.</summary>
    public SKColor levelLimitColor = new(255, 77, 77);
    [NotCopied] public Action? OnPressButtonCallback;

    public void InitBasicImage(int cardID, bool showActiveCard, bool useGrayShader = false, bool setGray = false, bool loadWhiteVerCardBack = false)
    {
        // An id without a row changes nothing on the card.
        if (BaseCardExcelManager.Instance.GetDataByID(cardID) is { } row) InitBasicImage(row, showActiveCard, useGrayShader, setGray, loadWhiteVerCardBack);
    }

    /// <param name="showActiveCard">The player has the hero.</param>
    public void InitBasicImage(
        BaseCardExcelEntity cardExcel, bool showActiveCard, bool useGrayShader = false, bool setGray = false, bool loadWhiteVerCardBack = false)
    {
        var rarity = cardExcel.rarityType;
        // The white look exists only for heroes that the player has; for others
        // loadWhiteVerCardBack is ignored.
        var isWhite = showActiveCard && loadWhiteVerCardBack;
        // The portrait's name is the row's imageName with 01 behind it, so "Hero" loads "Hero01".
        charIcon.Sprite = StaticDataGetter.LoadSpriteInAtlas("Sprite/PortraitForCharCard/", cardExcel.imageName + "01");
        charCardBack.Sprite = isWhite ? StaticDataGetter.LoadCardBackWhite(rarity) : StaticDataGetter.LoadCardBack(rarity, showActiveCard);
        charFrame.Sprite = isWhite ? StaticDataGetter.LoadCharCardFrameWhite(rarity) : StaticDataGetter.LoadCharCardFrame(rarity, showActiveCard);
        charFrame.Object.Active = true;
        // Without useGrayShader the materials stay as they are and setGray has no effect. The
        // frame of a hero that the player lacks keeps its material even with the shader.
        if (useGrayShader)
        {
            charIcon.Material = charCardBack.Material = CardLooks.Tone(setGray);
            if (showActiveCard) charFrame.Material = charIcon.Material;
        }
        // Only the rarity legendary gets this frame, and only while the card isn't grey. setGray
        // without useGrayShader doesn't hide it, because nothing is greyed then.
        CardLooks.Show(legendCharFrame, showActiveCard && rarity == CardRarityType.legendary && !(useGrayShader && setGray));
        CardLooks.Show(glassicCover, !showActiveCard);
        if (glassicCover != null) glassicCover.Color = rarity == CardRarityType.character ? glassColorForNormalChar : glassColorForLegendChar;
        ShowCovers(rarity, showActiveCard);
    }

    public void InitDecoration(int cardID, int cardLv, bool showName, bool showLevel)
    {
        CardLooks.Show(cardNameText, showName);
        // Written even while the name is hidden; a missing row gives an empty text.
        if (cardNameText != null) cardNameText.Content = BaseCardExcelManager.Instance.GetDataByID(cardID)?.cardName ?? "";
        CardLooks.Show(cardLevelText, showLevel);
        LevelDecoration.ShowLevel(cardLevelText, cardLv);
    }

    /// <summary>Colours the level that can't rise before the account's does.</summary>
    public void InitialInCharCardInfo(int cardID, int cardLv)
    {
        // Without a level text or a row the colour stays as it was.
        if (cardLevelText == null || BaseCardExcelManager.Instance.GetDataByID(cardID) is not { rarityType: var rarity }) return;
        var levels = CardLevelUpExcelManager.Instance;
        // Counts as level 0 while the account's data is missing.
        var accountLevel = ClientDataController.Instance.fromServerData.playerData.playerDBEntity?.AccountLevel ?? 0;
        // Both conditions are needed: a next level must exist, and the card must have reached the
        // account's maximum. If that maximum is 5, a card at level 5 is coloured and one at level
        // 4 isn't; a card with no next level keeps the normal colour.
        var isHeldBack = levels.GetNextLevelDataByRarityLv(rarity, cardLv) is not null && cardLv >= levels.GetMaxLevelByAccountLvAndType(accountLevel, rarity);
        cardLevelText.Color = isHeldBack ? levelLimitColor : Palette.Text;
    }

    /// <summary>
    /// Paints portrait, back and frame with one material; the legendary frame and the covers aren't
    /// touched.
    /// </summary>
    public void SetGray(bool isGray) => charIcon.Material = charCardBack.Material = charFrame.Material = CardLooks.Tone(isGray);

    /// <summary>A place without a hero.</summary>
    public void InitEmptyImage()
    {
        CardLooks.Show(legendCharFrame, false);
        // Keeps the old portrait if the atlas has no such sprite. Back, covers and texts aren't
        // reset here.
        if (StaticDataGetter.LoadSpriteInAtlas("Sprite/Knockout/", "DailyNone") is { } nobody) charIcon.Sprite = nobody;
        charFrame.Sprite = StaticDataGetter.LoadCharCardFrame(CardRarityType.character, owned: true);
    }

    public void OnPressButton() => OnPressButtonCallback?.Invoke();

    /// <summary>
    /// Swaps sprites only and switches no cover on or off. notFoundImg and unlockImg get the same
    /// sprite.
    /// </summary>
    private void ShowCovers(CardRarityType rarity, bool owned)
    {
        if (charCardShadow != null) charCardShadow.Sprite = StaticDataGetter.LoadCharCardShadow(rarity, owned);
        if (legendMaskImg != null) legendMaskImg.Sprite = StaticDataGetter.LoadCharCardMask(rarity, owned);
        if (notFoundImg != null) notFoundImg.Sprite = StaticDataGetter.LoadCharCardNotFoundCover(rarity, owned);
        if (unlockImg != null) unlockImg.Sprite = StaticDataGetter.LoadCharCardNotFoundCover(rarity, owned);
        // Both legendary rarities share one back and one light mask, while the sprites above are
        // picked by the exact rarity.
        var isLegend = rarity is CardRarityType.legendary or CardRarityType.legendary_night;
        if (realCharBack != null) realCharBack.Sprite = StaticDataGetter.LoadCardBack(isLegend ? "CharLegendBack" : "CharBack");
        if (cardLightMask != null) cardLightMask.Sprite = StaticDataGetter.LoadCardBack(isLegend ? "CharLegendLightMask" : "CharLightMask");
    }
}

/*
 * Dresses a card from the rows of its id and level. InitBasicImage sets the picture and the back,
 * then InitDecoration or InitDecoration_Free sets the texts, the cost and the frames of the level.
 * The picture has to come first, because the light of a high level copies the sprite that cardIcon
 * holds at that moment. SetGray belongs after the decoration, since it reads the text colour and
 * the light flag that InitLevelDecorate stores.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>A playing card for any screen: give it the card's id and level, and say what shall be seen of it.</summary>
[NeedsRect]
public class GeneralCard : Component
{
    [Part] public Image cardBack = null!;
    [Part] public Image cardIcon = null!;

    /// <summary>Marks secret cards.</summary>
    public SceneObject? secretIcon;
    public SceneObject? costImage;
    public Text? cardNameText;
    public Text? cardLevelText;
    public Text? cardCostText;
    public SceneObject? recommandTag;
    public Image? cardFrame;
    public Image? cardPointFrame;
    public Image? cardBarFrame;

    /// <summary>Light over the picture, for high levels.</summary>
    public Image? cardAdditive;
    public ECardDecorateType decorateType;
    [NotCopied] public Action? OnPressButtonCallback;
    /// <summary>
    /// The level's own text colour, kept so that SetGray(false) can bring it back after grey has
    /// made the text white.
    /// </summary>
    [NotCopied] private SKColor rememberTextColor = SKColors.White;
    /// <summary>
    /// Whether the level shown last has a light; without it SetGray(false) couldn't tell whether to
    /// switch the light on again.
    /// </summary>
    [NotCopied] private bool isUseAdditive;

    public void InitBasicImage(int cardID, bool useGrayShader = false, bool setGray = false, bool loadWhiteVerCardBack = false)
    {
        // An id without a row leaves the card as it was. The call goes to the virtual overload, so
        // a derived card draws in its own look from here too.
        if (BaseCardExcelManager.Instance.GetDataByID(cardID) is { } row) InitBasicImage(row, useGrayShader, setGray, loadWhiteVerCardBack);
    }

    /// <param name="useSecret">Shows the back that tells nothing about the card.</param>
    public virtual void InitBasicImage(
        BaseCardExcelEntity cardExcel, bool useGrayShader = false, bool setGray = false, bool loadWhiteVerCardBack = false, bool useSecret = false)
    {
        // Secrecy changes only the rarity that picks the back; the picture is still loaded and
        // then switched off below.
        var rarity = useSecret ? CardRarityType.secret : cardExcel.rarityType;
        cardIcon.Sprite = StaticDataGetter.LoadUICardSprite(cardExcel.imageName);
        cardBack.Sprite = loadWhiteVerCardBack ? StaticDataGetter.LoadCardBackWhite(rarity) : StaticDataGetter.LoadCardBack(rarity, owned: true);
        // setGray counts only together with useGrayShader. Without that, both images keep their
        // material, so a card that was grey before stays grey.
        if (useGrayShader) Paint(CardLooks.Tone(setGray), cardIcon, cardBack);
        // Set in both cases, so that a widget used for a secret card before shows its picture
        // again.
        cardIcon.Object.Active = !useSecret;
    }

    /// <param name="costOffset">Added to the cost, which never falls below 0.</param>
    public virtual void InitDecoration(
        int cardID, int cardLv, bool showCardFuncTypeIcon, bool showName, bool showLevel, bool showCost, int costOffset = 0)
    {
        InitTexts(cardID, cardLv, showCardFuncTypeIcon, showName, showLevel);
        if (costImage != null)
        {
            costImage.Active = showCost;
            // The cost stands in the row of the level, and without that row the old text stays.
            // With a manaCost of 3, an offset of -1 shows 2 and an offset of -5 shows 0.
            if (cardCostText != null && CardLevelExcelManager.Instance.GetDataBy_CardID_Level(cardID, cardLv) is { } level)
            {
                cardCostText.Content = $"{Math.Max(0, level.manaCost + costOffset)}";
            }
        }
        InitLevelDecorate(cardLv, showLevel);
    }

    /// <summary>The same for a card that costs nothing just now.</summary>
    public virtual void InitDecoration_Free(int cardID, int cardLv, bool showCardFuncTypeIcon, bool showName, bool showLevel)
    {
        InitTexts(cardID, cardLv, showCardFuncTypeIcon, showName, showLevel);
        // Only the text changes here; whether costImage is active stays as it was.
        if (costImage != null && cardCostText != null) cardCostText.Content = Localizer.GetLocalization("BattleCard", "Free");
        InitLevelDecorate(cardLv, showLevel);
    }

    public void HideLevel()
    {
        CardLooks.Show(cardLevelText, false);
        CardLooks.Show(cardBarFrame, false);
    }

    public virtual void SetRecommand(bool isRecommand) => CardLooks.Show(recommandTag, isRecommand);

    public virtual void SetGray(bool isGray)
    {
        // Greys the frames as well, which InitBasicImage leaves alone.
        Paint(CardLooks.Tone(isGray), cardIcon, cardBack, cardFrame, cardPointFrame, cardBarFrame);
        if (cardLevelText != null) cardLevelText.Color = isGray ? SKColors.White : rememberTextColor;
        CardLooks.Show(cardAdditive, !isGray && isUseAdditive);
    }

    public virtual void OnPressButton() => OnPressButtonCallback?.Invoke();

    /// <summary>A card that isn't known yet.</summary>
    public virtual void InitEmptyImage()
    {
        if (StaticDataGetter.LoadSpriteInAtlas("Sprite/Knockout/", "QuestionMark") is { } question) cardIcon.Sprite = question;
        cardBack.Sprite = StaticDataGetter.LoadCardBackWhite(CardRarityType.rare);
    }

    private void InitTexts(int cardID, int cardLv, bool showCardFuncTypeIcon, bool showName, bool showLevel)
    {
        var row = BaseCardExcelManager.Instance.GetDataByID(cardID);
        // The order matters: DisplayCardType decides last and hides the mark again unless the
        // card's type is Secret. A missing row counts as Normal and gives an empty name.
        CardLooks.Show(secretIcon, showCardFuncTypeIcon);
        if (showCardFuncTypeIcon && secretIcon != null)
            StaticCardDisplayer.DisplayCardType(secretIcon.GetComponent<Image>(), row?.cardFuncType ?? ECardFuncType.Normal);
        CardLooks.Show(cardNameText, showName);
        if (cardNameText != null) cardNameText.Content = row?.cardName ?? "";
        CardLooks.Show(cardLevelText, showLevel);
        LevelDecoration.ShowLevel(cardLevelText, cardLv);
    }

    private void InitLevelDecorate(int cardLv, bool showLevel)
    {
        LevelDecoration.ShowFrames(cardLv, decorateType, cardFrame, cardPointFrame, cardBarFrame);
        // Has to follow ShowFrames, which switches the bar on for every level that has one.
        if (!showLevel) CardLooks.Show(cardBarFrame, false);
        rememberTextColor = LevelDecoration.TextColor(cardLv);
        if (cardLevelText != null) cardLevelText.Color = rememberTextColor;
        isUseAdditive = cardAdditive != null && LevelDecoration.ShowBackLight(cardLv, cardAdditive, cardIcon);
        CardLooks.Show(cardAdditive, isUseAdditive);
    }

    /// <summary>
    /// Skips images that are null, so callers can hand over optional frames unchecked.
    /// </summary>
    private static void Paint(Material? material, params IEnumerable<Image?> images)
    {
        foreach (var image in images)
        {
            if (image != null) image.Material = material;
        }
    }
}

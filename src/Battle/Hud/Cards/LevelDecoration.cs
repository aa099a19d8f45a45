/*
 * Looks up the row of a level and puts its frames, text colour and light on the widgets that the
 * caller hands over. It keeps no state, and a level without a row gets no frames, white text and
 * no light.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>Which size of a level's frames a card wears.</summary>
public enum ECardDecorateType
{
    Normal = 0,
    Battle = 1,
    Small = 2,
}

/// <summary>The frames that a card earns with its level.</summary>
public static class LevelDecoration
{
    /// <summary>
    /// The size replaces one frame at most: Small takes another card frame, Battle another bar, and
    /// the point frame is the same for all sizes.
    /// </summary>
    public static void ShowFrames(int level, ECardDecorateType size, Image? cardFrame, Image? cardPointFrame, Image? cardBarFrame)
    {
        var row = CardLevelDecorateExcelManager.Instance.GetDataByID(level);
        Show(cardFrame, size == ECardDecorateType.Small ? row?.cardFrameSmall : row?.cardFrame, StaticDataGetter.LoadCardFrame);
        Show(cardPointFrame, row?.cardPointFrame, StaticDataGetter.LoadCardPointFrame);
        Show(cardBarFrame, size == ECardDecorateType.Battle ? row?.cardBarFrameBattle : row?.cardBarFrame, StaticDataGetter.LoadCardBarFrame);
    }

    public static SKColor TextColor(int level) =>
        SKColor.TryParse(CardLevelDecorateExcelManager.Instance.GetDataByID(level)?.wordColor, out var color) ? color : SKColors.White;

    /// <returns>Whether the level has a light.</returns>
    public static bool ShowBackLight(int level, Image light, Image picture)
    {
        // Returns before the light is touched, so it keeps its old sprite and the caller has to
        // hide it.
        if (CardLevelDecorateExcelManager.Instance.GetDataByID(level) is not { cardBackLight: not "" } row) return false;
        light.Material = StaticDataGetter.LoadCardBackMaterial(row.cardBackLight);
        light.Color = SKColor.TryParse(GameDefinitions.Instance.CARD_ADDITIVE_COLOR, out var color) ? color : SKColors.White;
        // Copied once; a later change of the picture doesn't reach the light.
        light.Sprite = picture.Sprite;
        return true;
    }

    /// <summary>A text may have words around the number.</summary>
    public static void ShowLevel(Text? text, int level)
    {
        if (text == null) return;
        if (text.GetComponent<LocalizationWithParam>() is { } words) words.Init($"{level}");
        else text.Content = $"{level}";
    }

    private static void Show(Image? image, string? name, Func<string, Sprite> load)
    {
        if (image == null) return;
        // A level without a name for this frame hides it, and the old sprite stays on the hidden
        // image.
        image.Object.Active = !string.IsNullOrEmpty(name);
        if (!string.IsNullOrEmpty(name)) image.Sprite = load(name);
    }
}

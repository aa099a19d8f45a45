/*
 * Shows a rarity's name in its colour with its chance beside it. The form for decorations works
 * out the name and colour and hands them to the general one.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A rarity and its chance.</summary>
[NeedsRect]
public class GachaRarityItem : Component
{
    [Part] public Text rarityName = null!;
    [Part] public Text probText = null!;

    /// <summary>
    /// A colour that can't be parsed leaves the text in the colour it has.
    /// </summary>
    public void Init(HomeLandDecoRarityExcelEntity rarity, float share, bool isPiece = false) => Init(
        isPiece ? Localizer.GetTextOrName("DecoUI", "DecoPieceFormat", rarity.decoRarity) : $"{rarity.decoRarity}",
        TextColor.TryParse(rarity.rarityColor, out var color) ? color : rarityName.Color,
        share);

    public void Init(string name, SKColor color, float share)
    {
        rarityName.Content = name;
        rarityName.Color = color;
        SetProbabilityText(share);
    }

    /// <summary>
    /// Takes a fraction and shows at most two decimals: 0.0125 becomes 1.25%, and 0.5 becomes 50%.
    /// </summary>
    public void SetProbabilityText(float share) => probText.Content = $"{share * 100:0.##}%";
}

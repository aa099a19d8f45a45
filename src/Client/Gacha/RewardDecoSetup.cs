using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The colours of rarity names, as a template gives them.</summary>
public sealed class RewardDecoSetup : Component
{
    public FinalRewardType rewardType;
    public List<DecoColorTable> decoColor = [];

    /// <summary>The usual text colour for a rarity without an entry.</summary>
    public SKColor GetColorFromRarity(EDecoRarity rarity) => decoColor.Find(entry => entry.rarity == rarity)?.color ?? Palette.Text;

    public SKColor GetColorOfCard(CardRarityType rarity) =>
        GetColorFromRarity(GachaMachine_PartyCard.rarityToDeckTypeMap.GetValueOrDefault(rarity, EDecoRarity.NotEnable));
}

[TemplateRecord]
public sealed class DecoColorTable
{
    public EDecoRarity rarity;
    public SKColor color;
}

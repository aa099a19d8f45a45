namespace ZarnGame;

/// <summary>A slot that gives some card of a rarity to whoever stops there.</summary>
public abstract class MapSlotEffect_GainRandomCardSetBase(CardRarityType rarity) : MapSlotEffectBase
{
    readonly CardRarityType m_rarity = rarity;
}

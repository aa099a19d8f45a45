namespace ZarnGame;

/// <summary>A place for one card in a chest that is being rolled.</summary>
public sealed class SingleSlotInChest(int index, CardRarityType rarity)
{
    public int index { get; } = index;

    public CardRarityType rarity { get; set; } = rarity;

    /// <summary>The number of pieces of the card.</summary>
    public int mustCount { get; set; }

    /// <summary>The slot's weight in the draw for the leftover cards.</summary>
    public int remainChance { get; set; }
}

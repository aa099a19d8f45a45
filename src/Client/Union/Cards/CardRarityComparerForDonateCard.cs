namespace ZarnGame.Client;

/// <summary>Heroes come first, then the rarities in ascending order.</summary>
public sealed class CardRarityComparerForDonateCard : IComparer<CardRarityType>
{
    public int Compare(CardRarityType x, CardRarityType y) => (x != CardRarityType.character, x).CompareTo((y != CardRarityType.character, y));
}

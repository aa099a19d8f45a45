namespace ZarnGame;

public static class PartyDeck
{
    /// <summary>A random legal deck of the cards that a party level has unlocked: the hero, then the cards.</summary>
    public static List<int> Draw(int arenaLevel, int size)
    {
        var pool = BaseCardExcelManager.Instance.GetAllowCardListByArenaUnderArenaLv(arenaLevel, EArenaType.FFA);
        RandomGenerator.GetRandomSortList(pool);
        List<BaseCardExcelEntity> deck = [pool.Find(static card => card.cardType == ECardType.Character)!];
        foreach (var card in pool.Where(static card => card.cardType == ECardType.Normal))
        {
            int sameRarity = deck.Count(other => other.rarityType == card.rarityType);
            if (deck.Count <= size && sameRarity < CardRarityExcelManager.Instance.GetDataByRarity(card.rarityType)!.allCardAllowInDeck)
                deck.Add(card);
        }
        return deck.ConvertAll(static card => card.id);
    }
}

namespace ZarnGame;

public static class PartyDeck
{
    /// <summary>A random legal deck of the cards that a party level has unlocked: the hero, then the cards.</summary>
    /// <param name="seatedHeroes">What the others play. The hero is one of those that the fewest of them chose, so that a party doesn't look alike.</param>
    public static List<int> Draw(int arenaLevel, int size, params IReadOnlyList<int> seatedHeroes)
    {
        var pool = BaseCardExcelManager.Instance.GetAllowCardListByArenaUnderArenaLv(arenaLevel, EArenaType.FFA);
        RandomGenerator.GetRandomSortList(pool);
        var hero = pool.Where(static card => card.cardType == ECardType.Character).MinBy(card => seatedHeroes.Count(seated => seated == card.id))!;
        List<BaseCardExcelEntity> deck = [hero];
        foreach (var card in pool.Where(static card => card.cardType == ECardType.Normal))
        {
            var sameRarity = deck.Count(other => other.rarityType == card.rarityType);
            if (deck.Count <= size && sameRarity < CardRarityExcelManager.Instance.GetDataByRarity(card.rarityType)!.allCardAllowInDeck) deck.Add(card);
        }
        return deck.ConvertAll(static card => card.id);
    }
}

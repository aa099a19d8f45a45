namespace ZarnGame;

/// <summary>What each card is worth: the duels that a deck with it wins against the same deck with another card of its rarity.</summary>
public static class CardSurvey
{
    private const int Level = 9;
    private const int DeckSize = 8;

    /// <param name="ids">The cards to measure; empty for all.</param>
    public static IEnumerable<string> Run(int firstSeed, int duelsOfEach, params int[] ids)
    {
        CardRarityType[] rarities = [CardRarityType.normal, CardRarityType.rare, CardRarityType.epic, CardRarityType.legendary];
        List<BaseCardExcelEntity> cards =
            [.. rarities.SelectMany(BaseCardExcelManager.Instance.GetDataListWithRarity).Where(static card => card.cardType == ECardType.Normal)];
        var minds = AI_PersonalityExcelManager.Instance.GetLadder().FindAll(static row => row.NormalCardLv == Level && row.classExcelID == "Standard");
        return cards.Where(card => ids.Length == 0 || ids.Contains(card.id)).Select(card =>
        {
            var wins = BalanceSurvey.Sample(firstSeed, duelsOfEach, seed => IsWon(seed, card, cards, BalanceSurvey.Pick(minds)));
            string share = BalanceSurvey.Percent(wins.FindAll(static won => won != null), static won => won == true);
            return $"{card.id} {card.cardName} ({card.rarityType}): wins {share}";
        });
    }

    /// <returns><c>null</c> on a tie.</returns>
    private static bool? IsWon(int seed, BaseCardExcelEntity card, List<BaseCardExcelEntity> cards, AI_PersonalityExcelEntity mind)
    {
        List<BaseCardExcelEntity> drawn = [.. cards.Where(other => other != card).OrderBy(static _ => RandomGenerator.nextDouble(0, 1))];
        var rest = drawn.Take(DeckSize - 1).ToList();
        var rival = drawn.Skip(DeckSize - 1).First(other => other.rarityType == card.rarityType);
        var hero = BalanceSurvey.Pick(RandomSetup.HeroLevels().FindAll(static row => row.cardLevel == Level));
        Contestant with = Make(card), without = Make(rival);
        var duel = seed % 2 == 0 ? BalanceSurvey.Play(seed, with, without, mind.AI_ELO) : BalanceSurvey.Play(seed, without, with, mind.AI_ELO);
        return duel.Winner == null ? null : duel.Winner == with;

        Contestant Make(BaseCardExcelEntity last) => new(mind.personalityID)
        {
            Deck = [new(hero.charCardId, Level), .. rest.Append(last).Select(static one => new KeyValuePair<int, int>(one.id, Level))],
        };
    }
}

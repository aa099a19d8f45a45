namespace ZarnGame;

/// <summary>
/// What each card is worth: how often a deck with it wins against the same deck with another card of its rarity. Both players of a duel have a deck of
/// their own, with as many cards of each rarity, so that one duel says something about sixteen cards.
/// </summary>
public static class CardSurvey
{
    private const int Level = 9;
    private const int DeckSize = 8;
    private const int DuelsAtOnce = 2000;
    private const string WonderTag = "wonder";
    /// <summary>Right to 2 % is enough for a card at the end of the band.</summary>
    private const double SmallError = 0.01;

    private static readonly Band Good = new(0.45, 0.55);
    /// <summary>For cards that wait for a wonder. People plan for that, computer players don't.</summary>
    private static readonly Band GoodWithAPlan = new(0.42, 0.55);
    private static readonly CardRarityType[] Rarities = [CardRarityType.normal, CardRarityType.rare, CardRarityType.epic, CardRarityType.legendary];

    /// <param name="mostDuels">For all cards together. It stops earlier if each card clearly lies within the band or outside it.</param>
    /// <param name="ids">The cards to measure; empty for all.</param>
    public static IEnumerable<string> Run(int firstSeed, int mostDuels, params int[] ids)
    {
        List<BaseCardExcelEntity> cards =
            [.. Rarities.SelectMany(BaseCardExcelManager.Instance.GetDataListWithRarity).Where(static card => card.cardType == ECardType.Normal)];
        var wanted = ids.Length == 0 ? cards : cards.FindAll(card => ids.Contains(card.id));
        var open = wanted;
        var duels = new List<DeckDuel>();
        Dictionary<BaseCardExcelEntity, WinShare> shares = [];
        for (int played = 0; played < mostDuels && open.Count > 0; played += DuelsAtOnce)
        {
            var undecided = open;
            duels.AddRange(BalanceSurvey.Sample(firstSeed + played, DuelsAtOnce, seed => Play(seed, cards, undecided)).OfType<DeckDuel>());
            var strengths = new CardStrengths(duels);
            shares = wanted.ToDictionary(static card => card, card =>
                strengths.ShareOf(card.id, [.. cards.Where(other => other != card && other.rarityType == card.rarityType).Select(static other => other.id)]));
            open = wanted.FindAll(card => shares[card].Error > SmallError && !shares[card].IsSettled(BandOf(card)));
        }
        return shares.OrderBy(static entry => entry.Value.Value).Select(static entry => Line(entry.Key, entry.Value));
    }

    private static string Line(BaseCardExcelEntity card, WinShare share) =>
        $"{card.id} {card.cardName} ({card.rarityType}): wins {share}" +
        (share.IsOutside(BandOf(card)) ? " OUTLIER" : share.IsOutside(Good) ? ", waits for a wonder: people who plan for it win more" : "");

    private static Band BandOf(BaseCardExcelEntity card) => card.cardTags.Contains(WonderTag) ? GoodWithAPlan : Good;

    /// <returns><c>null</c> on a tie.</returns>
    private static DeckDuel? Play(int seed, List<BaseCardExcelEntity> cards, List<BaseCardExcelEntity> open)
    {
        var minds = AI_PersonalityExcelManager.Instance.GetLadder().FindAll(static row => row.NormalCardLv >= Level - 2 && row.classExcelID == "Standard");
        var mind = BalanceSurvey.Pick(minds);
        var hero = BalanceSurvey.Pick(RandomSetup.HeroLevels().FindAll(static row => row.cardLevel == Level));
        var (one, other) = DrawDecks(cards, open);
        Contestant first = Make(one), second = Make(other);
        return BalanceSurvey.Play(seed, first, second, mind.AI_ELO).Winner is { } winner ? winner == first ? new(one, other) : new(other, one) : null;

        Contestant Make(int[] deck) => new(mind.personalityID)
        {
            Deck = [new(hero.charCardId, Level), .. deck.Select(static card => new KeyValuePair<int, int>(card, Level))],
        };
    }

    /// <summary>Draws pairs of one rarity, a card for each deck, and no more of a rarity than a deck may hold.</summary>
    private static (int[] One, int[] Other) DrawDecks(List<BaseCardExcelEntity> cards, List<BaseCardExcelEntity> open)
    {
        // Every second card is one about which too little is known yet.
        double preference = Math.Max(1, (double)(cards.Count - open.Count) / open.Count);
        List<BaseCardExcelEntity> drawn =
            [.. cards.OrderBy(card => RandomGenerator.nextDouble(0, 1) / (open.Contains(card) ? preference : 1))];
        List<BaseCardExcelEntity> one = [], other = [];
        while (one.Count < DeckSize)
        {
            var card = drawn[0];
            drawn.RemoveAt(0);
            int most = CardRarityExcelManager.Instance.GetDataByRarity(card.rarityType)!.allCardAllowInDeck;
            if (one.Count(own => own.rarityType == card.rarityType) == most) continue;
            if (drawn.Find(rival => rival.rarityType == card.rarityType) is not { } rival) continue;
            drawn.Remove(rival);
            bool isSwapped = RandomGenerator.nextInt(0, 2) == 0;
            one.Add(isSwapped ? rival : card);
            other.Add(isSwapped ? card : rival);
        }
        return ([.. one.Select(static card => card.id)], [.. other.Select(static card => card.id)]);
    }
}

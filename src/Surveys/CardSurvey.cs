namespace ZarnGame.Surveys;

/// <summary>
/// What each card is worth: how often a deck with it wins against the same deck with any other card. Both players of a duel have a deck of their own, so
/// that one duel says something about sixteen cards.
/// </summary>
public static class CardSurvey
{
    private const int DuelsAtOnce = 2000;
    private const int DuelsToFindTheEnds = 20000;
    private const int CardsOfAnEnd = 10;
    private const int PartnersOfACard = 3;
    /// <summary>Luck alone makes some of a hundred cards look good, so the best of them are tried again among themselves.</summary>
    private const int Candidates = 16;
    private const int DuelsWithPartners = 1500;
    private const double MostPreference = 3;
    /// <summary>Right to 2 % is enough for a card at the end of the band.</summary>
    private const double SmallError = 0.01;

    private const string Outlier = " OUTLIER";

    private static readonly Band Good = new(0.45, 0.55);

    /// <summary>What is weak in random decks is also measured beside the cards that suit it best, as players build decks.</summary>
    /// <param name="mostDuels">For all cards together. It stops earlier if each card clearly lies within the band or outside it.</param>
    /// <param name="ids">The cards to measure; empty for all.</param>
    public static IEnumerable<string> Run(int firstSeed, int mostDuels, params int[] ids)
    {
        DeckPool.CheckCards(ids);
        var strengths = new CardStrengths();
        var shares = Measure(strengths, firstSeed, mostDuels, ids);
        firstSeed += mostDuels;
        foreach (var (card, share) in shares.OrderBy(static entry => entry.Value.Value))
        {
            if (share.Value >= Good.Low)
            {
                yield return Line(card, share);
                continue;
            }
            strengths.Learn(Fight([.. PartnersOf(card, strengths).Take(Candidates).Select(static other => other.id)]));
            var best = DeckPool.Fill(PartnersOf(card, strengths).Prepend(card))[1..(PartnersOfACard + 1)];
            var together = ShareOf(card, Fight(best));
            yield return $"{Describe(card, share)}; beside {DeckPool.NameOf(best)} {together}{(together.Value < Good.Low ? Outlier : "")}";

            List<DeckBattle> Fight(int[] partners)
            {
                var duels = Swap(firstSeed, DuelsWithPartners, card, partners);
                firstSeed += DuelsWithPartners;
                return duels;
            }
        }
    }

    /// <summary>
    /// Measures cards without any calculation: two players with the same deck, but for the card and another one. It takes twenty times as many
    /// duels, and shows whether <see cref="Run"/> can be trusted.
    /// </summary>
    /// <param name="ids">The cards to measure; empty for the ten strongest and the ten weakest.</param>
    public static IEnumerable<string> RunDirectly(int firstSeed, int duelsOfEach, params int[] ids)
    {
        DeckPool.CheckCards(ids);
        if (ids.Length == 0)
        {
            var shares = Measure(new(), firstSeed, DuelsToFindTheEnds);
            List<int> ranking = [.. shares.OrderBy(static entry => entry.Value.Value).Select(static entry => entry.Key.id)];
            ids = [.. ranking.Take(CardsOfAnEnd), .. ranking.TakeLast(CardsOfAnEnd)];
            firstSeed += DuelsToFindTheEnds;
        }
        return ids.Select((id, index) =>
        {
            var card = DeckPool.Find(id);
            return Line(card, ShareOf(card, Swap(firstSeed + index * duelsOfEach, duelsOfEach, card)));
        });
    }

    /// <summary>All others, first those that add most to the card.</summary>
    private static IEnumerable<BaseCardExcelEntity> PartnersOf(BaseCardExcelEntity card, CardStrengths strengths) =>
        DeckPool.Cards().Where(other => other != card).OrderByDescending(other => strengths.BondOf(card.id, other.id));

    private static WinShare ShareOf(BaseCardExcelEntity card, List<DeckBattle> duels) =>
        WinShare.Of(duels.Count(duel => duel.Winner.Contains(card.id)), duels.Count);

    /// <summary>Fights with the same deck on both sides, but for the card and another one.</summary>
    /// <param name="partners">What both decks have beside it, as far as there is room.</param>
    private static List<DeckBattle> Swap(int firstSeed, int duels, BaseCardExcelEntity card, params int[] partners) =>
        [.. BalanceSurvey.Sample(firstSeed, duels, seed => PlaySwap(seed, card, partners)).OfType<DeckBattle>()];

    private static Dictionary<BaseCardExcelEntity, WinShare> Measure(CardStrengths strengths, int firstSeed, int mostDuels, params int[] ids)
    {
        var cards = DeckPool.Cards();
        var wanted = ids.Length == 0 ? cards : cards.FindAll(card => ids.Contains(card.id));
        var open = wanted;
        Dictionary<BaseCardExcelEntity, WinShare> shares = [];
        for (var played = 0; played < mostDuels && open.Count > 0; played += DuelsAtOnce)
        {
            var undecided = open;
            strengths.Learn(BalanceSurvey.Sample(firstSeed + played, DuelsAtOnce, seed =>
            {
                var (one, other) = DrawDecks(cards, undecided);
                return Play(seed, one, other);
            }).OfType<DeckBattle>());
            shares = wanted.ToDictionary(static card => card, card =>
                strengths.ShareOf(card.id, [.. cards.Where(other => other != card).Select(static other => other.id)]));
            open = wanted.FindAll(card => shares[card].Error > SmallError && !shares[card].IsSettled(Good));
        }
        return shares;
    }

    private static string Line(BaseCardExcelEntity card, WinShare share) => Describe(card, share) + MarkOf(share);

    private static string Describe(BaseCardExcelEntity card, WinShare share) => $"{card.id} {card.cardName} ({card.rarityType}): wins {share}";

    private static string MarkOf(WinShare share) => share.IsOutside(Good) ? Outlier : "";

    /// <returns><c>null</c> on a tie.</returns>
    private static DeckBattle? PlaySwap(int seed, BaseCardExcelEntity card, int[] partners)
    {
        var cards = DeckPool.Cards();
        RandomGenerator.GetRandomSortList(cards);
        var others = DeckPool.Fill([card, .. cards.Where(other => partners.Contains(other.id)), .. cards])[1..];
        var rival = cards.Find(other => other != card && DeckPool.HasRoom([.. others.Select(DeckPool.Find)], other))!;
        int[] deck = [card.id, .. others], without = [rival.id, .. others];
        return RandomGenerator.nextInt(0, 2) == 0 ? Play(seed, deck, without) : Play(seed, without, deck);
    }

    /// <returns><c>null</c> on a tie.</returns>
    private static DeckBattle? Play(int seed, int[] one, int[] other)
    {
        var minds = AI_PersonalityExcelManager.Instance.GetLadder()
            .FindAll(static row => row.NormalCardLv >= DeckPool.Level - 2 && row.classExcelID == "Standard");
        var mind = BalanceSurvey.Pick(minds);
        var hero = DeckPool.DrawHero();
        var first = DeckPool.MakePlayer(mind.personalityID, [hero, .. one]);
        var winner = BalanceSurvey.Play(seed, first, DeckPool.MakePlayer(mind.personalityID, [hero, .. other]), mind.AI_ELO).Winner;
        return winner == null ? null : winner == first ? new(one, other) : new(other, one);
    }

    /// <summary>Draws two decks that have no card in common.</summary>
    private static (int[] One, int[] Other) DrawDecks(List<BaseCardExcelEntity> cards, List<BaseCardExcelEntity> open)
    {
        // Cards about which too little is known yet come more often, but not so often that they fill the decks: weak ones look even weaker among themselves.
        var preference = Math.Clamp((double)(cards.Count - open.Count) / open.Count, 1, MostPreference);
        List<BaseCardExcelEntity> drawn =
            [.. cards.OrderBy(card => RandomGenerator.nextDouble(0, 1) / (open.Contains(card) ? preference : 1))];
        var one = DeckPool.Fill(drawn);
        var other = DeckPool.Fill(drawn.Where(card => !one.Contains(card.id)));
        return RandomGenerator.nextInt(0, 2) == 0 ? (one, other) : (other, one);
    }
}

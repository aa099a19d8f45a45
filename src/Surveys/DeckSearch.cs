namespace ZarnGame.Surveys;

/// <summary>
/// Looks for decks that win too often, as many players do together: each builds what the battles so far promise, with some doubt, and all learn from how it
/// fights. So it finds cards that help each other, however weak they are alone.
/// </summary>
/// <param name="fight">Lets a deck fight once, by a seed and the deck; <c>null</c> on a tie.</param>
public sealed class DeckSearch(EArenaType ladder, int firstSeed, Func<int, int[], DeckBattle?> fight)
{
    private const int BattlesAtOnce = 1000;
    private const int Finalists = 32;
    private const int BattlesOfARound = 320;
    /// <summary>Decks that share more cards than that are one idea.</summary>
    private const int MostInCommon = 5;

    private int m_nextSeed = firstSeed;

    public EArenaType Ladder => ladder;

    public CardStrengths Strengths { get; } = new();

    /// <returns>The best deck of each idea, the best first.</returns>
    public List<int[]> Run(int battles, int ideas)
    {
        for (var played = 0; played < battles; played += BattlesAtOnce)
            Strengths.Learn(Fight(BattlesAtOnce, _ => Strengths.Guess(ladder).BuildDeck()).Select(static fought => fought.Result).OfType<DeckBattle>());

        var finalists = BalanceSurvey.Sample(m_nextSeed, Finalists, _ => Strengths.Guess(ladder).BuildDeck());
        List<int[]> found = [];
        foreach (var deck in Rank([.. finalists.DistinctBy(static deck => string.Join(' ', deck))]))
            if (found.Count < ideas && found.TrueForAll(better => better.Intersect(deck).Count() <= MostInCommon)) found.Add(deck);
        return found.ConvertAll(deck => WithBestHero(deck[1..]));
    }

    /// <param name="cards">Without a hero.</param>
    public int[] WithBestHero(IEnumerable<int> cards) => Rank(DeckPool.Heroes(ladder).ConvertAll<int[]>(hero => [hero.id, .. cards]))[0];

    /// <summary>Lets all of them fight, then the better half, and so on.</summary>
    private List<int[]> Rank(List<int[]> decks)
    {
        var records = decks.ToDictionary(static deck => deck, static _ => (Wins: 0, Battles: 0));
        for (var left = decks.Count; left > 1; left /= 2)
        {
            foreach (var (deck, result) in Fight(BattlesOfARound, number => decks[number * left / BattlesOfARound]))
            {
                var (wins, battles) = records[deck];
                records[deck] = (result?.Winner == deck ? wins + 1 : wins, battles + 1);
            }
            decks = [.. decks[..left].OrderByDescending(deck => (double)records[deck].Wins / records[deck].Battles), .. decks[left..]];
        }
        return decks;
    }

    private List<(int[] Deck, DeckBattle? Result)> Fight(int battles, Func<int, int[]> deckOf)
    {
        var first = m_nextSeed;
        m_nextSeed += battles;
        return BalanceSurvey.Sample(first, battles, seed =>
        {
            var deck = deckOf(seed - first);
            return (deck, fight(seed, deck));
        });
    }
}

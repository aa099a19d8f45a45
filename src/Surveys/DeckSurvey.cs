namespace ZarnGame.Surveys;

/// <summary>
/// Whether a deck wins too often, in duels or in parties. Whatever <see cref="DeckSearch"/> finds is measured once more with new seeds, because the luckiest of
/// many always looks better than it is.
/// </summary>
public static class DeckSurvey
{
    private const int Ideas = 3;
    private const int CardsOfAnEnd = 5;
    private const int BestBonds = 10;
    private const int BattlesOfASearch = 20000;
    private const int BattlesOfAResult = 400;
    /// <summary>Far from those with which the decks were found.</summary>
    private const int FirstSeedOfResults = 100_000_000;
    private const double LeastOfAWay = 0.35;

    private static readonly (EArenaType Ladder, DeckRival Rival, string Name, double Most)[] Limits =
    [
        (EArenaType.Standard, DeckRival.RandomDeck, "against random decks", 0.75),
        (EArenaType.Standard, DeckRival.LadderTop, "against the ladder's top", 0.7),
        (EArenaType.FFA, DeckRival.Party, "of parties", 0.45),
    ];

    /// <summary>What somebody who likes to play one way puts beside it: Backyard Missile, Boxing Bell and Heart Tax.</summary>
    private static readonly int[] Attacks = [2, 201, 24];
    /// <summary>For who decides where the rival stops: Toy Bomb, Hot Coals and Heart Tax.</summary>
    private static readonly int[] Traps = [1, 213, 24];

    private static readonly int[] Dice = [6, 4, 3, 203, 62];

    private static readonly (string Name, int[] Cards)[] Ways =
    [
        ("wonders", [37, 83, 90, 92, 6, .. Attacks]),
        ("secrets", [29, 30, 66, 31, 80, .. Attacks]),
        ("dice", [.. Dice, .. Attacks]),
        ("dice and traps", [.. Dice, .. Traps]),
        ("shields", [54, 223, 29, 30, 36, .. Attacks]),
    ];

    /// <param name="battles">From which each of the two searches learns, or by which the only deck is measured.</param>
    /// <param name="players">2 searches only for duels, 4 only for parties.</param>
    /// <param name="player">Who plays the decks; <c>null</c> for the ladder's strongest.</param>
    /// <param name="only">Eight cards, to be measured with the hero that suits them best, or a hero and eight cards; empty for the search.</param>
    public static IEnumerable<string> Run(int firstSeed, int? battles, int? players, string? player, params int[] only)
    {
        DeckSearch[] searches = [.. Limits.GroupBy(static limit => limit.Ladder, static limit => limit.Rival).Select(ladder =>
        {
            DeckRival[] rivals = [.. ladder];
            return new DeckSearch(ladder.Key, firstSeed, (seed, deck) => DeckTrial.Play(seed, deck, rivals[seed % rivals.Length], player));
        })];
        if (only.Length > 0)
        {
            DeckPool.CheckDeck(only);
            var search = Array.Find(searches, search => search.Ladder == LadderOf(only))!;
            yield return Judge(only.Length > DeckPool.DeckSize ? only : search.WithBestHero(only), player, battles ?? BattlesOfAResult);
            yield break;
        }
        foreach (var search in searches.Where(search => players == null || players == PartySurvey.Seats == (search.Ladder == EArenaType.FFA)))
        {
            var found = search.Run(battles ?? BattlesOfASearch, Ideas);
            yield return Describe(search);
            foreach (var deck in found) yield return Judge(deck, player, BattlesOfAResult);
        }
        if (players == PartySurvey.Seats) yield break;
        foreach (var (name, cards) in Ways)
        {
            var share = Measure(() => [DeckPool.DrawHero(), .. cards], DeckRival.RandomDeck, player, BattlesOfAResult);
            yield return $"{name}, with {DeckPool.NameOf(cards)}: wins {share} against random decks" + (share.Value < LeastOfAWay ? " TOO WEAK" : "");
        }
    }

    /// <summary>The strongest and the weakest cards of any rarity, and the pairs that help each other most: these are to be priced first.</summary>
    private static string Describe(DeckSearch search)
    {
        var strengths = search.Strengths;
        int[] all = [.. DeckPool.Cards(search.Ladder).Select(static card => card.id).OrderByDescending(strengths.StrengthOf)];
        var pairs = all.SelectMany(card => all.Where(partner => partner > card).Select(partner => (Card: card, Partner: partner)))
            .OrderByDescending(pair => strengths.BondOf(pair.Card, pair.Partner)).Take(BestBonds);
        return $"instead of any other card, the strongest are {Name(all[..CardsOfAnEnd])}; the weakest {Name(all[^CardsOfAnEnd..])}; "
            + "most help each other: " + string.Join("; ", pairs.Select(pair => DeckPool.NameOf([pair.Card, pair.Partner])));

        string Name(int[] cards) => string.Join(", ", cards.Select(card => $"{DeckPool.Find(card).cardName} {strengths.ShareOf(card, all)}"));
    }

    private static EArenaType LadderOf(int[] deck) => DeckPool.Find(deck[0]).GetCardArenaType();

    private static string Judge(int[] deck, string? player, int battles)
    {
        var results = Limits.Where(limit => limit.Ladder == LadderOf(deck))
            .Select(limit => (limit, Share: Measure(() => deck, limit.Rival, player, battles))).ToList();
        return $"{DeckPool.NameOf(deck)}: wins {string.Join("; ", results.Select(static result => $"{result.Share} {result.limit.Name}"))}"
            + (results.Exists(static result => result.Share.Value > result.limit.Most) ? " TOO STRONG" : "");
    }

    private static WinShare Measure(Func<int[]> deckOf, DeckRival rival, string? player, int battles)
    {
        var wins = BalanceSurvey.Sample(FirstSeedOfResults, battles, seed =>
        {
            var deck = deckOf();
            return DeckTrial.Play(seed, deck, rival, player)?.Winner == deck;
        });
        return WinShare.Of(wins.Count(static isWon => isWon), battles);
    }
}

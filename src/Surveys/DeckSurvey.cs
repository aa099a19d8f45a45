namespace ZarnGame.Surveys;

/// <summary>
/// Looks for decks that win too often, as clever players do: it begins with decks that once did and with the strongest cards, swaps one card at a time, and
/// keeps what wins more. Whatever it finds is measured once more with new seeds, because the luckiest of many always looks better than it is.
/// </summary>
public static class DeckSurvey
{
    private const int FirstLookDuels = 20000;
    private const int CardsOfAnEnd = 5;
    private const int Generations = 8;
    private const int Children = 6;
    private const int Survivors = 2;
    private const int DuelsOfATrial = 40;
    private const int DuelsOfAResult = 600;

    private const double MostAgainstRandom = 0.75, MostAgainstTop = 0.7, LeastOfAWay = 0.35;

    /// <summary>The decks that players found first.</summary>
    private static readonly int[][] Beginnings =
    [
        [82, 43, 25, 79, 32, 31, 81, 20],
        [18, 1, 74, 4, 82, 79, 211, 43],
        [73, 54, 223, 4, 3, 60, 82, 22],
        [82, 43, 25, 79, 24, 75, 81, 96],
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
        ("shields", [54, 223, 29, 36, 59, .. Attacks]),
    ];

    /// <param name="only">Eight cards: measures that deck and doesn't search; empty for the search.</param>
    public static IEnumerable<string> Run(int firstSeed, params int[] only)
    {
        if (only.Length > 0) return [Judge(only, firstSeed)];
        var strengths = CardSurvey.MeasureStrengths(firstSeed, FirstLookDuels);
        firstSeed += FirstLookDuels;
        var strongestCards = DeckPool.Fill(DeckPool.Cards().OrderByDescending(card => strengths.StrengthOf(card.id)));
        List<DeckFamily> families = [.. Beginnings.Append(strongestCards).Select(static deck => new DeckFamily(deck))];
        for (var generation = 0; generation < Generations; generation++)
        {
            RandomGenerator.RunWith(ExperimentRandom.ForPlayers(firstSeed), () => families.ForEach(family => family.Grow(Children, strengths)));
            Try([.. families.SelectMany(static family => family.Decks)], firstSeed);
            firstSeed += families.Sum(static family => family.Decks.Count) * DuelsOfATrial;
            families.ForEach(static family => family.Select(Survivors));
        }
        int[][] found = [.. Beginnings, .. families.Select(static family => family.Decks[0].Cards)];
        return found.DistinctBy(static deck => string.Join(' ', deck.Order())).Select(deck => Judge(deck, firstSeed))
            .Concat(Ways.Select(way => Judge(way.Name, way.Cards, firstSeed))).Prepend(Rank(strengths));
    }

    /// <summary>The strongest and the weakest cards of any rarity: a deck is little more than their sum, so these are to be priced first.</summary>
    private static string Rank(CardStrengths strengths)
    {
        int[] all = [.. DeckPool.Cards().Select(static card => card.id).OrderByDescending(strengths.StrengthOf)];
        return $"instead of any other card, the strongest are {Name(all[..CardsOfAnEnd])}; the weakest {Name(all[^CardsOfAnEnd..])}";

        string Name(int[] cards) => string.Join(", ", cards.Select(card => $"{DeckPool.Find(card).cardName} {strengths.ShareOf(card, all)}"));
    }

    /// <summary>Lets each deck fight random decks and the ladder's top by turns.</summary>
    private static void Try(List<TriedDeck> decks, int firstSeed)
    {
        var results = BalanceSurvey.Sample(firstSeed, decks.Count * DuelsOfATrial, seed =>
            DeckTrial.IsWon(seed, decks[(seed - firstSeed) / DuelsOfATrial].Cards, seed % 2 == 0 ? DeckRival.RandomDeck : DeckRival.LadderTop));
        foreach (var (deck, own) in decks.Zip(results.Chunk(DuelsOfATrial))) deck.Add(own.Count(static isWon => isWon), own.Length);
    }

    private static string Judge(int[] deck, int firstSeed)
    {
        WinShare random = Measure(deck, DeckRival.RandomDeck, firstSeed), top = Measure(deck, DeckRival.LadderTop, firstSeed);
        var isTooStrong = random.Value > MostAgainstRandom || top.Value > MostAgainstTop;
        return $"{DeckPool.NameOf(deck)}: wins {random} against random decks; {top} against the ladder's top" + (isTooStrong ? " TOO STRONG" : "");
    }

    private static string Judge(string way, int[] deck, int firstSeed)
    {
        var share = Measure(deck, DeckRival.RandomDeck, firstSeed);
        return $"{way}, with {DeckPool.NameOf(deck)}: wins {share} against random decks" + (share.Value < LeastOfAWay ? " TOO WEAK" : "");
    }

    private static WinShare Measure(int[] deck, DeckRival rival, int firstSeed) =>
        WinShare.Of(BalanceSurvey.Sample(firstSeed, DuelsOfAResult, seed => DeckTrial.IsWon(seed, deck, rival)).Count(static isWon => isWon), DuelsOfAResult);
}

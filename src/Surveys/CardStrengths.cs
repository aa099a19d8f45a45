namespace ZarnGame.Surveys;

/// <summary>
/// Learns from battles between different decks what each card adds, and what two cards add to each other. The chance of a win follows the difference between
/// both decks' sums, as between players with ratings. A hero counts as a card.
/// </summary>
public sealed class CardStrengths
{
    private const int Rounds = 20;

    private readonly Dictionary<(int Card, int Partner), Part> m_parts = [];
    /// <summary>For each pair of a winner and a loser the difference between their sums.</summary>
    private readonly List<double> m_differences = [];

    public void Learn(IEnumerable<DeckBattle> battles)
    {
        foreach (var battle in battles)
        {
            HashSet<(int, int)> winner = [.. PartsOf(battle.Winner)];
            foreach (var loser in battle.Losers.Select(static deck => PartsOf(deck).ToHashSet()))
            {
                var difference = Add(winner.Except(loser), 1) - Add(loser.Except(winner), -1);
                m_differences.Add(difference);
            }
        }
        for (var round = 0; round < Rounds; round++)
            foreach (var part in m_parts.Values) part.Improve(m_differences);
    }

    /// <summary>0 for a card that was never played.</summary>
    public double StrengthOf(int card) => m_parts.GetValueOrDefault((card, card))?.Strength ?? 0;

    /// <summary>How often a deck with the card wins against the same deck with one of the others instead.</summary>
    public WinShare ShareOf(int card, IReadOnlyCollection<int> others)
    {
        var strength = StrengthOf(card);
        var share = others.Average(other => Part.Chance(strength - StrengthOf(other)));
        return new(share, share * (1 - share) * (m_parts.GetValueOrDefault((card, card)) ?? new Part(isPair: false)).Error);
    }

    /// <summary>What the two add to each other, beside what each adds anywhere.</summary>
    public double BondOf(int card, int partner) => m_parts.GetValueOrDefault(KeyOf(card, partner))?.Strength ?? 0;

    /// <summary>What somebody may believe after these battles: the less they tell about a card or a pair, the further the guess may be off.</summary>
    internal DeckTaste Guess(EArenaType ladder)
    {
        var random = RandomGenerator.Instance;
        Part pair = new(isPair: true), single = new(isPair: false);
        return new(ladder, (card, partner) => (m_parts.GetValueOrDefault(KeyOf(card, partner)) ?? (card == partner ? single : pair)).Guess(random));
    }

    private double Add(IEnumerable<(int Card, int Partner)> parts, int side)
    {
        var sum = 0.0;
        foreach (var key in parts)
        {
            if (!m_parts.TryGetValue(key, out var part)) m_parts.Add(key, part = new(isPair: key.Card != key.Partner));
            part.Uses.Add((m_differences.Count, side));
            sum += part.Strength;
        }
        return sum;
    }

    /// <summary>Each card, as a pair with itself, and each pair.</summary>
    private static IEnumerable<(int, int)> PartsOf(int[] deck) => deck.SelectMany((card, index) => deck[index..].Select(partner => KeyOf(card, partner)));

    private static (int, int) KeyOf(int card, int partner) => card < partner ? (card, partner) : (partner, card);

    private sealed class Part(bool isPair)
    {
        private const double PriorOfACard = 4, SpreadOfPairs = 0.07;
        /// <summary>By how many errors a guess may be off.</summary>
        private const double MostDoubt = 2;

        /// <summary>
        /// The inverse of the variance that is expected before anything is known. Few pairs add anything, but some add much: Student's t distribution with
        /// three degrees of freedom.
        /// </summary>
        private double Prior => isPair ? 4 / (3 * SpreadOfPairs * SpreadOfPairs + Strength * Strength) : PriorOfACard;

        private double m_information;

        public double Strength { get; private set; }

        /// <summary>The comparisons in which only one side had it: 1 for the winner, -1 for the loser.</summary>
        public List<(int Comparison, int Side)> Uses { get; } = [];

        public double Error => 1 / Math.Sqrt(m_information + Prior);

        public static double Chance(double difference) => 1 / (1 + Math.Exp(-difference));

        public double Guess(SeededRandom random) => Strength + Error * MostDoubt * (2 * random.NextDouble() - 1);

        /// <summary>One step of Newton's method, all other parts staying as they are.</summary>
        public void Improve(List<double> differences)
        {
            var prior = Prior;
            var slope = -prior * Strength;
            m_information = 0;
            foreach (var (comparison, side) in Uses)
            {
                var chance = Chance(differences[comparison]);
                slope += side * (1 - chance);
                m_information += chance * (1 - chance);
            }
            var step = slope / (m_information + prior);
            foreach (var (comparison, side) in Uses) differences[comparison] += side * step;
            Strength += step;
        }
    }
}

/// <summary>Who won a battle, and who lost it; decks are lists of cards.</summary>
public sealed record DeckBattle(int[] Winner, params int[][] Losers);

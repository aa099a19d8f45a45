namespace ZarnGame.Surveys;

/// <summary>Finds the cards beside which another one wins most.</summary>
public static class CardPartners
{
    /// <summary>The best first. Those that were seldom there rank lower, as luck alone may have made them look good.</summary>
    public static IEnumerable<int> In(IReadOnlyCollection<SwapDuel> duels)
    {
        var usual = SwapDuel.ShareOf(duels).Value;
        return duels.SelectMany(static duel => duel.Others.Select(other => (Card: other, duel.IsWon))).GroupBy(static use => use.Card, static use => use.IsWon)
            .OrderByDescending(uses => uses.Sum(isWon => (isWon ? 1 : 0) - usual) / Math.Sqrt(uses.Count())).Select(static uses => uses.Key);
    }
}

/// <summary>A duel between two decks that are the same but for one card.</summary>
/// <param name="Others">What both had.</param>
/// <param name="IsWon">Whether the deck with the card won.</param>
public sealed record SwapDuel(int[] Others, bool IsWon)
{
    public static WinShare ShareOf(IReadOnlyCollection<SwapDuel> duels) => WinShare.Of(duels.Count(static duel => duel.IsWon), duels.Count);
}

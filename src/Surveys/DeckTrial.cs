namespace ZarnGame.Surveys;

/// <summary>Whom a deck has to beat.</summary>
public enum DeckRival
{
    /// <summary>Somebody with the same hero and a random deck.</summary>
    RandomDeck,
    /// <summary>The ladder's strongest players, at the same levels.</summary>
    LadderTop,
}

/// <summary>Duels of a deck at equal levels. Only the decks differ: both players have the same hero.</summary>
internal static class DeckTrial
{
    private const int TopRating = 700;

    public static bool IsWon(int seed, int[] deck, DeckRival rival)
    {
        var ladder = AI_PersonalityExcelManager.Instance.GetLadder();
        var mind = BalanceSurvey.Pick(ladder.FindAll(static row => row is { AI_ELO: >= TopRating, classExcelID: "Standard" }));
        Contestant own, other;
        if (rival == DeckRival.RandomDeck)
        {
            var hero = BalanceSurvey.Pick(RandomSetup.HeroLevels().FindAll(static row => row.cardLevel == DeckPool.Level)).charCardId;
            own = DeckPool.MakePlayer(mind, hero, deck);
            other = DeckPool.MakePlayer(mind, hero, DeckPool.Draw());
        }
        else
        {
            var row = BalanceSurvey.Pick(ladder.FindAll(static row => row.AI_ELO >= TopRating));
            other = new(row.personalityID);
            own = DeckPool.MakePlayer(mind, DeckPool.HeroOf(row), deck);
        }
        var begins = RandomGenerator.nextInt(0, 2) == 0;
        return BalanceSurvey.Play(seed, begins ? own : other, begins ? other : own, mind.AI_ELO).Winner == own;
    }
}

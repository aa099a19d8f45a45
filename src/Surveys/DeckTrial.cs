namespace ZarnGame.Surveys;

/// <summary>Whom a deck has to beat.</summary>
internal enum DeckRival
{
    /// <summary>Somebody with a random hero and deck.</summary>
    RandomDeck,
    /// <summary>The ladder's strongest players.</summary>
    LadderTop,
    /// <summary>Three others with random heroes and decks, each for themselves.</summary>
    Party,
}

/// <summary>Battles of a deck at equal levels.</summary>
internal static class DeckTrial
{
    private const int TopRating = 700;

    /// <param name="deck">The hero first.</param>
    /// <param name="player">Who plays it; <c>null</c> for one of the ladder's strongest.</param>
    /// <returns><c>null</c> on a tie.</returns>
    public static DeckBattle? Play(int seed, int[] deck, DeckRival rival, string? player)
    {
        var top = AI_PersonalityExcelManager.Instance.GetLadder().FindAll(static row => row.AI_ELO >= TopRating);
        var mind = BalanceSurvey.Pick(top.FindAll(static row => row.classExcelID == "Standard"));
        List<(string Mind, int[] Deck)> players = [(player ?? mind.personalityID, deck)];
        if (rival == DeckRival.LadderTop) players.Add(BalanceSurvey.Pick(top.ConvertAll(static row => (row.personalityID, DeckPool.DeckOf(row)))));
        var (ladder, size) = rival == DeckRival.Party ? (EArenaType.FFA, PartySurvey.Seats) : (EArenaType.Standard, 2);
        while (players.Count < size) players.Add((mind.personalityID, [DeckPool.DrawHero(ladder), .. DeckPool.Draw(ladder)]));
        RandomGenerator.GetRandomSortList(players);

        Contestant[] seats = [.. players.Select(static seat => DeckPool.MakePlayer(seat.Mind, seat.Deck))];
        var winner = rival == DeckRival.Party
            ? PartySurvey.Play(seed, BalanceSurvey.Pick(PartySurvey.Boards()), seats).WinningSeat
            : Array.IndexOf(seats, BalanceSurvey.Play(seed, seats[0], seats[1], mind.AI_ELO).Winner);
        return winner < 0 ? null : new(players[winner].Deck, [.. players.Where((_, seat) => seat != winner).Select(static loser => loser.Deck)]);
    }
}

/*
 * Plays two series of duels, one with decks of the ladder and one with random decks, and reports
 * each hero's share of wins in both. Both sides of a duel get the same deck and personality, so
 * that the heroes make the difference. The second series starts its seeds where the first ends.
 */
namespace ZarnGame.Surveys;

/// <summary>How often each hero beats the others when both players have the same deck and mind.</summary>
public static class HeroSurvey
{
    private sealed record Duel(int Winner, int Loser);

    public static IEnumerable<string> Run(int firstSeed, int count)
    {
        var heroes = DeckPool.Heroes().ConvertAll(static hero => hero.id);
        List<List<Duel>> series =
        [
            Play(firstSeed, count, heroes, DeckPool.CardsOf),
            Play(firstSeed + count, count, heroes, static _ => DeckPool.Draw()),
        ];
        return heroes.Select(hero =>
        {
            // A duel enters the figures of both its heroes: 30 wins and 20 losses make 30 of 50.
            var shares = series.ConvertAll(duels =>
                WinShare.Of(duels.Count(duel => duel.Winner == hero), duels.Count(duel => duel.Winner == hero || duel.Loser == hero)));
            return $"{hero} {DeckPool.Find(hero).cardName}: wins {shares[0]} with the ladder's decks; {shares[1]} with random ones";
        });
    }

    private static List<Duel> Play(int firstSeed, int count, List<int> heroes, Func<AI_PersonalityExcelEntity, int[]> deckOf)
    {
        var minds = AI_PersonalityExcelManager.Instance.GetLadder()
            .FindAll(static row => row.NormalCardLv is >= DeckPool.Level - 3 and <= DeckPool.Level && row.classExcelID == "Standard");
        return [.. BalanceSurvey.Sample(firstSeed, count, seed =>
        {
            var mind = BalanceSurvey.Pick(minds);
            int one = BalanceSurvey.Pick(heroes), other = BalanceSurvey.Pick(heroes.FindAll(hero => hero != one));
            // Asked once for both players, because a second random draw would give them different
            // decks.
            var deck = deckOf(mind);
            var first = DeckPool.MakePlayer(mind.personalityID, [one, .. deck]);
            var winner = BalanceSurvey.Play(seed, first, DeckPool.MakePlayer(mind.personalityID, [other, .. deck]), mind.AI_ELO).Winner;
            // A duel without a winner becomes null, which OfType drops, so it lowers nobody's
            // share.
            return winner == null ? null : winner == first ? new Duel(one, other) : new Duel(other, one);
        }).OfType<Duel>()];
    }
}

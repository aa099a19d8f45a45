using MatchMaking;

namespace ZarnGame.Surveys;

/// <summary>
/// How long the ladder's arenas last: players with the first deck climb it for three months. It plays only their ladder duels, so it is much quicker
/// than <c>./run days</c>, from which it takes how fast their cards rise.
/// </summary>
public static class ClimbSurvey
{
    private const int Days = 90;
    private const double DuelsADay = 6.4;
    private const int RatingsOfAnArena = 100;

    private static List<AI_PersonalityExcelEntity> Ladder => AI_PersonalityExcelManager.Instance.GetLadder();

    /// <param name="duels">Of all players together.</param>
    public static string Run(int firstSeed, int duels)
    {
        var climbs = new Climb[Math.Max(1, (int)(duels / (Days * DuelsADay)))];
        Parallel.For(0, climbs.Length, player => climbs[player] = new Climb(firstSeed + player));

        var duelsByArena = climbs.SelectMany(static climb => climb.Duels).GroupBy(static duel => duel.Arena).OrderBy(static arena => arena.Key);
        List<bool> areLonger = [.. climbs.SelectMany(static climb => climb.CompareArenas())];
        return string.Join('\n',
        [
            .. duelsByArena.Select(arena => Line(arena.Key, climbs, [.. arena])),
            $"An arena lasts at least as long as the one before: {BalanceSurvey.Percent(areLonger, static isLonger => isLonger)}",
        ]);
    }

    private static string Line(int arena, Climb[] climbs, List<(int Arena, bool IsWon)> duels)
    {
        List<int> days = [.. climbs.Where(climb => climb.FirstDays.Count > arena).Select(climb => climb.FirstDays[arena]).Order()];
        return $"arena {arena + 1}: reached by {days.Count} of {climbs.Length}, on day {days[0]} to {days[^1]}, at the median {days[days.Count / 2]}; " +
            $"wins {BalanceSurvey.Percent(duels, static duel => duel.IsWon)} of {duels.Count}";
    }

    /// <summary>One player's way up.</summary>
    private sealed class Climb
    {
        public Climb(int seed)
        {
            var player = new PlayerDBEntity();
            for (var duel = 0; duel < (int)(Days * DuelsADay); duel++)
            {
                var day = (int)(duel / DuelsADay) + 1;
                RandomGenerator.RunWith(new SeededRandom(unchecked(seed * 7919 + duel)), () => Fight(player, day));
                while (player.HighestELO / RatingsOfAnArena >= FirstDays.Count) FirstDays.Add(day);
            }
        }

        /// <summary>The day on which the player reached each arena.</summary>
        public List<int> FirstDays { get; } = [];

        public List<(int Arena, bool IsWon)> Duels { get; } = [];

        /// <summary>Leaves out the last arena as long as it may still become the longer one.</summary>
        public IEnumerable<bool> CompareArenas()
        {
            List<int> ends = [.. FirstDays.Skip(1), Days + 1];
            List<int> lengths = [.. ends.Zip(FirstDays, static (end, first) => end - first)];
            return lengths.Zip(lengths.Skip(1), static (before, length) => length >= before)
                .Where((isLonger, index) => isLonger || index < lengths.Count - 2);
        }

        private void Fight(PlayerDBEntity player, int day)
        {
            // As far from the player's rating as the server's computer players are, who are stronger during a winning streak.
            const int Distance = 40, RatingPerStreak = 15;
            var aim = player.ELO + (int)((player.StraightWinIndicator - 1) * RatingPerStreak);
            var rating = Math.Max(0, aim + RandomGenerator.nextInt(-Distance, Distance + 1));
            var opponent = new Contestant(Ladder.MinBy(row => Math.Abs(row.AI_ELO - rating))!.personalityID, atOwnLevel: true);
            var own = MakePlayer(day);
            var (first, second) = RandomGenerator.nextInt(0, 2) == 0 ? (own, opponent) : (opponent, own);
            var isWon = BalanceSurvey.Play(RandomGenerator.Instance.Next(), first, second, player.ELO).Winner == own;

            Duels.Add((player.ELO / RatingsOfAnArena, isWon));
            player.AddWinCount(isWon);
            var change = new PlayerELOChange { race = 0, originElo = player.ELO, rank = isWon ? 1 : 2 };
            PlayerELOChangeComputer.FillPVPELO(
                new() { ["player"] = change, ["opponent"] = new PlayerELOChange { race = 1, originElo = rating, rank = isWon ? 2 : 1 } }, EArenaType.Standard);
            player.ELO = change.afterElo;
            player.HighestELO = Math.Max(player.HighestELO, change.afterElo);
        }
    }

    /// <summary>Somebody who plays like the best of the usual computer players, with levels as <c>./run days</c> showed them.</summary>
    private static Contestant MakePlayer(int day)
    {
        var mind = Ladder.First(static row => row is { classExcelID: "Standard", AIUsingCardType: EAIUsingCardType.UsingCardWithMaxEfficiency });
        var (hero, deck) = (GameDefinitions.Instance.FirstChar_1, GameDefinitions.Instance.FirstDeck_1);
        var level = 0.2 + 2.15 * Math.Log(day);
        var cards = deck.Select((card, index) =>
            KeyValuePair.Create(card, Math.Max(BalanceSurvey.LowestLevel(card), (int)(level + (double)index / deck.Count))));
        return new Contestant(mind.personalityID) { Deck = [KeyValuePair.Create(hero, (int)(2.1 + 0.85 * Math.Log(day))), .. cards] };
    }
}

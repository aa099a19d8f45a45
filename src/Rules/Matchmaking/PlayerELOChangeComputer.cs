/*
 * Turns the finishing ranks of a battle into rating changes, written back into the entries of the
 * table passed in. FillPVPELO supplies the K factor and the rating range, and
 * ComputeChangeAndAfterElo then handles each entry in turn. A fixed arena adds a flat gain for the
 * winner; elsewhere the change is the score earned by rank minus the score expected from the
 * ratings. Only origin ratings feed the expectation, so the order of entries doesn't matter.
 */
namespace MatchMaking;

/// <summary>Computes how a rated battle changes every player's rating. The table is keyed by account id.</summary>
public static class PlayerELOChangeComputer
{
    private const int FixedGain = 50;

    /// <summary>A lead of this many points means ten times the odds of winning.</summary>
    private const double RatingScale = 400;

    public static void FillPVPELO(Dictionary<string, PlayerELOChange> eloTable, EArenaType arenaType)
    {
        var definitions = GameDefinitions.Instance;
        var range = new IntRange(0, definitions.GetMaxEloPointByArenaType(arenaType));
        ComputeChangeAndAfterElo(eloTable, definitions.ELO_K_VALUE, range, usingArenaRatio: true, arenaType);
    }

    /// <param name="minMaxELO">Both <see cref="IntRange.Start"/> and <see cref="IntRange.End"/> are possible ratings.</param>
    public static void ComputeChangeAndAfterElo(
        Dictionary<string, PlayerELOChange> eloTable, double kValue, IntRange minMaxELO, bool usingArenaRatio, EArenaType arenaType)
    {
        // Entries that share a race form one side, and ranks are expected to run from 1 to this
        // count.
        var sides = eloTable.Values.DistinctBy(static entry => entry.race).Count();
        foreach (var entry in eloTable.Values)
        {
            entry.battleResult = entry.rank == 1 ? EBattleResult.Win : EBattleResult.Lose;
            if (arenaType == EArenaType.FixElo)
            {
                if (entry.rank == 1)
                {
                    entry.afterElo = Clamp((long)entry.originElo + FixedGain, minMaxELO);
                    entry.eloChange = FixedGain;
                }
                // Ties and the K factor play no part here, and a loser's afterElo and eloChange
                // stay as the caller set them.
                continue;
            }
            if (entry.isTie) entry.battleResult = EBattleResult.Tie;
            entry.playerCount = sides;

            // The score runs evenly from 1 for first place to 0 for last: with four sides, rank 2
            // earns 2/3. With fewer than two sides the division and the average over opponents
            // would both fail, so the change is 0.
            var change = sides < 2 ? 0 : ((double)(sides - entry.rank) / (sides - 1) - ExpectedScore(entry, eloTable.Values)) * kValue;
            // The arena raises gains and softens losses: a change of -20 with a loseMinusRatio of
            // 0.25 becomes -15. Without an arena row it stays as it is.
            if (usingArenaRatio && ArenaExcelManager.Instance.GetDataByELO(entry.originElo, arenaType) is { } arena)
                change *= change > 0 ? 1 + (double)arena.winPlusRatio : 1 - (double)arena.loseMinusRatio;
            entry.afterElo = Clamp(entry.originElo + (long)Math.Round(change, MidpointRounding.ToEven), minMaxELO);
            // Taken after clamping, so a player at 5 who would lose 16 records -5.
            entry.eloChange = entry.afterElo - entry.originElo;
        }
    }

    /// <summary>The change after a duel against an opponent of the same rating on the standard ladder.</summary>
    public static PlayerELOChange FightWithSameElo(int elo, int highestElo, bool isWin)
    {
        var own = new PlayerELOChange { playerId = "YourPlayerKey", race = 0, originElo = elo, originHighestElo = highestElo, rank = isWin ? 1 : 2 };
        var enemy = new PlayerELOChange { playerId = "Enmey", race = 1, originElo = elo, originHighestElo = elo, rank = isWin ? 2 : 1 };
        FillPVPELO(new() { [own.playerId] = own, [enemy.playerId] = enemy }, EArenaType.Standard);
        return own;
    }

    private static double ExpectedScore(PlayerELOChange player, IEnumerable<PlayerELOChange> all)
    {
        // Team mates are left out, and several opponents count as one with their average rating.
        var opponents = all.Where(other => other.race != player.race).Average(static other => (double)other.originElo);
        return 1 / (Math.Pow(10, (opponents - player.originElo) / RatingScale) + 1);
    }

    private static int Clamp(long elo, IntRange range) => (int)Math.Clamp(elo, range.Start, range.End);
}

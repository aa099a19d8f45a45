/*
 * Plays duels in three bands of rating and then parties, and reports for each group what share of
 * the dead fell to their own side in their own turn. Each battle is played to its end first;
 * DeathsOf then reads the recorded actions backwards from the deadly hit to find whose turn it was
 * and what led to it. Describe sums up a group with its most frequent causes and victims.
 */
namespace ZarnGame.Surveys;

/// <summary>
/// How many of those who die do so in their own turn and by what their own side has done or laid: nobody thinks well of a rival that walks into its own
/// bomb.
/// </summary>
public static class DeathSurvey
{
    private const int MostCauses = 12;
    private const int MostNames = 8;

    /// <summary>
    /// OwnDoing is null if the death does not count as the victim's own doing; Describe tells the
    /// two kinds apart by that alone.
    /// </summary>
    private sealed record Death(string Name, int Rating, string? OwnDoing);

    /// <param name="count">Of the duels; parties are half as many.</param>
    public static IEnumerable<string> Run(int firstSeed, int count)
    {
        var ladder = AI_PersonalityExcelManager.Instance.GetLadder();
        foreach (var (from, to) in new[] { (0, 333), (333, 667), (667, 1000) })
        {
            // The upper bound is left out, so a row rated 333 falls only into the second band, and
            // one rated 1000 into none.
            var rows = ladder.FindAll(row => row.AI_ELO >= from && row.AI_ELO < to);
            yield return Describe($"duels, rating from {from}", BalanceSurvey.Sample(firstSeed, count, seed => PlayDuel(seed, rows)));
        }
        var arenas = ArenaExcelManager.Instance.GetListByType(EArenaType.FFA);
        yield return Describe("parties", BalanceSurvey.Sample(firstSeed, count / 2, seed => PlayParty(seed, BalanceSurvey.Pick(arenas))));
    }

    private static List<Death> PlayDuel(int seed, List<AI_PersonalityExcelEntity> rows)
    {
        var (first, second, rating) = BalanceSurvey.PickNeighbours(rows);
        ContestBattle? battle = null;
        // The winner does not matter here; watch hands over the battle, whose history is complete
        // once Play has returned.
        BalanceSurvey.Play(seed, first, second, rating, watch: made => battle = made);
        return DeathsOf(battle!, rating);
    }

    private static List<Death> PlayParty(int seed, ArenaExcelEntity arena)
    {
        ContestBattle? battle = null;
        PartySurvey.Play(seed, arena, BalanceSurvey.Pick(arena.mapIds), watch: made => battle = made);
        return DeathsOf(battle!, rating: 0);
    }

    private static List<Death> DeathsOf(ContestBattle battle, int rating)
    {
        var deaths = new List<Death>();
        var past = battle.dataModel.allPastDA;
        foreach (var player in battle.dataModel.players)
        {
            // The last deadly hit counts, as a player may have more than one on record. Whoever is
            // alive at the end, or has no such hit, is left out.
            var last = past.FindLastIndex(action => action is ReceiveDamageDA { isDeath: true } hit && hit.playerIndex == player.playerIndex);
            if (player.currentLife > 0 || last < 0) continue;
            var damage = ((ReceiveDamageDA)past[last]).damage;
            // A spirit names its victim as the caster, whoever called it.
            var isOwnDoing = damage.damageSource != EDamageSourceType.Demon && IsInTurnOf(player, past, last)
                && battle.dataModel.getPlayer(damage.casterIndex)?.IsAllyOf(player) == true;
            deaths.Add(new(battle.PlayerAt(player.playerIndex).Name, rating, isOwnDoing ? $"{damage.damageSource} {OccasionOf(past, last)}" : null));
        }
        return deaths;
    }

    /// <summary>
    /// Looks only at what came before the hit. Without any turn start the comparison with null is
    /// false.
    /// </summary>
    private static bool IsInTurnOf(PlayerBase player, List<DisplayActionBase> past, int place) =>
        past.Take(place).OfType<SomeoneTurnStartDA>().LastOrDefault()?.playerIndex == player.playerIndex;

    /// <summary>
    /// The nearest earlier action decides: after a turn start, a roll and a card, the card is
    /// named. It needs at least one match, or the index would be -1; IsInTurnOf, checked first,
    /// guarantees a turn start, which also keeps the search within the victim's turn.
    /// </summary>
    private static string OccasionOf(List<DisplayActionBase> past, int place) =>
        past[past.FindLastIndex(place, static action => action is PlayCardDA or UseActiveSkillDA or RollDiceDA or SomeoneTurnStartDA)] switch
        {
            PlayCardDA play => $"by {play.playCard.GetName()}",
            UseActiveSkillDA => "by the skill",
            RollDiceDA => "on a walk",
            _ => "at the turn's start",
        };

    private static string Describe(string title, List<List<Death>> battles)
    {
        List<Death> deaths = [.. battles.SelectMany(static battle => battle)], own = deaths.FindAll(static death => death.OwnDoing != null);
        return $"{title}: {BalanceSurvey.Percent(deaths, static death => death.OwnDoing != null)} of {deaths.Count} who died killed themselves"
            + List(own, static death => death.OwnDoing!, MostCauses) + List(own, static death => death.Name, MostNames);
    }

    /// <summary>
    /// Each entry brings its own line break, so an empty list adds nothing to the title line.
    /// </summary>
    private static string List(List<Death> deaths, Func<Death, string> of, int most) => string.Concat(
        deaths.CountBy(of).OrderByDescending(static group => group.Value).Take(most).Select(static group => $"\n  {group.Value} {group.Key}"));
}

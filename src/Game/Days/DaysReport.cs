/*
 * Collects what happens to one player and renders it as text. The number of finished evenings
 * serves as the index of the current day: Book, Meet and Join file under it, and EndDay moves it
 * on by adding an evening. EndDay must therefore be called once, at the end of each day. ToString
 * combines the evenings, which hold the state at each day's end, with the ledger, which holds the
 * changes in between.
 */
using System.Globalization;
using System.Text;

namespace ZarnGame.Game;

/// <summary>What a <see cref="DailyPlayer"/> has gained, spent and met, and what was wrong with it.</summary>
public sealed class DaysReport
{
    private const int DaysOfAWeek = 7;
    private const int RatingOfAnArena = 100;

    private readonly DayLedger ledger = new();
    private readonly List<Evening> evenings = [];
    private readonly SortedDictionary<string, Visits> events = new(StringComparer.Ordinal);
    private readonly SortedDictionary<string, int> counts = new(StringComparer.Ordinal);

    /// <summary>Empty if all is well.</summary>
    public List<string> Faults { get; } = [];

    /// <summary>The kinds of events that the player has taken part in.</summary>
    public IEnumerable<string> Joined => events.Where(static entry => entry.Value.Joined > 0).Select(static entry => entry.Key);

    /// <summary>
    /// The index starts at 0, and 1 is added wherever a day is printed.
    /// </summary>
    public void Book(string source, PlayerData data) => ledger.Book(evenings.Count, source, data);

    /// <summary>The event is open to the player today.</summary>
    public void Meet(string name) => VisitsOf(name).Days.Add(evenings.Count);

    /// <summary>
    /// Joining implies meeting, so callers needn't call both. Days is a set and ignores a repeat on
    /// the same day, while Joined counts each time.
    /// </summary>
    public void Join(string name)
    {
        Meet(name);
        VisitsOf(name).Joined++;
    }

    public void Count(string what) => counts[what] = counts.GetValueOrDefault(what) + 1;

    public void EndDay(PlayerData data)
    {
        var (player, deck) = (data.playerDBEntity!, data.GetFirstDeckByType(EDeckType.Normal));
        // This must come before the evening is added, since the count is still today's index. Any
        // item counts as a gain, not only currencies.
        if (!ledger.Entries.Any(entry => entry.Day == evenings.Count && entry.Change > 0)) Faults.Add($"Nothing was gained on day {evenings.Count + 1}");
        evenings.Add(new Evening(
            player.ArenaLV, player.ELO, player.HighestELO, player.AccountLevel, player.TotalPlayCount, player.WinCount,
            deck.GetCardsList().Average(card => data.playerCard![card.CardId].CardLevel), data.playerCard![deck.CharacterCardId].CardLevel));
    }

    public override string ToString()
    {
        var text = new StringBuilder("Week, arena (rating), level, battles won, deck's level, hero's level; gained, spent and left of each currency\n");
        // Rounds up, so an unfinished week gets a line too: 90 days give (90 + 6) / 7 = 13 weeks,
        // the last with 6 days.
        foreach (var week in Enumerable.Range(0, (evenings.Count + DaysOfAWeek - 1) / DaysOfAWeek)) text.AppendLine(DescribeWeek(week * DaysOfAWeek));
        text.AppendLine($"\nNew arenas: {string.Join(", ", NewArenas())}\n");
        foreach (var item in ledger.Entries.GroupBy(static entry => entry.Item)) text.AppendLine($"{item.Key}: {DescribeSources(item)}");
        text.AppendLine();
        foreach (var (name, visits) in events)
            text.AppendLine($"{name}: open on {visits.Days.Count} days from day {visits.Days.Min + 1}, joined {visits.Joined} times");
        text.AppendLine($"\n{string.Join(", ", counts.Select(static entry => $"{entry.Key} {entry.Value}"))}");
        Faults.ForEach(fault => text.AppendLine($"\n{fault}"));
        return text.ToString();
    }

    /// <summary>
    /// Spent is zero or negative, so subtracting it adds its size: a source with +100 and -300
    /// ranks as 400. Sources are sorted by how much they moved, not by what was left.
    /// </summary>
    private static string DescribeSources(IEnumerable<DayLedger.Entry> entries) => string.Join(", ", entries.GroupBy(static entry => entry.Source)
        .Select(static source => (Name: source.Key, Gained: Gained(source), Spent: Spent(source)))
        .OrderByDescending(static source => source.Gained - source.Spent)
        .Select(static source => source.Name + (source.Gained > 0 ? $" +{source.Gained}" : "") + (source.Spent < 0 ? $" {source.Spent}" : "")));

    private static long Gained(IEnumerable<DayLedger.Entry> entries) => entries.Sum(static entry => Math.Max(0, entry.Change));

    private static long Spent(IEnumerable<DayLedger.Entry> entries) => entries.Sum(static entry => Math.Min(0, entry.Change));

    private string DescribeWeek(int first)
    {
        // The state before the week is the evening before it, or all zeros for the first week. For
        // the week from index 84 of 90 evenings, these are evenings 83 and 89.
        var (before, after) = (first == 0 ? new() : evenings[first - 1], evenings[Math.Min(first + DaysOfAWeek, evenings.Count) - 1]);
        var currencies = string.Join("; ", DayLedger.Currencies.Select(item =>
        {
            // Under true are this week's changes, under false the earlier ones. Both together give
            // what is left at the week's end, because the ledger starts from nothing. A lookup
            // gives an empty group for a missing key.
            var changes = ledger.Entries.Where(entry => entry.Item == item && entry.Day < first + DaysOfAWeek).ToLookup(entry => entry.Day >= first);
            var left = changes.SelectMany(static entries => entries).Sum(static entry => entry.Change);
            return $"{item} +{Gained(changes[true])} {Spent(changes[true])} = {left}";
        }));
        // The invariant culture keeps the decimal point in the deck's level the same on every
        // machine.
        return string.Create(CultureInfo.InvariantCulture,
            $"{first / DaysOfAWeek + 1,2}: {after.Arena,2} ({after.Rating}), {after.Level}, {after.Wins - before.Wins}/{after.Battles - before.Battles}, " +
            $"{after.DeckLevel:0.0}, {after.HeroLevel}; {currencies}");
    }

    /// <summary>
    /// Arenas are derived from the highest rating: 0 to 99 is arena 1, and 245 is arena 3. Groups
    /// keep the order of the days, so the first evening in each is when the arena was reached. One
    /// passed within a single day isn't listed.
    /// </summary>
    private IEnumerable<string> NewArenas() => evenings.Index()
        .GroupBy(static evening => evening.Item.Highest / RatingOfAnArena + 1)
        .Select(static arena => $"{arena.Key} on day {arena.First().Index + 1}");

    /// <summary>
    /// Creates the record at the first mention, so an event that was never met is missing from the
    /// report.
    /// </summary>
    private Visits VisitsOf(string name) => events.TryGetValue(name, out var visits) ? visits : events[name] = new Visits();

    /// <summary>
    /// Battles and wins are running totals, so a week's numbers are differences between two
    /// evenings.
    /// </summary>
    private readonly record struct Evening(int Arena, int Rating, int Highest, int Level, int Battles, int Wins, double DeckLevel, int HeroLevel);

    private sealed class Visits
    {
        public SortedSet<int> Days { get; } = [];

        public int Joined { get; set; }
    }
}

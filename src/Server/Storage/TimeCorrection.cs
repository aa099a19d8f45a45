/*
 * Shifts the stored times of a record by a fixed offset, in place. Both public ways of correcting
 * lead to one recursive walk: a record's own times are judged first, then its other members are
 * searched for nested records and dictionaries, which go through the same steps. The caller
 * chooses whether each time is judged by itself or the earliest one decides for the whole record.
 * Reflection finds the members, once per type, in a cache that all instances share.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using ProtoBuf.Meta;

namespace ZarnGame.Server;

/// <summary>Moves the times in stored records, whatever their type: all members of a record that are stored and hold a <see cref="DateTime"/>.</summary>
internal sealed class TimeCorrection(TimeSpan offset)
{
    /// <summary>From this year on an end means "never".</summary>
    private const int NeverYear = 9000;

    /// <summary>
    /// Filled on first use of a type; concurrent because it is static and shared.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, Member[]> Members = [];
    /// <summary>
    /// Looked for anywhere in a member's name, in upper or lower case: battleEndTime counts as an
    /// end.
    /// </summary>
    private static readonly string[] EndWords = ["end", "finish", "expire"];

    public TimeSpan Offset { get; } = offset;

    /// <summary>Earlier times are right.</summary>
    public DateTime From { get; init; }

    /// <summary>Until then the clock was right, so no earlier time is wrong either.</summary>
    public DateTime Known { get; init; }

    /// <summary>What has happened gets no later than this. An end does.</summary>
    public DateTime NotAfter { get; init; } = DateTime.MaxValue;

    /// <summary>A date stands for its whole day.</summary>
    public bool Concerns(DateTime time) => time > Known && time.Ticks + (time == time.Date ? TimeSpan.TicksPerDay : 0) >= From.Ticks;

    /// <summary>
    /// With an offset of +2 hours and NotAfter at 12:00, 9:00 becomes 11:00, 11:00 becomes 12:00,
    /// and 13:00 stays, since it was past the limit already.
    /// </summary>
    public DateTime Move(DateTime time) => MoveEnd(time) is var moved && moved <= NotAfter ? moved : time > NotAfter ? time : NotAfter;

    public static bool HasTimes(Type type) => HasTimes(type, []);

    /// <summary>Moves the wrong ones among a record's times.</summary>
    public void Correct(object record) => Correct(record, isWhole: false);

    /// <summary>Moves all times of the record, or none if the first of them is right.</summary>
    public void CorrectTogether(object record)
    {
        // TimesIn leaves out unset times, so a default here means that the record has none.
        if (TimesIn(record).Order().FirstOrDefault() is var first && first != default && Concerns(first)) Correct(record, isWhole: true);
    }

    /// <summary>
    /// The lower limit is 1 tick, not 0: a time of 0 ticks equals default and would count as unset
    /// from then on.
    /// </summary>
    private DateTime MoveEnd(DateTime time) => new(Math.Clamp(time.Ticks + Offset.Ticks, 1, DateTime.MaxValue.Ticks), time.Kind);

    /// <summary>
    /// The set of seen types ends the recursion for types that contain themselves.
    /// </summary>
    private static bool HasTimes(Type type, HashSet<Type> seen) =>
        seen.Add(type) && MembersOf(type).Any(member => member.IsTime || PartsOf(member.Type).Any(part => part == typeof(DateTime) || HasTimes(part, seen)));

    /// <summary>
    /// Unwraps arrays and type arguments: a Dictionary&lt;int, List&lt;T&gt;&gt; gives int and T, a
    /// DateTime? gives DateTime.
    /// </summary>
    private static IEnumerable<Type> PartsOf(Type type) =>
        type.IsArray ? [type.GetElementType()!] : type.IsGenericType ? type.GetGenericArguments().SelectMany(PartsOf) : [type];

    private static Member[] MembersOf(Type type) =>
        Members.GetOrAdd(type, static type => [.. StoredForm.MembersOf(type).Select(static member => new Member(member))]);

    private static IEnumerable<DateTime> TimesIn(object? value) => value switch
    {
        null or string => [],
        DateTime time => time == default ? [] : [time],
        IDictionary entries => entries.Values.Cast<object?>().SelectMany(TimesIn),
        IEnumerable items => items.Cast<object?>().SelectMany(TimesIn),
        _ => MembersOf(value.GetType()).SelectMany(member => TimesIn(member.Get(value))),
    };

    private void Correct(object record, bool isWhole)
    {
        var members = MembersOf(record.GetType());
        // Null and default are dropped, so an unset time stays unset and can't pass for the
        // beginning.
        var times = members.Where(static member => member.IsTime).Select(member => (Member: member, Time: member.Get(record) as DateTime? ?? default))
            .Where(static entry => entry.Time != default).ToList();
        // What never ends was open before anybody came: a shop with unique offers, for instance.
        if (times.Exists(static entry => entry.Time.Year >= NeverYear)) times.Clear();
        // Stays default if the record has only ends; then each end is judged by its own time.
        var begin = times.Where(static entry => !entry.Member.IsEnd).Select(static entry => entry.Time).DefaultIfEmpty().Min();
        foreach (var (member, time) in times)
        {
            // If From is 10 May, a record from 9 to 12 May keeps both times, because its beginning
            // is right. A whole record moves without the limit of NotAfter, which would push its
            // phases together.
            if (isWhole || Concerns(member.IsEnd && begin != default ? begin : time)) member.Set(record, isWhole || member.IsEnd ? MoveEnd(time) : Move(time));
        }
        foreach (var member in members.Where(static member => !member.IsTime)) CorrectParts(member.Get(record), isWhole);
    }

    private void CorrectParts(object? value, bool isWhole)
    {
        switch (value)
        {
            // Strings and byte arrays are enumerable too, and would otherwise be walked item by
            // item.
            case null or string or byte[]:
                break;
            case IDictionary entries:
                // A copy of the keys, because the loop adds and removes entries.
                foreach (var key in entries.Keys.Cast<object>().ToList())
                {
                    var entry = entries[key];
                    CorrectParts(entry, isWhole);
                    if (entry is DateTime time && (isWhole || Concerns(time))) entries[key] = Move(time);
                    // An entry keeps its key if the moved one is taken, so that no other entry is
                    // overwritten.
                    if (key is DateTime date && (isWhole || Concerns(date)) && !entries.Contains(Move(date)))
                    {
                        entries.Remove(key);
                        entries[Move(date)] = entry;
                    }
                }
                break;
            case IEnumerable items:
                foreach (var item in items) CorrectParts(item, isWhole);
                break;
            default:
                // Numbers and enumerations get here as well; they have no stored members, so
                // nothing happens to them.
                Correct(value, isWhole);
                break;
        }
    }

    private sealed class Member(MemberInfo member)
    {
        public Type Type { get; } = member is PropertyInfo property ? property.PropertyType : ((FieldInfo)member).FieldType;

        public bool IsTime => Type == typeof(DateTime) || Type == typeof(DateTime?);

        public bool IsEnd { get; } = Array.Exists(EndWords, word => member.Name.Contains(word, StringComparison.OrdinalIgnoreCase));

        public object? Get(object record) => member is PropertyInfo property ? property.GetValue(record) : ((FieldInfo)member).GetValue(record);

        public void Set(object record, DateTime time)
        {
            if (member is PropertyInfo property) property.SetValue(record, time);
            else ((FieldInfo)member).SetValue(record, time);
        }
    }
}

/*
 * Walks a stored record by reflection and subtracts a fixed span from times after now. MoveBack
 * goes through dictionaries and sequences entry by entry and leaves other objects to MoveMembers,
 * which calls it again for nested values. The beginning found in a record is handed down to those
 * inside it, where ends without one of their own go by it.
 */
using System.Collections;
using System.Reflection;

namespace ZarnGame.Server;

/// <summary>Moves back the times in a stored record that are later than now. An <see cref="EndTimeAttribute"/> moves with its beginning.</summary>
internal sealed class FutureTimes(DateTime now, TimeSpan by)
{
    private readonly Dictionary<Type, List<MemberInfo>> membersOf = [];

    public DateTime Now { get; } = now;

    /// <param name="begin">The beginning of the record around it, for ends that have none beside them.</param>
    public void MoveBack(object? value, DateTime? begin = null)
    {
        switch (value)
        {
            case null or string or byte[]:
                break;
            case IDictionary entries:
                // The keys are copied because the loop replaces values.
                foreach (var key in entries.Keys.Cast<object>().ToList())
                {
                    if (entries[key] is DateTime time) entries[key] = Moved(time, time);
                    else MoveBack(entries[key], begin);
                }
                break;
            case IEnumerable items:
                foreach (var item in items) MoveBack(item, begin);
                break;
            default:
                MoveMembers(value, begin);
                break;
        }
    }

    private void MoveMembers(object record, DateTime? begin)
    {
        var type = record.GetType();
        if (!membersOf.TryGetValue(type, out var members)) membersOf[type] = members = [.. StoredForm.MembersOf(type)];
        if (members.Count == 0) return;
        // Unset times are left out, so none of them becomes the beginning.
        var times = members.Select(member => (Member: member, Time: Get(member, record) as DateTime? ?? default)).Where(static entry => entry.Time != default)
            .ToLookup(static entry => entry.Member.IsDefined(typeof(EndTimeAttribute)));
        // The earliest time that isn't an end counts as the beginning, with its value from before
        // the move.
        if (times[false].Any()) begin = times[false].Min(static entry => entry.Time);
        foreach (var (member, time) in times[false]) Set(member, record, Moved(time, time));
        // With now at 10:00 and a span of 2 hours, 9:00 to 12:00 stays, as it has begun, while
        // 11:00 to 13:00 becomes 9:00 to 11:00. An end without any beginning goes by its own time.
        foreach (var (member, time) in times[true]) Set(member, record, Moved(time, begin ?? time));
        foreach (var member in members) if (Get(member, record) is not DateTime) MoveBack(Get(member, record), begin);
    }

    private DateTime Moved(DateTime time, DateTime begin) => begin > Now ? time - by : time;

    private static object? Get(MemberInfo member, object record) =>
        member is PropertyInfo property ? property.GetValue(record) : ((FieldInfo)member).GetValue(record);

    private static void Set(MemberInfo member, object record, DateTime time)
    {
        if (member is PropertyInfo property) property.SetValue(record, time);
        else ((FieldInfo)member).SetValue(record, time);
    }
}

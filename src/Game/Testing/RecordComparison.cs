/*
 * Finds where a client's data has drifted from the server's by walking both object graphs in step.
 * The static Compare clones both sides and starts the walk, on which the private Compare picks a
 * rule by the value's type. Collections go to CompareEntries and records to CompareMembers, and
 * both call Compare again with a longer path. Differences gather in one list, so the walk goes on
 * after the first, and an empty list means that the copies agree.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using ProtoBuf;

namespace ZarnGame.Game;

/// <summary>Compares what travels of a client's and the server's copy of a record. A member that is absent equals an empty one.</summary>
internal sealed class RecordComparison(IReadOnlySet<string> leftOut)
{
    /// <summary>Each side stamps records with its own clock, at the moment it runs the operation.</summary>
    private static readonly TimeSpan TimeTolerance = TimeSpan.FromMinutes(1);

    private static readonly ConcurrentDictionary<Type, MemberInfo[]> TravellingMembers = new();

    private readonly List<string> differences = [];

    /// <returns>One line for each member that differs.</returns>
    public static List<string> Compare<T>(T client, T server, IReadOnlySet<string> leftOut)
    {
        var comparison = new RecordComparison(leftOut);
        // The round trip through the serializer drops what isn't serialized, so both sides are
        // compared as a receiver would see them.
        comparison.Compare("", Serializer.DeepClone(client), Serializer.DeepClone(server));
        return comparison.differences;
    }

    private void Compare(string path, object? client, object? server)
    {
        switch (client ?? server)
        {
            case null:
                return;
            // Times 59 seconds apart pass here. Times 61 seconds apart, or a time on one side
            // only, go on to the next case and are reported.
            case DateTime when client is DateTime mine && server is DateTime theirs && (mine - theirs).Duration() <= TimeTolerance:
                return;
            // A null string equals an empty one here, but a missing number doesn't equal 0.
            case string or ValueType:
                if (!Equals(client ?? "", server ?? "")) differences.Add($"{path}: client {client}, server {server}");
                return;
            // Another player's card is a snapshot: their rating and union move on without an event.
            case SmallPlayerData:
                Compare(path, (client as SmallPlayerData)?.playerKey, (server as SmallPlayerData)?.playerKey);
                return;
            case IEnumerable:
                CompareEntries(path, EntriesOf(client), EntriesOf(server));
                return;
            case var record:
                CompareMembers(path, record.GetType(), client, server);
                return;
        }
    }

    private void CompareEntries(string path, Dictionary<object, object?> client, Dictionary<object, object?> server)
    {
        foreach (var key in client.Keys.Union(server.Keys))
        {
            var (mine, theirs) = (client.GetValueOrDefault(key), server.GetValueOrDefault(key));
            // A nested collection on one side only goes on to Compare, where the absent one counts
            // as empty. A list's keys are its indexes, so the strings [a, b] against [b] give two
            // differences: other text at [0], and [1] only on the client.
            if (mine != null && theirs != null || (mine ?? theirs) is IEnumerable and not string) Compare($"{path}[{key}]", mine, theirs);
            else if ((mine ?? theirs) != null) differences.Add($"{path}[{key}]: only on the {(mine != null ? "client" : "server")}");
        }
    }

    private void CompareMembers(string path, Type type, object? client, object? server)
    {
        // A missing record is compared as a new one from its parameterless constructor, so only
        // members that differ from their initial values are reported.
        client ??= Activator.CreateInstance(type, nonPublic: true);
        server ??= Activator.CreateInstance(type, nonPublic: true);
        if (client!.GetType() != server!.GetType())
        {
            differences.Add($"{path}: client {client.GetType().Name}, server {server.GetType().Name}");
            return;
        }
        foreach (var member in TravellingMembers.GetOrAdd(type, FindTravellingMembers))
        {
            var memberPath = path == "" ? member.Name : $"{path}.{member.Name}";
            // A bare name leaves the member out wherever it occurs, a path such as
            // "playerUnion.unionDB.Score" only in that place.
            if (!leftOut.Contains(member.Name) && !leftOut.Contains(memberPath)) Compare(memberPath, ValueOf(member, client), ValueOf(member, server));
        }
    }

    private static MemberInfo[] FindTravellingMembers(Type type) =>
        [.. type.GetMembers(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(static member => member.IsDefined(typeof(ProtoMemberAttribute)))];

    private static object? ValueOf(MemberInfo member, object record) =>
        member is FieldInfo field ? field.GetValue(record) : ((PropertyInfo)member).GetValue(record);

    /// <summary>A map by its keys, a set by its elements, a list by index.</summary>
    private static Dictionary<object, object?> EntriesOf(object? collection) => collection switch
    {
        IDictionary map => map.Keys.Cast<object>().ToDictionary(static key => key, key => map[key]),
        IList list => list.Cast<object?>().Index().ToDictionary(static entry => (object)entry.Index, static entry => entry.Item),
        IEnumerable set => set.Cast<object>().ToDictionary(static element => element, static element => (object?)element),
        _ => [],
    };
}

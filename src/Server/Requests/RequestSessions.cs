using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// The latest sessions of each player, and up to which request their answers are forgotten. A request that comes again may only be executed if its
/// missing answer proves that it hasn't been executed before.
/// </summary>
internal sealed class RequestSessions() : RecordTable<string, RequestSessions.Latest>("request_sessions")
{
    /// <summary>A player has few devices, but each start of the program begins a session.</summary>
    public const int PerPlayer = 5;

    public void OnLoggedIn(ClientConnection connection)
    {
        if (connection is not { RequestSession: not 0 and var id, PlayerKey: { } player }) return;
        var sessions = (Find(player) ?? Put(player, new Latest())).Sessions;
        // Nothing is known of a session that isn't listed, so all that it has sent may have been executed.
        var session = sessions.Find(known => known.Id == id) ?? new Session { Id = id, ForgottenUpTo = connection.ForgottenUpTo };
        sessions.Remove(session);
        sessions.Add(session);
        connection.ForgottenUpTo = session.ForgottenUpTo;
        if (sessions.Count <= PerPlayer) return;
        Get<LatestAnswers>().Forget(player, sessions[0].Id);
        sessions.RemoveAt(0);
    }

    /// <summary>The stored answer to this request is removed.</summary>
    public void OnForgotten(string player, long session, int requestId)
    {
        if (Find(player)?.Sessions.Find(known => known.Id == session) is { } known && !IsUpTo(requestId, known.ForgottenUpTo)) known.ForgottenUpTo = requestId;
    }

    /// <summary>Ids may pass the largest number and go on from the smallest, so only their distance tells which is newer.</summary>
    public static bool IsUpTo(int id, int? last) => last is { } limit && unchecked(limit - id) >= 0;

    [ProtoContract]
    internal sealed class Latest
    {
        /// <summary>The latest login is the last.</summary>
        [ProtoMember(1)] public List<Session> Sessions { get; } = [];
    }

    [ProtoContract]
    internal sealed class Session
    {
        [ProtoMember(1)] public long Id { get; init; }

        /// <summary><c>null</c> while every answer is stored that may be asked for again.</summary>
        [ProtoMember(2)] public int? ForgottenUpTo { get; set; }
    }
}

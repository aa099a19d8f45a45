using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// The latest answers to the requests of each session, stored in the requests' own transactions. A request that comes again after a broken link gets
/// the same answer again and isn't executed a second time. <see cref="RequestSessions"/> knows what is no longer stored.
/// </summary>
internal sealed class LatestAnswers : RecordTable<string, LatestAnswers.Answer>
{
    /// <summary>Each answer replaces the one that is this many ids older. A client sends fewer requests again than that.</summary>
    public const int PerSession = 100;

    /// <summary>No request that changes something has such a long answer. One that only reads can be executed again.</summary>
    private const int LongestText = 200_000;

    public LatestAnswers() : base("answers") => Index("stored_at", static answer => answer.StoredAt);

    /// <summary>Nobody looks at them twice.</summary>
    protected override int CacheSize => 0;

    /// <summary>Answers the request if it has been executed before, and refuses it if that can't be told any more.</summary>
    /// <returns>False if it is new.</returns>
    public bool TryRepeat(ClientConnection connection, int id, int code)
    {
        if (connection is not { RequestSession: not 0, PlayerKey: { } player }) return false;
        Answer? known = null;
        Server.Transact(() => { known = Peek(KeyOf(player, connection.RequestSession, id)); });
        if (known?.Id == id && known.Code == code) Server.SendAfterCommit(new OutgoingMessage(connection.Link, PartKind.Response, id, code, known.Text));
        else if (RequestSessions.IsUpTo(id, known?.Id) || RequestSessions.IsUpTo(id, connection.ForgottenUpTo))
            new Reply(Server, connection, code, id).Refuse(GameOPResultCode.Disconnect_OutcomeUnknown);
        else return false;
        return true;
    }

    /// <summary>Stores an answer of the running transaction.</summary>
    public void Keep(Reply reply, OutgoingMessage answer)
    {
        if (reply is not { RequestSession: not 0, Connection.PlayerKey: { } player } || answer.Text.Length > LongestText) return;
        PutNew(KeyOf(player, reply.RequestSession, answer.Id), new Answer
        {
            Session = reply.RequestSession,
            Id = answer.Id,
            Code = answer.Code,
            Text = answer.Text,
            StoredAt = Now,
        });
    }

    /// <summary>A client may go on reconnecting for hours, for instance while the server is away. Others are served between the pieces of this work.</summary>
    public void ForgetOld()
    {
        const int AtOnce = 200;
        var old = Keys($"WHERE stored_at < {Now.AddDays(-1)} LIMIT {AtOnce}");
        foreach (var key in old)
        {
            var answer = Peek(key)!;
            Get<RequestSessions>().OnForgotten(PlayerOf(key), answer.Session, answer.Id);
            Remove(key);
        }
        if (old.Count == AtOnce) Server.Post(ForgetOld);
    }

    /// <summary>Removes the answers of a session that isn't listed any more.</summary>
    public void Forget(string player, long session) => Server.Post(() =>
    {
        var first = Prefix(player, session);
        Keys($"WHERE key > {first} AND key < {first + char.MaxValue}").ForEach(Remove);
    });

    private static string KeyOf(string player, long session, int id) => $"{Prefix(player, session)}{unchecked((uint)id) % PerSession}";

    private static string Prefix(string player, long session) => $"{player}/{session}/";

    private static string PlayerOf(string key) => key[..key.IndexOf('/')];

    [ProtoContract]
    internal sealed class Answer
    {
        [ProtoMember(1)] public long Session { get; init; }

        [ProtoMember(2)] public int Id { get; init; }

        [ProtoMember(3)] public int Code { get; init; }

        [ProtoMember(4)] public string Text { get; init; } = "";

        [ProtoMember(5)] public DateTime StoredAt { get; init; }
    }
}

namespace ZarnGame;

/// <summary>
/// Something that an answer needs and the server doesn't have yet: a computer account, a battle to watch. Its request is put aside until the work is
/// done, and others are served meanwhile.
/// </summary>
public sealed class Preparation
{
    private readonly Action<GameServer, Action<bool>> start;

    private Preparation(string id, Action<GameServer, Action<bool>> start) => (Id, this.start) = (id, start);

    /// <summary>Requests that need the same thing at the same time wait for the same work.</summary>
    public string Id { get; }

    /// <summary>A short piece of work on the server's own records. What takes longer than a request may is cut into several.</summary>
    public static Preparation OnLoop(string id, Action work) => new(id, (server, ended) => server.PostOutside(() => ended(server.Transact(work))));

    /// <summary>Slow work, which must not touch the server's state, and then the storing of its result.</summary>
    public static Preparation OnPool<T>(string id, Func<T> work, Action<T> store) =>
        new(id, (server, ended) => server.StartBackgroundWork(work, result => ended(server.Transact(() => store(result))), () => ended(false)));

    /// <param name="ended">Called on the loop outside a transaction; with false if the work has failed.</param>
    internal void Start(GameServer server, Action<bool> ended) => start(server, ended);
}

using System.Collections;

namespace ZarnGame.Server;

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

    /// <summary>
    /// Work on the server's own records, cut into short pieces by <c>yield return null</c>. Each piece is a transaction of its own, and others are
    /// served after it.
    /// </summary>
    public static Preparation OnLoop(string id, IEnumerable work) =>
        new(id, (server, ended) => server.PostOutside(() => server.Get<Preparations>().RunInPieces(work.GetEnumerator(), ended)));

    /// <summary>All pieces of such work in the running transaction, for those who can't wait.</summary>
    public static void RunAtOnce(IEnumerable work)
    {
        foreach (var _ in work)
        {
        }
    }

    /// <summary>Slow work, which must not touch the server's state, and then the storing of its result.</summary>
    public static Preparation OnPool<T>(string id, Func<T> work, Action<T> store) => new(id, (server, ended) => server.StartBackgroundWork(
        work,
        result =>
        {
            var isStored = server.Transact(() => store(result));
            server.PostOutside(() => ended(isStored));
        },
        () => ended(false)));

    /// <param name="ended">Called on the loop outside a transaction; with false if the work has failed.</param>
    internal void Start(GameServer server, Action<bool> ended) => start(server, ended);
}

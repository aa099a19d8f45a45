namespace Engine;

/// <summary>The other end of a headless world's connection, such as a server. It is called while no world is current.</summary>
public interface IHeadlessPeer
{
    /// <summary>
    /// <c>true</c> while an answer is awaited that needs no virtual time, only a worker, another thread or a socket. The host
    /// holds its clocks and calls <see cref="Step"/> again until this is <c>false</c>, so no timeout runs out meanwhile.
    /// </summary>
    bool IsAnswerAwaited { get; }

    /// <summary>Does the work that is due. Called after every frame.</summary>
    /// <param name="passed">The virtual time since the last call; zero while the host holds its clocks.</param>
    void Step(TimeSpan passed);
}

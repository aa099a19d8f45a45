namespace ZarnGame;

/// <summary>
/// The random source of everything that several participants repeat from a shared seed: its sequence is a contract
/// between them and with stored replays. The only place that makes the runtime's seeded generator.
/// </summary>
public class SeededRandom
{
    private readonly Random m_source;

#pragma warning disable RS0030 // The banned constructor's one home: the sequence is pinned by SeededRandomTests.
    public SeededRandom(int seed) => m_source = new Random(seed);
#pragma warning restore RS0030

    /// <summary>The raw draw, in [0, int.MaxValue).</summary>
    public virtual int Next() => m_source.Next();

    /// <summary>In [0, max); 0 when max is 0, which uses a draw all the same.</summary>
    public virtual int Next(int max) => m_source.Next(max);

    /// <summary>In [min, max).</summary>
    public virtual int Next(int min, int max) => m_source.Next(min, max);

    /// <summary>In [0, 1).</summary>
    public virtual double NextDouble() => m_source.NextDouble();

    /// <summary>A new source for work of its own, such as a room or a thread. It is as repeatable as this one.</summary>
    public virtual SeededRandom Branch() => new(Next());
}

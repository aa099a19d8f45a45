/*
 * Puts each draw of the seeded source under one lock, as the runtime's seeded Random is not
 * thread-safe. Branch draws its seed through the locked Next but returns a plain source.
 */
namespace ZarnGame;

/// <summary>A generator that several threads may draw from at once.</summary>
internal sealed class SharedRandom(int seed) : SeededRandom(seed)
{
    private readonly Lock m_lock = new();

    public override int Next()
    {
        lock (m_lock) return base.Next();
    }

    public override int Next(int max)
    {
        lock (m_lock) return base.Next(max);
    }

    public override int Next(int min, int max)
    {
        lock (m_lock) return base.Next(min, max);
    }

    public override double NextDouble()
    {
        lock (m_lock) return base.NextDouble();
    }
}

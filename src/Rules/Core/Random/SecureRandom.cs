using System.Security.Cryptography;

namespace ZarnGame;

/// <summary>
/// Draws that nobody can foresee, however many earlier ones they have seen, and that nothing repeats: for everything in which players have a stake.
/// Several threads may draw at once.
/// </summary>
public sealed class SecureRandom() : SeededRandom(seed: 0)
{
    private const double Step = 1.0 / (1UL << 53);

    public override int Next() => RandomNumberGenerator.GetInt32(int.MaxValue);

    public override int Next(int max) => Next(0, max);

    public override int Next(int min, int max) => min == max ? min : RandomNumberGenerator.GetInt32(min, max);

    public override double NextDouble()
    {
        Span<byte> bytes = stackalloc byte[sizeof(ulong)];
        RandomNumberGenerator.Fill(bytes);
        return (BitConverter.ToUInt64(bytes) >> 11) * Step;
    }

    public override SeededRandom Branch() => new SecureRandom();
}

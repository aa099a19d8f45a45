namespace Engine;

/// <summary>Random numbers for visuals only, such as particles and shaking. A seed gives the same sequence on every machine.</summary>
public sealed class RandomSource
{
    private const uint Spread = 2654435761;

    private uint state;
    private int seed;

    public RandomSource(int seed = 0) => Seed = seed;

    /// <summary>Setting it restarts the sequence.</summary>
    public int Seed
    {
        get => seed;
        set
        {
            seed = value;
            // Neighbouring seeds begin far apart; a state of 0 would stay 0.
            state = ((uint)value + 1) * Spread;
            if (state == 0) state = 1;
        }
    }

    /// <summary>From 0 up to 1.</summary>
    public float Next() => (Step() >> 8) / 16777216f;

    public float Next(float from, float to) => from + ((to - from) * Next());

    /// <summary>A seed for a source of its own.</summary>
    public int NextSeed() => (int)Step();

    private uint Step()
    {
        state ^= state << 13;
        state ^= state >> 17;
        return state ^= state << 5;
    }
}

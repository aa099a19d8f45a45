namespace Engine;

/// <summary>White noise from -1 to 1, the same for the same seed.</summary>
internal struct NoiseSource(int seed)
{
    private uint state = (uint)seed * 2654435761u | 1;

    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return state * (2f / uint.MaxValue) - 1;
    }
}

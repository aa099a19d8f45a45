namespace ZarnGame;

/// <summary>Gives a carrier's buff ids.</summary>
public class BuffCounter(int start = 0)
{
    private int count = start;

    /// <summary>Each read advances it.</summary>
    public int Count => count++;

    public BuffCounter Copy() => new(count);
}

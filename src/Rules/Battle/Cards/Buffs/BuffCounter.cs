namespace ZarnGame;

/// <summary>Gives a carrier's buff ids.</summary>
public class BuffCounter(int start = 0)
{
    private int count = start;

    /// <summary>Each read advances it.</summary>
    public int Count => count++;

    /// <summary>Never gives this id, which another model's counter has given.</summary>
    public void Pass(int id) => count = Math.Max(count, id + 1);

    public BuffCounter Copy() => new(count);
}

namespace ZarnGame.Battle;

/// <summary>Counts up each time it is read, from 0.</summary>
public class Counter
{
    public int count;

    public int Count => count++;
}

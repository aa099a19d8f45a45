/*
 * Stores running totals of the weights, so that a draw is one random point below the grand total
 * and a walk to the first total above it.
 */
namespace ZarnGame;

/// <summary>Draws items with a chance proportional to their weight. Weights of 0 or less never come up.</summary>
public sealed class RandomListGenerator<T>
{
    private readonly List<(T item, float runningTotal)> m_items = [];
    private readonly SeededRandom? m_generator;
    private readonly float m_total;

    public RandomListGenerator(IEnumerable<(T item, float weight)> items, SeededRandom? generator = null)
    {
        m_generator = generator;
        foreach (var (item, weight) in items)
        {
            if (!(weight > 0)) continue;
            m_total += weight;
            m_items.Add((item, m_total));
        }
    }

    public T getRandomOne(T defaultItem)
    {
        if (m_total == 0) return defaultItem;
        var x = RandomGenerator.nextFloat(0, m_total, m_generator);
        // Weights 1 and 3 give the totals 1 and 4: x = 0.5 picks the first item, x = 1 the second.
        foreach (var (item, runningTotal) in m_items)
            if (runningTotal > x) return item;
        // Reached when narrowing to float rounds x up to the total itself.
        return defaultItem;
    }
}

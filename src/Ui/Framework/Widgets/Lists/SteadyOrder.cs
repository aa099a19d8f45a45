namespace ZarnGame.Ui;

/// <summary>The places of the rows in an open list. Rows stay where they are and new ones come last, so that none moves under the pointer.</summary>
public sealed class SteadyOrder
{
    private readonly List<string> places = [];

    /// <summary>For a list that is opened: the next call of <see cref="Keep"/> takes the items as they are sorted.</summary>
    public void Forget() => places.Clear();

    public List<T> Keep<T>(IEnumerable<T> sorted, Func<T, string> keyOf)
    {
        List<T> items = [.. sorted.OrderBy(item => places.IndexOf(keyOf(item)) is >= 0 and var place ? place : int.MaxValue)];
        places.AddRange([.. items.Select(keyOf).Except(places)]);
        return items;
    }
}

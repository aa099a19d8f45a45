/// <summary>
/// Checks the heaps, the sorted trees and IntRange. The heaps and the ranked tree are fed with
/// seeded random numbers and compared with LINQ sorting or a SortedSet, so a failure can be
/// repeated. The other tests use small cases by hand to fix what happens to equal priorities,
/// replaced keys and range ends.
/// </summary>
public class CollectionTests
{
    [Fact]
    public void HeapsGiveTheirItemsInOrder()
    {
        var generator = new SeededRandom(3);
        var numbers = Enumerable.Range(0, 500).Select(_ => generator.Next(100)).ToList();
        var min = new MinHeap<int>(Comparer<int>.Default);
        var max = new MaxHeap<int>(Comparer<int>.Default);
        foreach (var number in numbers)
        {
            min.Add(number);
            max.Add(number);
        }
        Assert.Equal(numbers.Min(), min.GetMin());
        // One extraction per number, so the comparison also empties the heap, duplicates included.
        Assert.Equal(numbers.Order(), numbers.Select(_ => min.ExtractDominating()));
        Assert.Equal(numbers.OrderDescending(), numbers.Select(_ => max.ExtractDominating()));
        Assert.Null(new MinHeap<string>(Comparer<string>.Default).ExtractDominating());
    }

    [Fact]
    public void APriorityWaitsOnlyOnce()
    {
        var ran = new List<string>();
        var heap = new CustomMinHeap();
        heap.Add((2, () => ran.Add("second")));
        heap.Add((1, () => ran.Add("first")));
        // Priority 2 is already waiting, so this action is dropped, not queued or swapped in.
        heap.Add((2, () => ran.Add("ignored")));
        while (heap.Count > 0) heap.ExtractDominating().action();
        Assert.Equal(["first", "second"], ran);
    }

    [Fact]
    public void ARankedTreeKeepsOrderAndPositionsThroughManyChanges()
    {
        var generator = new SeededRandom(11);
        var tree = new RankedTree<int>();
        var expected = new SortedSet<int>();
        for (var i = 0; i < 5000; i++)
        {
            // Numbers run from 0 to 299, which makes 300 below a value that is surely absent. With
            // so few values, many additions meet a duplicate and many removals find nothing, and
            // the returned flags must match the set's.
            var number = generator.Next(300);
            if (generator.Next(2) == 0) Assert.Equal(expected.Add(number), tree.Add(number));
            else Assert.Equal(expected.Remove(number), tree.Remove(number));
            // The full comparison walks the whole tree, so it runs at every fiftieth step only.
            if (i % 50 != 0) continue;
            Assert.Equal(expected, tree);
            Assert.Equal(expected.Count, tree.Count);
            Assert.Equal(expected.Max, tree.Last);
            Assert.Equal(expected.Select((_, index) => index), expected.Select(tree.IndexOf));
            Assert.Equal(-1, tree.IndexOf(300));
        }
    }

    [Fact]
    public void TheItemOfAKeyCanBeReplaced()
    {
        var tree = new AllowModifyAVLTree<string, int>();
        Assert.True(tree.AddOrModify("ann", 30));
        Assert.True(tree.AddOrModify("bob", 10));
        // Replacing also returns true, and the old item 30 must leave the order, not just the
        // table.
        Assert.True(tree.AddOrModify("ann", 5));
        Assert.Equal([5, 10], tree);
        Assert.Equal(5, tree.keyValueTable["ann"]);

        // An equal item enters only the table, and removing its key takes the other one's place in the order.
        tree.Add("cat", 10);
        Assert.Equal((2, 3), (tree.Count, tree.keyValueTable.Count));
        Assert.True(tree.Remove("bob"));
        Assert.False(tree.Remove("bob"));
        Assert.Equal([5], tree);
    }

    /// <summary>
    /// The bounds are given as 7 and 3 and get sorted, so the start is 3 and the end 7. Each flag
    /// decides about its own end alone: 7 with only containsStart is outside.
    /// </summary>
    [Theory]
    [InlineData(3, true, false, true)]
    [InlineData(3, false, true, false)]
    [InlineData(5, false, false, true)]
    [InlineData(7, true, false, false)]
    [InlineData(7, false, true, true)]
    [InlineData(8, true, true, false)]
    public void ARangeFrom3To7(int value, bool containsStart, bool containsEnd, bool expected) =>
        Assert.Equal(expected, new IntRange(7, 3).IsInRange(value, containsStart, containsEnd));
}

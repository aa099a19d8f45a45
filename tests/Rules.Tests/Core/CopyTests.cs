/*
 * Checks the deep copy made by the Copy extension on objects, tuples, arrays and hashed tables.
 * The small classes below each carry something that needs its own treatment: private state of a
 * base class, a cycle, a delegate, a lock, or a mark as immutable. A copy must repeat the
 * references among its own objects and share nothing changeable with the source, apart from nested
 * rows marked immutable.
 */
using System.Collections.Concurrent;
using System.ComponentModel;

public class CopyTests
{
    /// <summary>
    /// The list and the captured name are private state here, which a copy of the derived Node must
    /// still carry over.
    /// </summary>
    private class Base(string name)
    {
        private readonly List<int> m_numbers = [1, 2];
        public string Name => name;
        public List<int> Numbers => m_numbers;
    }

    private sealed class Node(string name) : Base(name)
    {
        public Node? Next;
        public Action? Callback;
        public readonly Lock Gate = new();
        public (int number, Node? other) Pair;
        public object? Anything;
    }

    /// <summary>
    /// The mark also holds for SpecialRow, which inherits it.
    /// </summary>
    [ImmutableObject(true)]
    private class Row
    {
        public List<int> Values = [1];
    }

    private sealed class SpecialRow : Row
    {
        public Row? Other;
    }

    [Fact]
    public void ACopyIsWholeIndependentAndSharesLikeItsSource()
    {
        var second = new Node("second");
        // The two nodes point at each other, and second is reached three more ways: as a field,
        // inside a tuple and inside a boxed tuple. Each must lead to the same single copy.
        var first = new Node("first") { Next = second, Callback = () => { }, Pair = (7, second), Anything = (8, second) };
        second.Next = first;

        Node copy;
        // Copied while the lock is held, to show that the copy gets a free lock of its own.
        // Delegates are dropped and become null.
        lock (first.Gate) copy = first.Copy();

        Assert.NotSame(first, copy);
        Assert.Equal("second", copy.Next!.Name);
        Assert.Same(copy, copy.Next.Next);
        Assert.Equal((7, copy.Next), copy.Pair);
        Assert.Equal((8, copy.Next), copy.Anything);
        Assert.Null(copy.Callback);
        Assert.False(copy.Gate.IsHeldByCurrentThread);
        copy.Numbers.Add(3);
        Assert.Equal([1, 2], first.Numbers);
        Assert.Null(((Node?)null).Copy());
    }

    [Fact]
    public void TablesKeyedByIdentityFindTheCopiedKeys()
    {
        Node a = new("a"), b = new("b");
        // One tuple, so that all tables are copied in a single call and share the copied nodes.
        // Node hashes by identity, so a copied key has another hash code: tables must be filled
        // anew, or lookups would miss.
        var source = (
            keys: new[] { a, b },
            dictionary: new Dictionary<Node, string> { [a] = "A", [b] = "B" },
            set: new HashSet<Node> { a },
            concurrent: new ConcurrentDictionary<Node, int> { [b] = 2 },
            texts: new Dictionary<string, Node> { ["a"] = a });
        var copy = source.Copy();
        Assert.Equal("B", copy.dictionary[copy.keys[1]]);
        Assert.Contains(copy.keys[0], copy.set);
        Assert.Equal(2, copy.concurrent[copy.keys[1]]);
        Assert.Same(copy.keys[0], copy.texts["a"]);
        Assert.DoesNotContain(a, copy.set);
    }

    [Fact]
    public void ImmutableRowsAreSharedUnlessAskedFor()
    {
        var row = new SpecialRow { Other = new Row() };
        Assert.Same(row, new List<Row> { row }.Copy()[0]);
        // The object that Copy is called on is copied even if marked immutable; rows found further
        // in, such as Other, stay shared.
        var copy = row.Copy();
        Assert.NotSame(row.Values, copy.Values);
        Assert.Same(row.Other, copy.Other);
    }

    [Fact]
    public void ArraysOfEveryShape()
    {
        var node = new Node("n");
        // The last element is a string[] seen as object[]; the copy must keep the runtime type,
        // not the declared one.
        var copy = (grid: new Node?[2, 2] { { node, null }, { null, node } }, numbers: new[] { 1, 2 },
            pairs: new[] { (1, node), (2, node) }, covariant: (object[])new string[] { "x" }).Copy();
        Assert.NotSame(node, copy.grid[0, 0]);
        Assert.Same(copy.grid[0, 0], copy.grid[1, 1]);
        Assert.Same(copy.grid[0, 0], copy.pairs[1].Item2);
        Assert.Equal([1, 2], copy.numbers);
        Assert.IsType<string[]>(copy.covariant);
    }

    [Fact]
    public void ALongChainDoesNotExhaustTheStack()
    {
        var first = new Node("0");
        // Appends a node and moves last on to it. Copying the resulting 100,000 links with one
        // nested call per link would risk a stack overflow, which ends the whole test process.
        for (var (last, i) = (first, 1); i < 100_000; i++) last = last.Next = new Node("n");
        var length = 0;
        for (var node = first.Copy(); node != null; node = node.Next) length++;
        Assert.Equal(100_000, length);
    }
}

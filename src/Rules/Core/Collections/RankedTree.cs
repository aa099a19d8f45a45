/*
 * Keeps items in the default order of their type, without duplicates, in a binary tree that
 * balances itself. Add and Remove go down recursively and pass the nodes of their path through
 * Balance on the way back, which keeps heights and sizes right. Count and IndexOf rely on those
 * sizes. Searches trust the order, so an item must not change its place in it while it is held.
 */
namespace ZarnGame;

/// <summary>
/// A sorted set (a height-balanced binary tree whose nodes know the size of their subtree), so that an item's
/// position is found in logarithmic time too.
/// </summary>
public sealed class RankedTree<T> : IEnumerable<T>
{
    private sealed class Node(T item)
    {
        public T Item = item;
        public Node? Left, Right;
        /// <summary>
        /// A new node is a leaf, so both are 1; a missing child counts as 0.
        /// </summary>
        public int Height = 1, Size = 1;
    }

    private readonly IComparer<T> m_comparer = Comparer<T>.Default;
    private Node? m_root;

    public int Count => Size(m_root);

    /// <summary>The largest item, or the default value when the tree is empty.</summary>
    public T? Last
    {
        get
        {
            var node = m_root;
            while (node?.Right != null) node = node.Right;
            return node == null ? default : node.Item;
        }
    }

    /// <summary>False when an equal item is there already; that one stays.</summary>
    public bool Add(T item)
    {
        var before = Count;
        m_root = Insert(m_root, item);
        // Insert gives back a root in either case, so only the count tells whether a node was
        // added.
        return Count > before;
    }

    public bool Remove(T item)
    {
        var before = Count;
        m_root = Delete(m_root, item);
        return Count < before;
    }

    /// <summary>How many items stand ahead of this one, or -1 when it is not held.</summary>
    public int IndexOf(T item)
    {
        var ahead = 0;
        var node = m_root;
        while (node != null)
        {
            var order = m_comparer.Compare(item, node.Item);
            if (order == 0) return ahead + Size(node.Left);
            // Going right passes this node and its whole left subtree. With 2 above 1 and 3, the
            // search for 3 adds 1 + 1 here and ends with index 2.
            if (order > 0) ahead += Size(node.Left) + 1;
            node = order < 0 ? node.Left : node.Right;
        }
        return -1;
    }

    public IEnumerator<T> GetEnumerator()
    {
        var ancestors = new Stack<Node>();
        var node = m_root;
        while (node != null || ancestors.Count > 0)
        {
            // Nodes passed on the way left wait on the stack until the smaller items are out,
            // which gives ascending order.
            for (; node != null; node = node.Left) ancestors.Push(node);
            node = ancestors.Pop();
            yield return node.Item;
            node = node.Right;
        }
    }

    System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => GetEnumerator();

    private Node Insert(Node? node, T item)
    {
        if (node == null) return new Node(item);
        var order = m_comparer.Compare(item, node.Item);
        if (order == 0) return node;
        // The link is set again because balancing below may have put another node on top of that
        // subtree.
        if (order < 0) node.Left = Insert(node.Left, item);
        else node.Right = Insert(node.Right, item);
        return Balance(node);
    }

    private Node? Delete(Node? node, T item)
    {
        if (node == null) return null;
        var order = m_comparer.Compare(item, node.Item);
        if (order < 0) node.Left = Delete(node.Left, item);
        else if (order > 0) node.Right = Delete(node.Right, item);
        else if (node.Left == null) return node.Right;
        else if (node.Right == null) return node.Left;
        else
        {
            var next = node.Right;
            while (next.Left != null) next = next.Left;
            // The smallest item of the right subtree takes the place of the removed one. This must
            // come before next.Left is set, because DeleteFirst recognizes that node by its
            // missing left child.
            next.Right = DeleteFirst(node.Right);
            next.Left = node.Left;
            node = next;
        }
        return Balance(node);
    }

    private static Node? DeleteFirst(Node node)
    {
        if (node.Left == null) return node.Right;
        node.Left = DeleteFirst(node.Left);
        return Balance(node);
    }

    /// <summary>
    /// Expects subtrees that are measured already and differ in height by two at most, as after one
    /// insertion or removal. The caller must link the returned node, which may be a different one.
    /// </summary>
    private static Node Balance(Node node)
    {
        var lean = Height(node.Right) - Height(node.Left);
        if (lean > 1)
        {
            if (Height(node.Right!.Left) > Height(node.Right.Right)) node.Right = RotateRight(node.Right);
            return RotateLeft(node);
        }
        if (lean < -1)
        {
            if (Height(node.Left!.Right) > Height(node.Left.Left)) node.Left = RotateLeft(node.Left);
            return RotateRight(node);
        }
        Measure(node);
        return node;
    }

    private static Node RotateLeft(Node node)
    {
        var top = node.Right!;
        node.Right = top.Left;
        top.Left = node;
        // The lower node comes first, because the numbers of top are computed from it.
        Measure(node);
        Measure(top);
        return top;
    }

    private static Node RotateRight(Node node)
    {
        var top = node.Left!;
        node.Left = top.Right;
        top.Right = node;
        Measure(node);
        Measure(top);
        return top;
    }

    private static void Measure(Node node)
    {
        node.Height = 1 + Math.Max(Height(node.Left), Height(node.Right));
        node.Size = 1 + Size(node.Left) + Size(node.Right);
    }

    private static int Height(Node? node) => node?.Height ?? 0;

    private static int Size(Node? node) => node?.Size ?? 0;
}

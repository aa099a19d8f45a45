namespace Engine;

/// <summary>
/// Lays out only what has changed. A change affects all enclosing groups, since each may grow with its content, so the outermost one is laid out: widths
/// first, because text heights depend on them.
/// </summary>
public sealed class LayoutSystem : FrameSystem
{
    /// <summary>One layout may resize unrelated ones; what hasn't settled after this many rounds waits for the next frame.</summary>
    private const int MostRounds = 8;

    private static readonly Comparison<LayoutNode> OuterFirst = static (a, b) => DepthOf(a.Rect).CompareTo(DepthOf(b.Rect));

    private readonly List<LayoutNode> doubted = [];
    private List<LayoutNode> marked = [];
    private List<LayoutNode> current = [];
    private bool arranging;

    /// <summary>How many layouts were done so far; a still screen adds none.</summary>
    public long Done { get; private set; }

    protected internal override void Arrange() => Settle();

    internal void Settle()
    {
        if (arranging) return;
        for (var round = 0; round < MostRounds; round++)
        {
            CheckSizes();
            if (marked.Count == 0) return;
            (marked, current) = (current, marked);
            if (current.Count > 1) current.Sort(OuterFirst);
            foreach (var node in current)
            {
                if (!node.Marked) continue;
                node.Marked = false;
                if (IsAlive(node)) LayOut(node);
            }
            current.Clear();
        }
    }

    internal void Redo(Transform below)
    {
        if (arranging) return;
        var sizeBefore = below is RectTransform rect ? rect.Size : default;
        RedoChildrenFirst(below, isTop: true);
        if (below is RectTransform after && after.Size != sizeBefore) Mark(after);
        Settle();
    }

    /// <summary>Marks the outermost group that depends on this rectangle for layout.</summary>
    internal void Mark(RectTransform at)
    {
        if (arranging) return;
        while (IsArrangedByParent(at)) at = (RectTransform)at.Parent!;
        if (at.LayoutNode is not { Marked: false } node) return;
        node.Marked = true;
        marked.Add(node);
    }

    internal void Doubt(LayoutNode node)
    {
        if (node.Doubted) return;
        node.Doubted = true;
        doubted.Add(node);
    }

    protected internal override void Reset()
    {
        marked.Clear();
        doubted.Clear();
    }

    private static int DepthOf(Transform place)
    {
        var depth = 0;
        for (var at = place.Parent; at is not null; at = at.Parent) depth++;
        return depth;
    }

    private static bool IsArrangedByParent(RectTransform rect) =>
        rect.Parent is RectTransform { LayoutNode.Group: not null } && !LayoutGroup.IsIgnored(rect.Object);

    private static bool IsAlive(LayoutNode node) => !node.Rect.Destroyed && node.Rect.Object.ActiveInHierarchy;

    private void CheckSizes()
    {
        foreach (var node in doubted)
        {
            node.Doubted = false;
            if (IsAlive(node) && node.HasNewSize) Mark(node.Rect);
        }
        doubted.Clear();
    }

    private void LayOut(LayoutNode node)
    {
        arranging = true;
        Done++;
        try
        {
            node.Measure(Axis.Horizontal);
            node.Arrange(Axis.Horizontal);
            node.Measure(Axis.Vertical);
            node.Arrange(Axis.Vertical);
        }
        catch (Exception fault)
        {
            Log.Error($"The layout of {node.Rect.Object.Path} failed", fault);
        }
        finally
        {
            arranging = false;
        }
    }

    private void RedoChildrenFirst(Transform at, bool isTop)
    {
        if (!at.Object.ActiveInHierarchy) return;
        for (var i = 0; i < at.ChildCount; i++) RedoChildrenFirst(at.GetChild(i), isTop: false);
        if (at is not RectTransform { LayoutNode: { } node }) return;
        if (isTop || !IsArrangedByParent(node.Rect))
        {
            node.Marked = false;
            LayOut(node);
        }
    }
}

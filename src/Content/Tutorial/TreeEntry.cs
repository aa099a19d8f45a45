namespace ZarnGame.Content;

/// <summary>A node while the tree is read, with what only the text knows about it.</summary>
internal sealed class TreeEntry(string name, TutorialDataNode node, string file, int line)
{
    public string Name => name;

    public TutorialDataNode Node => node;

    /// <summary>Siblings are searched in ascending order, and in the order of their files and lines where it is equal.</summary>
    public int Order { get; set; }

    public List<TreeEntry> Children { get; } = [];

    public IEnumerable<TreeEntry> Leaves => node is TutorialDataLeaf ? [this] : SortedChildren.SelectMany(static child => child.Leaves);

    public IEnumerable<TreeEntry> SortedChildren => Children.OrderBy(static child => child.Order);

    public ContentFault Fault(string message) => new(file, line, $"{name} {message}");
}

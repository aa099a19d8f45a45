/*
 * Holds the root of the tutorial's tree and derives the leaves from it; without a root there are
 * none.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>The compiled form of the tutorial's tree.</summary>
[ProtoContract]
public sealed class TutorialDataContainer
{
    [ProtoMember(20)] public TutorialDataInternalNode? treeRoot { get; init; }

    public IEnumerable<TutorialDataLeaf> Leaves => treeRoot?.Nodes.OfType<TutorialDataLeaf>() ?? [];

    public int GetLeafCount() => treeRoot?.getLeafCount() ?? 0;
}

using ProtoBuf;

namespace ZarnGame;

/// <summary>A node of the tutorial's tree. All clients of a process share the tree, so nothing changes it once it is loaded.</summary>
[ProtoContract]
[ProtoInclude(10, typeof(TutorialDataLeaf))]
[ProtoInclude(20, typeof(TutorialDataInternalNode))]
public abstract class TutorialDataNode
{
    [ProtoMember(101, IsRequired = true)] public EConditionTestRule testMode { get; set; } = EConditionTestRule.Normal;

    /// <summary>Logs the result of each condition whenever the node is checked.</summary>
    [ProtoMember(102)] public bool DisplayConditionLog { get; set; }

    /// <summary>All must hold. Those after the first that fails are not read.</summary>
    [ProtoMember(110)] public List<TutorialCondition> conditions { get; init; } = [];

    /// <summary>This node and all below it, in the order of the search.</summary>
    public virtual IEnumerable<TutorialDataNode> Nodes => [this];

    public int getLeafCount() => Nodes.Count(static node => node is TutorialDataLeaf);
}

public enum EConditionTestRule
{
    Normal = 1,
    AlwaysSuccess = 10,
    AlwaysFail = 20,
}

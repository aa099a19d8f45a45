using ProtoBuf;

namespace ZarnGame;

/// <summary>Groups nodes under shared conditions. They only guard the search: a leaf that is shown ends by its own.</summary>
[ProtoContract]
public sealed class TutorialDataInternalNode : TutorialDataNode
{
    [ProtoMember(110)] public List<TutorialDataNode> childList { get; init; } = [];

    public override IEnumerable<TutorialDataNode> Nodes => childList.SelectMany(static child => child.Nodes).Prepend(this);
}

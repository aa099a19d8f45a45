using ProtoBuf;

namespace ZarnGame;

/// <summary>One tutorial step or lobby prompt.</summary>
[ProtoContract]
public sealed class TutorialDataLeaf : TutorialDataNode
{
    /// <summary>The template of a leaf that shows nothing.</summary>
    public const string EmptyTemplate = "TutorialTreeLeaf";

    /// <summary>The leaf's index and name, as in "003_OpenPendingChest". It is the key of the play-once mark.</summary>
    [ProtoMember(110)] public string prefabName { get; set; } = "";

    /// <summary>Once it has finished, the leaf is skipped until the next login.</summary>
    [ProtoMember(120)] public bool OnlyPlayOnce { get; set; }

    [ProtoMember(130)] public List<TutorialActionData> startActions { get; init; } = [];
    [ProtoMember(140)] public List<TutorialActionData> finishActions { get; init; } = [];
    [ProtoMember(150, IsRequired = true)] public string template { get; set; } = EmptyTemplate;

    /// <summary>Start actions, then finish actions, each followed by its trigger actions.</summary>
    public IEnumerable<TutorialActionData> Actions => startActions.Concat(finishActions).SelectMany(static action => action.WithTriggers);
}

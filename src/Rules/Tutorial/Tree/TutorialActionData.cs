using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public sealed class TutorialActionData
{
    [ProtoMember(10)] public ETutorialActionType actionType { get; init; }
    [ProtoMember(20)] public string strParam1 { get; init; } = "";
    [ProtoMember(30)] public string strParam2 { get; init; } = "";
    [ProtoMember(40)] public string strParam3 { get; init; } = "";

    /// <summary>The name of an object in the leaf's template; empty if the action needs none.</summary>
    [ProtoMember(50)] public string objParam { get; init; } = "";

    /// <summary>Handed to the sub-function that this action starts, which decides when they run.</summary>
    [ProtoMember(60)] public List<TutorialActionData> triggerActions { get; init; } = [];

    public IEnumerable<TutorialActionData> WithTriggers => triggerActions.SelectMany(static action => action.WithTriggers).Prepend(this);
}

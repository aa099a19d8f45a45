/*
 * Searches unions by text, by constraints or by both. Each part may be null, and the constructor
 * leaves the constraints null when just a text is given.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SearchUnionRequest : RequestBase
{
    [ProtoMember(10)] public string? targetText;
    [ProtoMember(20)] public SearchUnionConstraintData? constraintData;

    public SearchUnionRequest() { }

    public SearchUnionRequest(string? targetText, SearchUnionConstraintData? constraintData = null)
    {
        this.targetText = targetText;
        this.constraintData = constraintData;
    }

    public override int Code => (int)RelayOperationCode.SearchUnionOperation;
}

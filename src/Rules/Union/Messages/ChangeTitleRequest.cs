/*
 * Asks for a member to be given another title. If the title is left out, the enum's zero value is
 * sent, so pass it whenever it matters.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangeTitleRequest : RequestBase
{
    [ProtoMember(10)] public string? targetPlayerKey;
    [ProtoMember(20)] public UnionTitle targetTitle;

    public ChangeTitleRequest() { }

    public ChangeTitleRequest(string? targetPlayerKey, UnionTitle targetTitle = default)
    {
        this.targetPlayerKey = targetPlayerKey;
        this.targetTitle = targetTitle;
    }

    public override int Code => (int)RelayOperationCode.ChangeTitleOperation;
}
